import { StyleSheet } from 'react-native';
import { EventTracker } from '#/analytics/EventTracker';
import { MarkedText } from '#/components/basics/MarkedText';
import { ConfirmButton } from '#/components/buttons/ConfirmButton';
import { amountText } from '#/components/fields/AmountLabel';
import { useVisit } from '#/components/hooks/useVisit';
import { type ResultAction, ResultFrame, ResultRow } from '#/components/results/ResultFrame';
import { callHotline } from '#/core/hotline';
import { navigate, push } from '#/core/navigation';
import type { ScreenProps } from '#/core/routes';
import { t } from '#/core/translator';
import { Utils } from '#/core/utils';
import { Colors } from '#/themes/colors';
import { scaled } from '#/themes/scale';
import { RESULT_TYPE } from '../codes';
import type { PremiumNumbersRoutes } from '../routes';
import { unbroken } from '../rules';
import { useOpeningTime } from '../useOpeningTime';

/** The number could not be opened, or nobody knows yet whether it was. */
export default function QuillaPaymentResult({ route }: ScreenProps<PremiumNumbersRoutes['QuillaPaymentResult']>) {
  const { accInfo, resultType, reason, dataError } = route.params;
  const { accountNo: number, fee } = accInfo;
  const isOpen = resultType === RESULT_TYPE.Processing;
  const time = useOpeningTime();
  useVisit(route.key, () =>
    EventTracker.log(isOpen ? 'quilla_payment_processing_apprb_screenview' : 'quilla_payment_fail_apprb_screenview', {
      data: { screen_name: route.name, previous_screen_name: 'QuillaPaymentVerify' },
    }),
  );
  const until = unbroken(Utils.toDisplayStringDateWithTime(dataError?.expireTime));
  // A number that the bank refuses and does not keep cannot be paid for any more.
  const description = isOpen
    ? t('quilla.pendingDescription', { number })
    : until
      ? t('quilla.openFailDes', { number, until })
      : t(reason ? 'vefiry.not_paid' : 'quilla.openFailDes1', { number });
  const manage: ResultAction = {
    icon: 'icon-menu-account',
    text: t('quilla.manager'),
    // Bought, it no longer waits for its payment.
    onPress: () => push('QuillaManagementScreen', isOpen ? { kind: 'SUCCESS' } : undefined),
  };
  const help: ResultAction[] = [
    { icon: 'map-marker', text: t('quilla.branchs'), onPress: () => push('ATMScreen') },
    { icon: 'icon-hotline', text: t('quilla.hotline'), onPress: () => void callHotline() },
  ];
  return (
    <ResultFrame
      disableLeftIcon
      disableRightIcon
      picture={isOpen ? 'timer' : 'failed'}
      title={t(isOpen ? 'quilla.pendingTitle' : 'quilla.openFail')}
      actions={isOpen ? [manage, ...help] : [manage]}
      footer={<ConfirmButton text={t('quilla.backHome')} onPress={() => navigate('HomeScreen')} />}
    >
      <MarkedText style={styles.text} boldStyle={{ color: Colors.brand }}>
        {[reason, description].filter(Boolean).join('\n\n')}
      </MarkedText>
      {isOpen && <ResultRow selectable label={t('quilla.accountNumber')} value={number} />}
      <ResultRow label={t('quilla.accountType')} value={t('quilla.quillaAccount')} />
      <ResultRow label={t('quilla.openFee')} value={amountText(fee.standardTotalAmount)} />
      <ResultRow label={t('quilla.openTime')} value={time} />
    </ResultFrame>
  );
}

const styles = StyleSheet.create({
  text: { marginHorizontal: scaled(24), marginBottom: scaled(8), lineHeight: 22, textAlign: 'center' },
});
