/*
 * Shows how the authorisation of a credit limit ended, with one layout for both outcomes: failed
 * chooses the picture, the title, the buttons and the extra message. The facts come from the offer
 * in the route's params, worded by loanFacts, and the customer's name from the store. The visit is
 * reported by outcome, and the buttons lead home or, after a failure, also back to the scanner.
 */
import { View } from 'react-native';
import { EventTracker } from '#/analytics/EventTracker';
import { TextLink } from '#/components/basics/TextLink';
import { ConfirmButton } from '#/components/buttons/ConfirmButton';
import { useNoWayBack } from '#/components/hooks/useNoWayBack';
import { useVisit } from '#/components/hooks/useVisit';
import { ResultFrame, ResultMessage, ResultRow } from '#/components/results/ResultFrame';
import { navigate, replace } from '#/core/navigation';
import type { ScreenProps } from '#/core/routes';
import { useSelector } from '#/core/store';
import { type TextKey, t } from '#/core/translator';
import { Utils } from '#/core/utils';
import { transferSelectors } from '#/features/transfers/state/selectors';
import { loanFacts } from '../loan';
import type { QrRoutes } from '../routes';

/**
 * Both callers stand on the failed page. The status is fixed and tells nothing of the loan's
 * outcome.
 */
const tapped = (text: TextKey, object_id: string) =>
  EventTracker.log('cardservice_fail_loan_ldp_tap', {
    data: { status: 'SUCCESS', object_type: 'BUTTON', object_name: t(text), object_id },
  });

/**
 * Used by exit, which reports the tap first, and directly by the button after a success, which
 * reports nothing.
 */
const goHome = () => navigate('HomeScreen');

/** Whether the credit limit was authorised. */
export default function SuccessLoanLdp({ route }: ScreenProps<QrRoutes['SuccessLoanLdp']>) {
  const { dataInit, failed, reason } = route.params;
  // An offer may lack these fields. Without an amount, 0 goes into the event and into the amount
  // in words.
  const { productName = '', amount = 0, content } = dataInit;
  const fullName = useSelector(({ user }) => user.fullName);
  // Brings the labels and the written amount; the row below puts the amount in words under it, on
  // a second line.
  const facts = loanFacts(dataInit);
  useVisit(route.key, () => {
    if (failed) {
      // The page says it all, and a short message would cover the way out.
      Utils.toast('');
      // Leaving here keeps the success events, with product and limit, from being sent for a
      // failure.
      return EventTracker.log('cardservice_fail_loan_ldp_screenview');
    }
    // Two events for one visit: the view itself, then the details. The limit is sent as text, 5000
    // as "5000".
    EventTracker.log('cardservice_success_loan_ldp_screenview');
    EventTracker.log('cardservice_success_loan_ldp_info', {
      dataCustom: { cc_type: productName, credit_limit: String(amount) },
    });
  });
  useNoWayBack();
  // A new try begins at the scanner, not with this offer: the code has to be read again.
  const retry = () => {
    tapped('auth_ldp.retry', '');
    replace('ScanQrScreen');
  };
  const exit = () => {
    tapped('auth_ldp.exit', 'id_home_screen');
    goHome();
  };
  return (
    <ResultFrame
      picture={failed ? 'failed' : 'success'}
      title={t(failed ? 'auth_ldp.transaction_no_complete' : 'auth_ldp.transaction_complete')}
      disableLeftIcon
      footer={
        failed ? (
          <View>
            <TextLink text={t('auth_ldp.exit')} onPress={exit} />
            <ConfirmButton text={t('auth_ldp.retry')} onPress={retry} />
          </View>
        ) : (
          <ConfirmButton text={t('auth_ldp.complete')} onPress={goHome} />
        )
      }
    >
      {failed && (
        <View style={{ marginBottom: 12 }}>
          {!!reason && <ResultMessage>{reason}</ResultMessage>}
          <ResultMessage>{t('auth_ldp.message_error')}</ResultMessage>
        </View>
      )}
      <ResultRow label={t('auth_ldp.product')} value={productName} />
      <ResultRow label={t('auth_ldp.customer')} value={fullName} />
      <ResultRow
        label={facts.titleAmount}
        value={[facts.amount, transferSelectors.amountToWord(String(amount))].join('\n')}
      />
      <ResultRow label={facts.titleContent} value={content} />
      {!failed && <ResultRow label={t('auth_ldp.status')} value={t('auth_ldp.transaction_complete')} />}
    </ResultFrame>
  );
}
