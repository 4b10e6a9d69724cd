/*
 * Gathers what a transfer under an approved file needs and passes it to the confirmation screen.
 * The amount, the accounts and the fee type feed useQuote, whose rate and fee are shown while the
 * customer fills in the form. Continuing doesn't rely on that quote: press asks for a current one,
 * and either goes on with it or, when the rate has moved, puts the new rate to the customer. The
 * entered values go through useEntered, while the consent and the checking mark are plain local
 * state and start anew with each mount.
 */
import { useRef, useState } from 'react';
import { SourceAccountSheet } from '#/components/accounts/SourceAccountSheet';
import { amountText } from '#/components/fields/AmountLabel';
import { TermsConditionRow } from '#/components/fields/TermsRow';
import { RetryNotice } from '#/components/messages/RetryNotice';
import { FormPage } from '#/components/pages/FormPage';
import { isClosed, reasonIn } from '#/core/answers';
import { push } from '#/core/navigation';
import type { ScreenProps } from '#/core/routes';
import { t } from '#/core/translator';
import { Utils } from '#/core/utils';
import { useEntered } from '#/flows/keptForms';
import { useShownAccount } from '#/flows/useShownAccount';
import { type FeeType, TTR_CATEGORY_CODE } from '../codes';
import { converted, feeShown, isShort } from '../order/money';
import { TTRAccountBox } from '../order/TTRAccountBox';
import { TTRAmountBox } from '../order/TTRAmountBox';
import { beneficiaryOf, TTRBeneficiaryBox } from '../order/TTRBeneficiaryBox';
import { TTRFeeTypeBox } from '../order/TTRFeeTypeBox';
import { TTRRateBox, useMovedRate, useRateInSight } from '../order/TTRRateBox';
import { useDongAccounts } from '../order/useDongAccounts';
import { useQuote } from '../order/useQuote';
import type { Quote } from '../records';
import type { RemittanceRoutes } from '../routes';

/** Money is sent abroad under an approved file: from which account, how much, and who pays the charges. */
export default function TTRTransferScreen({ route }: ScreenProps<RemittanceRoutes['TTRTransferScreen']>) {
  const { summary, documentDetail: file, transferContent } = route.params;
  const { accounts, load } = useDongAccounts();
  // Only account numbers are kept. The accounts are looked up in the loaded list, so a reload
  // brings fresh balances without a new choice. Both numbers share one object, which is why each
  // sheet spreads the old choice before setting its own.
  const [chosen, setChosen] = useEntered<{ from?: string; feeFrom?: string }>('accounts', {});
  const from = useShownAccount(accounts, chosen.from);
  const feeFrom = useShownAccount(accounts, chosen.feeFrom);
  // The amount stays text throughout. A file without one starts with an empty field, which Number
  // reads as 0, so neither the limit message nor the exchanged sum appears.
  const [amount, setAmount] = useEntered('amount', String(file.amount ?? ''));
  const [feeType, setFeeType] = useEntered<FeeType | undefined>('feeType', undefined);
  const [agreed, setAgreed] = useState(false);
  const [checking, setChecking] = useState(false);
  const { quote, rate, before, ...price } = useQuote({ amount, currency: file.currency, from, feeFrom, feeType });
  const sources = useRef<{ show: () => void }>(null);
  const feeSources = useRef<{ show: () => void }>(null);
  const { askAbout, prompt } = useMovedRate();
  const { scroll, onExchangeRateLayout } = useRateInSight();

  // A file that states no remaining amount sets no ceiling, as nothing is greater than infinity.
  // With 500 remaining, 500 passes and 501 brings up the message.
  const remainingAmount = file.remainingAmount ?? Number.POSITIVE_INFINITY;
  const isAbove = Number(amount) > remainingAmount;
  const above = isAbove ? t('ttr.above_papers', { amount: amountText(remainingAmount, file.currency) }) : '';

  // The quote comes in as an argument because the one held by this render is still the older one
  // when press calls this function.
  const goOn = (now: Quote) => {
    // The fee account is needed for every fee type, even for BEN, where its box isn't drawn.
    if (!from || !feeFrom || !feeType) return;
    // The balance is measured again at the fresh quote, since the check made while rendering used
    // the rate on show.
    if (isShort(converted(amount, now, from), from)) return;
    push('TTRConfirmTransferScreen', {
      transferAcc: from,
      selectedAcc: from,
      selectedAccPayFee: feeFrom,
      feeAndExchangeRate: now,
      amount,
      documentDetail: file,
      summary,
      transferContent,
      feeType,
      discountCode: '',
      branchCode: '',
    });
  };
  // Runs in a fixed order: fetch, compare, show, go on. The checking mark keeps the page busy
  // during the fetch, and the waiting mark is held back meanwhile so that the two don't show
  // together.
  const press = async () => {
    setChecking(true);
    const now = await price.current();
    setChecking(false);
    // Without a current quote the customer stays on the form.
    if (!now) return;
    // A rate of 25,000 on show against a fresh 25,010 ends here with the question. Agreeing only
    // accepts the new quote and doesn't call goOn, so the order isn't carried forward by that
    // answer.
    if (now.exchangeRate !== rate) return askAbout(rate, now.exchangeRate, () => price.accept(now));
    // The rate is the same but the rest of the quote may not be, so the form is given the very
    // quote that is passed on.
    price.show(now);
    goOn(now);
  };

  // The conversion needs only the rate, so the rate on show is enough even when no full quote is
  // at hand. Without an account or a rate the sum is 0.
  const sum = from && rate ? converted(amount, { exchangeRate: rate }, from) : 0;
  // Drives both the message under the source account and the reload of the accounts in onMissing.
  const isBelow = isShort(sum, from);
  const fee = quote?.fee;
  // One figure serves both fee options below, and neither gets it before there is a quote.
  const feeSum = feeShown(fee?.sumDisplay, fee?.currencyDisplay);
  // The amount can be edited only when the purpose code includes the tuition code; otherwise the
  // file's amount stands. When the rate has moved, the rate box gets both: with before at 25,000
  // and rate at 25,010 it receives 25,000 as the rate and 25,010 as the new one. With no earlier
  // rate it receives the current one alone.
  return (
    <FormPage
      title={t('ttr.transfer_')}
      subTitle={Utils.getTTRPurpose(summary.type, summary.subType, summary.purposeCode)}
      scroll={scroll}
      busy={checking}
      loads={[load]}
      waiting={price.waiting && !checking}
      disabled={!agreed || !from || !quote}
      terms={<TermsConditionRow onChecked={setAgreed} />}
      onContinue={press}
      // Money may have come since.
      onMissing={() => isBelow && load.retry()}
      over={
        <>
          <SourceAccountSheet
            ref={sources}
            data={accounts}
            defaultValue={from?.acctNo}
            onSelect={({ acctNo }) => setChosen({ ...chosen, from: acctNo })}
          />
          <SourceAccountSheet
            ref={feeSources}
            data={accounts}
            defaultValue={feeFrom?.acctNo}
            onSelect={({ acctNo }) => setChosen({ ...chosen, feeFrom: acctNo })}
          />
          {prompt}
        </>
      }
    >
      <TTRAccountBox
        title={t('ttr.transfer_acc')}
        selectedAcc={from}
        fromAccName={from?.alias}
        fromAccAmount={from?.availableBalance}
        currency={from?.currencyCode}
        error={isBelow && t('ttr.balance_below')}
        onChangeAccount={() => sources.current?.show()}
      />
      <TTRBeneficiaryBox {...beneficiaryOf(file)} />
      <TTRAmountBox
        title={t('ttr.amount_tranfer')}
        currencyType={file.currency}
        amountCurrency={amount}
        disable={!summary.purposeCode?.includes(TTR_CATEGORY_CODE.TUITION)}
        amountChanged={setAmount}
        error={above}
      />
      {price.failed && (
        <RetryNotice
          text={reasonIn(price.failed.failure) ?? t('ttr.fee_not_loaded')}
          onRetry={isClosed(price.failed.failure) ? undefined : () => void price.refresh()}
        />
      )}
      {!!rate && from && (
        <>
          <TTRRateBox
            rate={before || rate}
            of={file.currency}
            newRate={before ? rate : undefined}
            currency={from.currencyCode}
            onExchangeRateLayout={onExchangeRateLayout}
          />
          {Number(amount) > 0 && (
            <TTRAmountBox title={t('ttr.exchanged_money')} currencyType="VND" amountCurrency={sum} />
          )}
        </>
      )}
      {feeType !== 'BEN' && (
        <TTRAccountBox
          title={t('ttr.account_pay_fee')}
          selectedAcc={feeFrom}
          fromAccName={feeFrom?.alias}
          fromAccAmount={feeFrom?.availableBalance}
          currency={feeFrom?.currencyCode}
          onChangeAccount={() => feeSources.current?.show()}
        />
      )}
      <TTRFeeTypeBox
        optionFeeDefault={feeType}
        ourFee={quote && feeSum}
        shaFee={quote && feeSum}
        currency={fee?.currencyDisplay}
        onChangeOption={setFeeType}
      />
    </FormPage>
  );
}
