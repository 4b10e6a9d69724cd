/*
 * Turns the detail of a deal into label-and-value lines: one set for a certificate held for a
 * term, one for a tradable one, and one for a proposed change with its terms and button. Each
 * builds an array of Row tuples with figures already formatted, and Rows draws them through
 * CDInfoRow. Only the proposed change keeps state, namely the customer's agreement.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ConfirmButton } from '#/components/buttons/ConfirmButton';
import { signedAmount } from '#/components/fields/AmountLabel';
import { type TextKey, t } from '#/core/translator';
import { Colors } from '#/themes/colors';
import { scaled } from '#/themes/scale';
import { type ChangeKind, IDSellType } from '../codes';
import type { CDDealDetail } from '../records';
import { day, gain, money, perYear, termText } from '../words';
import { DealTag } from './DealTag';
import { CDInfoRow } from './facts';
import { OrderTerms } from './OrderTerms';

/**
 * Figures are passed through Number before they are added or multiplied. With a profit of '5' and
 * an investment of '100' the total is 105, where a plus between the two strings would join them.
 */
type Props = { data: CDDealDetail };
/**
 * The label also serves as the React key in Rows, so it may occur once per list. A missing value
 * keeps its line and leaves the right side blank.
 */
type Row = readonly [label: TextKey, value?: string, tip?: readonly [title: TextKey, text: TextKey]];

/**
 * Returns the lines without a view around them, so they are laid out directly by whatever contains
 * them.
 */
const Rows = ({ rows }: { rows: readonly Row[] }) =>
  rows.map(([label, value, tip]) => <CDInfoRow key={label} title={t(label)} content={value} tip={tip} />);

/** A certificate that is held for a term. */
export const CDTermInfo = ({ data }: Props) => (
  <Rows
    rows={[
      ['certificatesOfDeposit.registerBuy.fields.term', termText(data)],
      ['certificatesOfDeposit.viewItem.purchaseDate', day(data.purchaseDate)],
      ['certificatesOfDeposit.viewItem.payDate2', day(data.payDate)],
      ['certificatesOfDeposit.interestRate', perYear(data.interestRate)],
      ['certificatesOfDeposit.viewItem.expectedProfit', money(data.expectedProfit)],
      [
        'certificatesOfDeposit.viewItem.amountExpectedProfit',
        money(Number(data.expectedProfit) + Number(data.investmentValue)),
      ],
    ]}
  />
);

/** What is explained of a certificate that can be traded. */
const ToolTipDeal = {
  price: ['certificatesOfDeposit.deal.title1', 'certificatesOfDeposit.deal.description1'],
  totalPrice: ['certificatesOfDeposit.deal.title2', 'certificatesOfDeposit.deal.description2'],
  interestRate: ['certificatesOfDeposit.deal.title3', 'certificatesOfDeposit.deal.description3'],
} as const;

/** One that can be traded. */
export const CDBondInfo = ({ data }: Props) => (
  <Rows
    rows={[
      ['certificatesOfDeposit.symbol', data.symbol],
      ['certificatesOfDeposit.parValue', money(data.parValue), ToolTipDeal.price],
      ['certificatesOfDeposit.quality', signedAmount(data.vol)],
      [
        'certificatesOfDeposit.viewItem.totalValue',
        money(Number(data.parValue) * Number(data.vol)),
        ToolTipDeal.totalPrice,
      ],
      ['certificatesOfDeposit.viewItem.issuanceDate', day(data.issuanceDate)],
      ['certificatesOfDeposit.viewItem.maturityDate', day(data.maturityDate)],
      ['certificatesOfDeposit.viewItem.coupon', perYear(data.coupon), ToolTipDeal.interestRate],
      ['certificatesOfDeposit.deal.profitExpect', money(gain(data.realValue, data.investmentValue))],
      ['certificatesOfDeposit.deal.refundExpect', money(data.realValue)],
    ]}
  />
);

type ChangeProps = {
  /**
   * Decides both the tag and the lines: a change of date shows the new date, yield and money, and
   * the other kind shows the new buyer.
   */
  idType: ChangeKind;
  /**
   * Needs the part that belongs to idType, changePayDate or change3P; without it the lines still
   * appear, but have no figures to show.
   */
  detail: CDDealDetail;
  /**
   * Passed on to OrderTerms, which fetches the text by it.
   */
  termsId?: string;
  /**
   * Reached through a button that is disabled until the terms are ticked.
   */
  onPressNext: () => void;
};

/** The change that somebody proposes, and the customer's word for it. */
export function CDChangeConfirmInfo({ idType, detail, termsId, onPressNext }: ChangeProps) {
  // Belongs to this mounted instance: a new mount asks for agreement again, while new props alone
  // do not.
  const [agreed, setAgreed] = useState(false);
  const { changePayDate, change3P, interestRate, investmentValue } = detail;
  // The annotation is needed for the tuples: without it the inner arrays would widen to string
  // arrays and no longer fit Rows. The yield is that of the deal itself, while the money is worked
  // out from the new payment value.
  const facts: Row[] =
    idType === IDSellType.CHANGE_DATE
      ? [
          ['certificatesOfDeposit.deal.dateTake', day(changePayDate?.newPayDate)],
          ['certificatesOfDeposit.deal.yieldExpect', perYear(interestRate)],
          ['certificatesOfDeposit.deal.moneyExpect', money(gain(changePayDate?.newPaymentValue, investmentValue))],
        ]
      : [['certificatesOfDeposit.deal.newBuyer', change3P?.newFullNameBuy]];
  return (
    <View style={styles.change}>
      <CDInfoRow title={t('certificatesOfDeposit.deal.tranType')} content={<DealTag idType={idType} />} />
      <Rows rows={facts} />
      <View style={styles.line} />
      <OrderTerms termsId={termsId} checked={agreed} output={setAgreed} />
      <ConfirmButton text={t('certificatesOfDeposit.confirm')} disabled={!agreed} onPress={onPressNext} />
    </View>
  );
}

const styles = StyleSheet.create({
  change: { paddingHorizontal: scaled(16), paddingTop: scaled(12) },
  line: { height: 1, marginTop: scaled(8), backgroundColor: Colors.line },
});
