import { useAsk } from '#/core/ask';
import { useCommand } from '#/core/hold';
import { pop } from '#/core/navigation';
import type { ScreenProps } from '#/core/routes';
import { dispatch } from '#/core/store';
import { CodeProof, proofOf } from '../components/CodeProof';
import type { CashRoutes } from '../routes';
import { cashByCodeOperations } from '../state';

/** Opens a cash code once the customer has proved who they are. */
export default function CBCShowCodeSoft({ route }: ScreenProps<CashRoutes['CBCShowCodeSoft']>) {
  const { tokenResponse, item } = route.params;
  const [ask, opening] = useAsk();
  const [send, sending] = useCommand();
  const open = async (proof: string) => {
    const verified = await send(cashByCodeOperations.verifyToken(proofOf(tokenResponse, proof)), { repeatable: true });
    if (!verified.ok) return;
    const opened = await ask(cashByCodeOperations.decryptShowCode(item.cashCode), { repeatable: true });
    if (!opened.ok || !opened.data) return;
    dispatch(cashByCodeOperations.changeEyes({ rrn: item.rrn, cashCodeDecryption: opened.data, isShowEyes: true }));
    pop();
  };
  return <CodeProof challenge={tokenResponse} busy={sending || opening} onProof={open} />;
}
