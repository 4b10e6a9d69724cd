import { ResultActions } from '#/components/results/ResultFrame';
import { reasonIn } from '#/core/answers';
import { callHotline } from '#/core/hotline';
import { push } from '#/core/navigation';
import type { ScreenProps } from '#/core/routes';
import { dispatch } from '#/core/store';
import { t } from '#/core/translator';
import { ChallengePage } from '#/flows/verification/ChallengePage';
import { useEnding } from '#/flows/verification/useEnding';
import { proofFields } from '../proof';
import type { SharingRoutes } from '../routes';
import { startAnother } from '../startAnother';
import { type ShareNotiAuthTransaction, shareNotiOperation } from '../state';

const WaysOn = () => (
  <ResultActions
    actions={[
      { icon: 'icon-hotline', text: t('share_noti.call_center'), onPress: () => callHotline() },
      { icon: 'icon-ttr-exchange', text: t('ekyc.customer_info.re_action'), onPress: startAnother },
    ]}
  />
);

export default function CreateShareNotiVerify({ route }: ScreenProps<SharingRoutes['CreateShareNotiVerify']>) {
  const { order, transData, again } = route.params;
  const { complete, busy } = useEnding();
  const share = (asked: ShareNotiAuthTransaction | null, code?: string) =>
    complete(
      { request: () => shareNotiOperation.completeNotificationSharing(proofFields(asked, code)) },
      {
        words: { refused: t('share_noti.share_noti_fail_title') },
        result: () => push('CreateShareNotiSuccess', order),
        open: { at: 'sharing' },
        failed: (failure) => {
          dispatch(shareNotiOperation.resetCreateNotiState());
          return {
            title: t('share_noti.share_noti_fail_title'),
            message: reasonIn(failure) ?? t('share_noti.share_noti_fail_message'),
            subView: () => <WaysOn />,
          };
        },
      },
    );
  return <ChallengePage challenge={transData} again={again} busy={busy} onProof={share} />;
}
