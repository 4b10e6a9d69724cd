import { Loaded } from '#/components/messages/Loaded';
import { Page } from '#/components/pages/Page';
import { useLoad, useLookup } from '#/core/load';
import { navigate } from '#/core/navigation';
import type { ScreenProps } from '#/core/routes';
import { t } from '#/core/translator';
import { useEnding } from '#/flows/verification/useEnding';
import { Verify } from '#/flows/verification/Verify';
import type { SettingsRoutes } from '../routes';
import { settingOperations } from '../state';

/** Another way to confirm transactions is itself confirmed with the one that holds so far. */
export default function ChangeVerifyTransaction({ route }: ScreenProps<SettingsRoutes['ChangeVerifyTransaction']>) {
  const securityType = route.params.type;
  const transaction = useLoad(settingOperations.makeTransaction);
  const proof = useLookup(transaction.data?.message, (made) =>
    settingOperations.sendOtpChangePass({ transaction: made }),
  );
  const { complete, busy } = useEnding();

  const change = (otp?: string) =>
    complete(
      {
        request: () => settingOperations.changeSecurityType({ securityType, sessionId: proof.data?.sessionId, otp }),
      },
      {
        words: { refused: t('setting.security_refused') },
        result: () => {},
        open: { lookAt: { text: t('setting.see_settings'), open: () => navigate('SettingScreen') } },
      },
    );

  return (
    <Page title={t('application.verify')}>
      <Loaded<unknown> from={transaction.data ? proof : transaction}>
        {() => <Verify data={proof.data} loading={busy} onComplete={change} />}
      </Loaded>
    </Page>
  );
}
