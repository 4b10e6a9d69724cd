import { Page } from '#/components/pages/Page';
import { ResultActions } from '#/components/results/ResultFrame';
import { callHotline } from '#/core/hotline';
import { push } from '#/core/navigation';
import type { ScreenProps } from '#/core/routes';
import { dispatch } from '#/core/store';
import { t } from '#/core/translator';
import { useEnding } from '#/flows/verification/useEnding';
import { Verify } from '#/flows/verification/Verify';
import { proofFields } from '../proof';
import type { SharingRoutes } from '../routes';
import { startAnother } from '../startAnother';
import { shareNotiOperation } from '../state';

const WaysOn = () => (
  <ResultActions
    actions={[
      { icon: 'icon-hotline', text: t('share_noti.call_center'), onPress: () => callHotline() },
      { icon: 'icon-ttr-exchange', text: t('ekyc.customer_info.re_action'), onPress: startAnother },
    ]}
  />
);

export default function CreateShareNotiVerify({ route }: ScreenProps<SharingRoutes['CreateShareNotiVerify']>) {
  const { order, transData } = route.params;
  const { complete, busy } = useEnding();
  const share = (code?: string) =>
    complete(
      { request: () => shareNotiOperation.completeNotificationSharing(proofFields(transData, code)) },
      {
        words: { refused: t('share_noti.share_noti_fail_title') },
        result: () => push('CreateShareNotiSuccess', order),
        open: { at: 'sharing' },
        failed: () => {
          dispatch(shareNotiOperation.resetCreateNotiState());
          return {
            title: t('share_noti.share_noti_fail_title'),
            message: t('share_noti.share_noti_fail_message'),
            subView: () => <WaysOn />,
          };
        },
      },
    );
  return (
    <Page title={t('application.verify')}>
      <Verify data={transData} loading={busy} onComplete={share} />
    </Page>
  );
}
