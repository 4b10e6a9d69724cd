import { StyleSheet, View } from 'react-native';
import { Topbar } from '#/components/pages/Topbar';
import { askBank } from '#/core/ask';
import { popToScreen } from '#/core/navigation';
import type { ScreenProps } from '#/core/routes';
import { dispatch } from '#/core/store';
import { t } from '#/core/translator';
import { Utils } from '#/core/utils';
import { resetSoftTokenPin } from '#/features/auth/softToken/resetPin';
import { usePayment } from '#/features/auth/verification/usePayment';
import { Verify } from '#/features/auth/verification/Verify';
import { Colors } from '#/themes/colors';
import { contentFields } from '../content';
import { proofFields } from '../proof';
import type { SharingRoutes } from '../routes';
import { shareNotiOperation } from '../state';

/** Where a change of a share is proved and made. Whatever comes of it, the manager shows. */
export default function ShareNotiVerify({ route }: ScreenProps<SharingRoutes['ShareNotiVerify']>) {
  const { action, sharedData, transData, content } = route.params;
  const { pay, busy } = usePayment();

  const change = async (code?: string) => {
    const body = {
      ...(content && { ...contentFields(content), status: sharedData.status }),
      ...proofFields(transData, code),
      action,
      shareId: sharedData.id,
    };
    const ended = await pay({ request: () => shareNotiOperation.updateNotificationSharing(body) });
    if (!ended || ended.end === 'refusedCode') return;
    dispatch(shareNotiOperation.resetUpdateNotiState());
    popToScreen('ShareNotiManager');
    if (ended.end === 'refused') return;
    if (ended.end !== 'done') Utils.showAlertClose(t('share_noti.not_known_yet'));
    void askBank(shareNotiOperation.notificationSharing(), { repeatable: true });
  };
  return (
    <View style={styles.page}>
      <Topbar title={t('application.verify')} />
      <Verify data={transData} loading={busy} onComplete={change} resetPin={resetSoftTokenPin} />
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: Colors.white } });
