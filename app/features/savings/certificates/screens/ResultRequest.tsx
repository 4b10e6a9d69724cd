/*
 * Shows the outcome of a finished order and leads out of the flow. `contentOf` picks the amount,
 * message and rows by the order's type, and `buttonOf` picks the button text by the same type. The
 * button and the back key both call `leave`, which gives `leaveEnd` the type and, where there is
 * one, the certificate to return to. Nothing is loaded: the figures come from the route params.
 */
import { StyleSheet } from 'react-native';
import { MarkedText } from '#/components/basics/MarkedText';
import { Text } from '#/components/basics/Text';
import { ConfirmButton } from '#/components/buttons/ConfirmButton';
import { useBackKey } from '#/components/hooks/useNoWayBack';
import { ResultFrame, ResultMessage, ResultRow } from '#/components/results/ResultFrame';
import type { ScreenProps } from '#/core/routes';
import { type TextKey, t } from '#/core/translator';
import { Utils } from '#/core/utils';
import { Colors } from '#/themes/colors';
import { scaled } from '#/themes/scale';
import { leaveEnd } from '../leave';
import type { CertificatesRoutes, OrderResult } from '../routes';
import { day, money, perYear, resaleText, termText } from '../words';

/**
 * All parts are optional. An empty object is a valid content and gives the general success
 * sentence with no amount and no rows.
 */
type Content = { amount?: number; message?: TextKey; facts?: readonly (readonly [label: TextKey, value?: string])[] };

/**
 * An absent time stays undefined and never reaches the formatter.
 */
const at = (time?: string) => (time ? Utils.toStringServerDateWithTime(time) : undefined);
/**
 * Two lines in one value: the rate, then the resale text. `resaleText` takes the term's status
 * code, so true becomes 'Y' and false 'N'.
 */
const withResale = (rate: string, canEarlySell: boolean) => `${rate}\n${resaleText(canEarlySell ? 'Y' : 'N')}`;

/** What the customer reads of each kind of order. */
function contentOf(result: OrderResult): Content {
  // The type also decides the shape of `data`. A purchase has its confirmation time on the result
  // itself, while an extension and an early sale carry it inside `data`, next to the record.
  switch (result.type) {
    case 'COD_CREATE': {
      // Renamed to the two names that `termText` reads, the same as on a term offer.
      const { payVal, dsbOrderId, symbol, productTerms: terms, productTermsType: termsType } = result.data;
      return {
        amount: payVal,
        message: 'certificatesOfDeposit.resultRequest.description',
        facts: [
          ['certificatesOfDeposit.orderId', dsbOrderId],
          ['certificatesOfDeposit.symbol', symbol],
          ['certificatesOfDeposit.viewItem.payVal', money(payVal)],
          ['certificatesOfDeposit.registerBuy.fields.term', termText({ terms, termsType })],
          [
            'certificatesOfDeposit.registerBuy.fields.interestRate',
            withResale(result.interestRate, result.canEarlySell),
          ],
          ['certificatesOfDeposit.time', at(result.confirmTime)],
        ],
      };
    }
    case 'COD_EXTEND': {
      // The certificate gives the symbol and value, the chosen term gives the new period, due date
      // and rate. No amount is set, so no large figure heads the page.
      const { data, termSelected, confirmTime } = result.data;
      return {
        message: 'certificatesOfDeposit.resultRequest.extendDescription',
        facts: [
          ['certificatesOfDeposit.symbol', data.symbol],
          ['certificatesOfDeposit.viewItem.payValAmount', money(data.val)],
          ['certificatesOfDeposit.periodExtend', termText(termSelected)],
          ['certificatesOfDeposit.newDueDate', day(termSelected.dueDate)],
          [
            'certificatesOfDeposit.extend.interestRate',
            withResale(perYear(termSelected.interestRateAvg), result.canEarlySell),
          ],
          ['certificatesOfDeposit.time', at(confirmTime)],
        ],
      };
    }
    case 'COD_SELL_EARLY': {
      const { data, confirmTime } = result.data;
      // The answer may lack this part. The empty object keeps the reading from throwing; the
      // amount is then undefined and the large figure is left out.
      const { prePayAmount, payId, symbol, preLSuat } = data.prepaymentDSBRes ?? {};
      return {
        amount: prePayAmount,
        message: 'certificatesOfDeposit.resultRequest.sellEarlyDescription',
        facts: [
          ['certificatesOfDeposit.orderId', payId],
          ['certificatesOfDeposit.symbol', symbol],
          ['certificatesOfDeposit.interestRate', perYear(preLSuat)],
          ['certificatesOfDeposit.profit', money(data.preProfit)],
          ['certificatesOfDeposit.amountExpectedProfit', money(prePayAmount)],
          ['certificatesOfDeposit.time', at(confirmTime)],
        ],
      };
    }
    default:
      // For the remaining types `backToFirst` alone chooses between its own message and the
      // general sentence.
      return result.backToFirst ? { message: 'certificatesOfDeposit.resultRequest.otherDescription' } : {};
  }
}

const buttonOf = (result: OrderResult): TextKey => {
  // These two are ruled out first, which also lets the compiler accept `backToFirst` below. A
  // purchase reads 'viewList', as does another order with `backToFirst` set; without it the button
  // reads 'management'.
  if (result.type === 'COD_EXTEND' || result.type === 'COD_SELL_EARLY')
    return 'certificatesOfDeposit.resultRequest.detail_COD';
  return result.type === 'COD_CREATE' || result.backToFirst
    ? 'certificatesOfDeposit.resultRequest.viewList'
    : 'certificatesOfDeposit.resultRequest.management';
};

/** How an order about certificates ended. */
export default function ResultRequest({ route }: ScreenProps<CertificatesRoutes['ResultRequest']>) {
  const result = route.params;
  const { type } = result;
  // `backToFirst` isn't on every kind of result, hence the `in` test before reading it. In
  // `result.data.data` the outer part belongs to the order and the inner one is the certificate.
  // Its id is passed for just the two kinds whose button speaks of the details.
  const leave = () =>
    leaveEnd({
      type,
      backToFirst: 'backToFirst' in result && result.backToFirst,
      seacctId: type === 'COD_EXTEND' || type === 'COD_SELL_EARLY' ? result.data.data.seacctId : undefined,
    });
  useBackKey(leave);
  // An amount of 0 is still shown, as the test below is for undefined. The rows use their label as
  // React key, so a label must not occur twice within one kind of order.
  const { amount, message, facts = [] } = contentOf(result);
  return (
    <ResultFrame
      disableLeftIcon
      picture="success"
      title={t('certificatesOfDeposit.resultRequest.title')}
      footer={<ConfirmButton text={t(buttonOf(result))} onPress={leave} />}
    >
      {amount !== undefined && <Text style={styles.amount}>{money(amount)}</Text>}
      {message ? (
        <ResultMessage>{t(message)}</ResultMessage>
      ) : (
        <MarkedText style={styles.message}>{t('certificatesOfDeposit.resultRequest.successDescription')}</MarkedText>
      )}
      {facts.map(([label, value]) => (
        <ResultRow key={label} label={t(label)} value={value} />
      ))}
    </ResultFrame>
  );
}

const styles = StyleSheet.create({
  amount: { marginBottom: scaled(12), fontSize: 28, fontWeight: 'bold', textAlign: 'center' },
  message: {
    marginHorizontal: scaled(24),
    lineHeight: scaled(22),
    textAlign: 'center',
    color: Colors.quiet,
  },
});
