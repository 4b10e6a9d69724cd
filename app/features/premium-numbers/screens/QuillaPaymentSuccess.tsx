import { EventTracker } from '#/analytics/EventTracker';
import { ConfirmButton } from '#/components/buttons/ConfirmButton';
import { useVisit } from '#/components/hooks/useVisit';
import { ResultFrame, ResultRow } from '#/components/results/ResultFrame';
import { navigate, push } from '#/core/navigation';
import type { ScreenProps } from '#/core/routes';
import { useSelector } from '#/core/store';
import { t } from '#/core/translator';
import { Colors } from '#/themes/colors';
import type { PremiumNumbersRoutes } from '../routes';
import { useOpeningTime } from '../useOpeningTime';

/** The number is the customer's. */
export default function QuillaPaymentSuccess({ route }: ScreenProps<PremiumNumbersRoutes['QuillaPaymentSuccess']>) {
  const { accInfo } = route.params;
  const owner = useSelector(({ user }) => user.cifAcctName || user.fullName);
  const time = useOpeningTime();
  useVisit(route.key, () => {
    const data = { screen_name: 'QuillaPaymentSuccessScreen', previous_screen_name: 'QuillaPaymentVerify' };
    EventTracker.log('quilla_payment_success_apprb_screenview', { data });
    EventTracker.log('quilla_payment_success_apprb_custom', {
      data,
      dataCustom: { quilla_account: accInfo.accountNo, account_type: t('quilla.quillaAccount'), open_date: time },
    });
  });
  return (
    <ResultFrame
      disableLeftIcon
      disableRightIcon
      picture="success"
      tint={Colors.success}
      title={t('quilla.openSuccessTitle')}
      actions={[
        {
          icon: 'image',
          text: t('quilla.accountImage'),
          onPress: () => push('QuillaDetailScreen', { accInfo }),
        },
      ]}
      footer={<ConfirmButton text={t('quilla.backHome')} onPress={() => navigate('HomeScreen')} />}
    >
      <ResultRow selectable label={t('quilla.accountNumber')} value={accInfo.accountNo} />
      <ResultRow label={t('quilla.accountOwner')} value={owner} />
      <ResultRow label={t('quilla.accountType')} value={t('quilla.quillaAccount')} />
      <ResultRow label={t('quilla.openDate')} value={time} />
    </ResultFrame>
  );
}
