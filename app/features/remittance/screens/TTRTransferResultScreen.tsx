/*
 * Sends the order found in the route as soon as the screen mounts, and shows a wait mark until an
 * outcome is there. The function endOf then sorts the outcome into one of five ends, and that end
 * alone picks the picture, the title, the body and the footer button. A sent order shows its
 * figures, a processing one shows two notes, and the other three show a reason with advice. The
 * outcome lives in local state, so a new attempt simply clears it and the wait mark returns.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { LoadingMark } from '#/components/basics/Loading';
import { MarkedText } from '#/components/basics/MarkedText';
import { ConfirmButton } from '#/components/buttons/ConfirmButton';
import { amountText } from '#/components/fields/AmountLabel';
import { useVisit } from '#/components/hooks/useVisit';
import { ResultAmount, ResultFrame, ResultMessage, ResultRow } from '#/components/results/ResultFrame';
import type { Outcome } from '#/core/api/types';
import { Config } from '#/core/config';
import { popToPop, push } from '#/core/navigation';
import type { ScreenProps } from '#/core/routes';
import { dispatch } from '#/core/store';
import { t } from '#/core/translator';
import { Utils } from '#/core/utils';
import { Colors } from '#/themes/colors';
import { scaled } from '#/themes/scale';
import { type Ended, endOf, useOrder } from '../order/sendOrder';
import type { Filed } from '../records';
import type { VerifyParams } from '../routes';
import { ttrOperations } from '../state';

/**
 * A refused or unsent order gets no title, which leaves the reason and the advice to speak for it.
 * The satisfies clause makes the type check fail if Ended gains a member that has no look here.
 */
const LOOKS = {
  sent: { picture: 'success', title: 'ttr.transfer_success' },
  processing: { picture: 'timer', title: 'ttr.qzb_processing' },
  declined: { picture: 'failed', title: 'ttr.transfer_fail' },
  refused: { picture: 'failed', title: undefined },
  unsent: { picture: 'failed', title: undefined },
} as const satisfies Record<Ended, object>;

/**
 * The keys also decide what is drawn: the screen shows Refusal for an end that is found in this
 * table. Adding sent or processing here would put a refusal under those ends too.
 */
const ADVICE = {
  declined: 'ttr.ttr_system_error',
  refused: 'ttr.ttr_other_error',
  unsent: 'vefiry.not_paid',
} as const;

/**
 * The pop comes first, since after the push it would act on a stack that already holds the list of
 * orders.
 */
const showOrders = () => {
  popToPop();
  push('TTRManageTransferScreen');
};

/**
 * Puts the two parts on separate lines and drops a missing one with its line break: '123' and 'An'
 * give '123' above 'AN', while a missing number gives 'AN' alone.
 */
const two = (first?: string, second?: string) => [first, second?.toUpperCase()].filter(Boolean).join('\n');

function Facts({ order }: { order: VerifyParams }) {
  const { beneficiary, paymentAcc, customerName } = order;
  return (
    <>
      <ResultRow
        label={t('ttr.to_account')}
        value={two(beneficiary.beneficiaryAccountNumber, beneficiary.beneficiaryName)}
      />
      <ResultRow label={t('ttr.from_account')} value={two(paymentAcc.accountInString, customerName)} />
      <ResultAmount label={t('ttr.money_origin')} value={order.amount} currency={order.currency} />
      <ResultRow label={t('ttr.money_convert')} value={amountText(order.amountConvert, order.currencyConvert)} />
      <ResultRow label={t('ttr.total_fee')} value={amountText(order.amountFee, order.currencyFee)} />
      <View style={styles.note}>
        <ResultMessage>{t('ttr.transfer_processing')}</ResultMessage>
      </View>
    </>
  );
}

/** What stands against the order, and what that means for the money. */
function Refusal({ outcome, advice }: { outcome: Outcome<Filed | null>; advice: string }) {
  // The reason is looked for in both forms of an outcome, because an answer that arrived in order
  // can carry the bank's message as well as a failure can. With neither, only the advice is shown.
  const reason = outcome.ok ? outcome.data?.message : outcome.failure.message;
  return (
    <>
      {!!reason && <ResultMessage>{reason}</ResultMessage>}
      <MarkedText style={styles.advice}>{advice.replace('{0}', Config.phoneNumber)}</MarkedText>
    </>
  );
}

/** Sends the confirmed order abroad and says what has become of it. */
export default function TTRTransferResultScreen({ route }: ScreenProps<VerifyParams>) {
  const order = route.params;
  // Undefined means that an attempt is under way. The early return below depends on it, so endOf
  // is given settled outcomes only.
  const [outcome, setOutcome] = useState<Outcome<Filed | null>>();
  // Resetting the shared answers takes nothing from this screen: the order comes from the route
  // and the outcome from local state.
  useVisit(route.key, undefined, () => dispatch(ttrOperations.reset()));
  const sendOrder = useOrder(order);
  // The argument is left out on the first sending and is true only from the try-again button.
  // Clearing the outcome first takes the button off the screen, so it can't be pressed a second
  // time while the attempt runs.
  const send = (anew?: boolean) => {
    setOutcome(undefined);
    void sendOrder(anew).then(setOutcome);
  };
  // The empty list ties the sending to the mount. With send as a dependency, which is a new
  // function at each render, every render would send the order once more.
  useEffect(() => send(), []);
  if (!outcome)
    return (
      <View style={styles.wait}>
        <LoadingMark />
      </View>
    );
  const end = endOf(outcome);
  const { picture, title } = LOOKS[end];
  // Sending again is offered for an unsent order alone. A refused one leads to a phone call, and
  // sent, processing and declined orders lead to the list, where the customer can see what became
  // of them.
  const [button, press] =
    end === 'unsent'
      ? (['application.try_again', () => send(true)] as const)
      : end === 'refused'
        ? (['ttr.call_qzb_center', () => Utils.phoneCall(Config.phoneNumber)] as const)
        : (['ttr.manage_transfer_order', showOrders] as const);
  return (
    <ResultFrame
      picture={picture}
      title={title && t(title)}
      disableLeftIcon
      footer={<ConfirmButton text={t(button)} onPress={press} />}
    >
      {end === 'sent' && <Facts order={order} />}
      {end === 'processing' && (
        <>
          <ResultMessage>{t('ttr.not_retry_transfer')}</ResultMessage>
          <ResultMessage>{t('ttr.qzb_processing_note')}</ResultMessage>
        </>
      )}
      {end in ADVICE && <Refusal outcome={outcome} advice={t(ADVICE[end as keyof typeof ADVICE])} />}
    </ResultFrame>
  );
}

const styles = StyleSheet.create({
  note: { marginTop: scaled(24) },
  wait: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: Colors.white },
  advice: {
    marginHorizontal: scaled(24),
    lineHeight: scaled(22),
    textAlign: 'center',
    color: Colors.quiet,
  },
});
