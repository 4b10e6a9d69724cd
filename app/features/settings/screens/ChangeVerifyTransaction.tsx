import { Loaded } from '#/components/messages/Loaded';
import { Page } from '#/components/pages/Page';
import { askBank } from '#/core/ask';
import { useLoad, useLookup } from '#/core/load';
import type { ScreenProps } from '#/core/routes';
import { t } from '#/core/translator';
import { userOperations } from '#/core/user/state';
import { useEnding } from '#/flows/verification/useEnding';
import { useNewCode } from '#/flows/verification/useNewCode';
import { Verify } from '#/flows/verification/Verify';
import type { SettingsRoutes } from '../routes';
import { type SettingProof, settingOperations } from '../state';

const challengeOf = (transaction: string) => settingOperations.sendOtpChangePass({ transaction });

type ProofProps = { transaction: string; first: SettingProof | null; securityType: 'SM' | 'SO' };

function Proof({ transaction, first, securityType }: ProofProps) {
  const [proof, resend] = useNewCode(first, () => challengeOf(transaction));
  const { complete, busy } = useEnding();
  const change = (otp?: string) =>
    complete(
      { request: () => settingOperations.changeSecurityType({ securityType, sessionId: proof?.sessionId, otp }) },
      {
        words: { refused: t('setting.security_refused') },
        result: () => {},
        // The settings show what holds, also when the answer got lost.
        changed: () => void askBank(userOperations.getInfoUser(undefined, { hideError: true }), { tellsTimeout: true }),
        open: {
          at: 'settings',
          unknown: `${t('outcome.change_accepted')}. ${t('setting.security_unknown')}`,
        },
      },
    );
  return <Verify data={proof} loading={busy} resend={resend} onComplete={change} />;
}

/** Another way to confirm transactions is itself confirmed with the one that holds so far. */
export default function ChangeVerifyTransaction({ route }: ScreenProps<SettingsRoutes['ChangeVerifyTransaction']>) {
  const transaction = useLoad(settingOperations.makeTransaction);
  const made = transaction.data?.message;
  const proof = useLookup(made, challengeOf);
  return (
    <Page title={t('application.verify')}>
      <Loaded<unknown> from={transaction.data ? proof : transaction}>
        {() => made && <Proof transaction={made} first={proof.data ?? null} securityType={route.params.type} />}
      </Loaded>
    </Page>
  );
}
