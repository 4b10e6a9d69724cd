import { isRefusal } from '#/core/api/outcomes';
import { USED_PROOF } from '#/core/api/refusals';
import { useAsk } from '#/core/ask';
import { pop } from '#/core/navigation';
import type { ScreenProps } from '#/core/routes';
import { dispatch } from '#/core/store';
import { CodeProof } from '../components/CodeProof';
import type { CashRoutes } from '../routes';
import { type CashCodeChallenge, cashByCodeOperations } from '../state';
import { useProved } from '../useProved';

/** Opens a cash code once the customer has proved who they are. */
export default function CBCShowCodeSoft({ route }: ScreenProps<CashRoutes['CBCShowCodeSoft']>) {
  const { tokenResponse, item } = route.params;
  const [ask, opening] = useAsk();
  const [prove, proving] = useProved();
  const open = async (challenge: CashCodeChallenge, proof: string) => {
    if (!(await prove(challenge, proof))) return;
    const opened = await ask(cashByCodeOperations.decryptShowCode(item.cashCode), { repeatable: true });
    // A new proof can be asked for one screen before this one.
    if (!opened.ok && (isRefusal(opened.failure) || opened.failure.code === USED_PROOF)) return pop();
    if (!opened.ok || !opened.data) return;
    dispatch(cashByCodeOperations.changeEyes({ rrn: item.rrn, cashCodeDecryption: opened.data, isShowEyes: true }));
    pop();
  };
  const again = () => cashByCodeOperations.generateTokenShowCode(item.rrn);
  return <CodeProof challenge={tokenResponse} again={again} busy={proving || opening} onProof={open} />;
}
