/*
 * Shows a foreign currency sale for confirmation and asks the bank to prepare it. The sale starts
 * as the route parameters and lives in state, because accepting a moved rate rewrites the rate,
 * the converted amount and perhaps the description. A prepared sale goes on to verification
 * together with the bank's answer. A refusal leads to a question about the new rate, or to a
 * message that may also end the sale.
 */
import { useState } from 'react';
import { ConfirmItem, ConfirmItemFX } from '#/components/lists/ConfirmItem';
import { ConfirmPage } from '#/components/pages/ConfirmPage';
import { useAsk } from '#/core/ask';
import { popN, push } from '#/core/navigation';
import type { ScreenProps } from '#/core/routes';
import { t } from '#/core/translator';
import { Utils } from '#/core/utils';
import { group } from '#/core/utils/amounts';
import { transferSelectors } from '#/features/transfers/state/selectors';
import { useMovedRate } from '../order/TTRRateBox';
import type { RemittanceRoutes } from '../routes';
import { accountName, atRate, fundsText, movedRate } from '../sale/sale';
import { ttrOperations } from '../state';

/** Past the form, to where the sale began. */
const leave = () => popN(2);

/**
 * The amount is grouped before it is put into words, so the selector receives the grouped text and
 * not the raw digits.
 */
const inWords = (amount: string, currency?: string) => transferSelectors.amountToWordTTR(group(amount), currency);

/** Shows a sale of foreign currency before it is prepared. A rate that has moved meanwhile is asked about. */
export default function ConfirmFxTransferScreen({ route }: ScreenProps<RemittanceRoutes['ConfirmFxTransferScreen']>) {
  const [flow, setFlow] = useState(route.params);
  const { askAbout, prompt } = useMovedRate('ttr.confirm_rate_change', leave);
  const [ask, busy] = useAsk();
  const { body, selectedAcc, selectedToAccount } = flow;

  // Each press sends the body as it stands in state, so after an accepted rate the next press asks
  // for the sale at that rate.
  const prepare = async () => {
    const answer = await ask(ttrOperations.crossExchangePrepare(body), { repeatable: true, tellsRefusal: true });
    if (answer.ok) {
      // A success without a transaction token cannot be verified, so the customer stays here and
      // may press again.
      if (!answer.data?.tokenTransaction) return Utils.toast(t('application.interrupted'));
      // The flow from state is passed on, not the route parameters, which may still carry the old
      // rate.
      return push('VerifyFXTransfer', { ...flow, prepared: answer.data });
    }
    const { answered, data, message, status } = answer.failure;
    // Without an answer from the bank there is no rate or refusal to read, so nothing more is done
    // here.
    if (!answered) return;
    const rate = movedRate(data);
    // Zero and undefined both skip this question. For a move from 23,000 to 23,100, accepting
    // turns 100 USD from 2,300,000 into 2,310,000 dong. It changes what is shown but prepares
    // nothing; the customer has to confirm again.
    if (rate) return askAbout(body.rate, rate, () => setFlow((now) => atRate(now, rate)));
    // Nothing was sold: at an unchanged rate, or after a fault at the bank, the same can be asked for again.
    const isOver = rate === undefined && Number(status) < 500;
    // A refusal with status 400 and no pair of rates leaves the sale once the message is dealt
    // with, while 500 keeps the screen. An undefined status becomes NaN, which is not below 500,
    // so it keeps the screen too.
    Utils.alert('', message || t('application.interrupted'), isOver ? leave : undefined);
  };
  return (
    <>
      <ConfirmPage
        title={t('ttr.confirm_transfer_amount')}
        subTitle={t('ttr.selling_foreign_currency')}
        button={t('action.action_continue')}
        busy={busy}
        onConfirm={prepare}
      >
        <ConfirmItemFX
          title={t('ttr.transferfrom')}
          content={accountName(selectedAcc)}
          subAmount={selectedAcc.availableBalance}
          currencyCode={selectedAcc.currencyCode}
        />
        <ConfirmItem
          title={t('ttr.transferto')}
          content={accountName(selectedToAccount)}
          subAmount={selectedToAccount.availableBalance}
        />
        <ConfirmItemFX
          title={t('ttr.amountTranfer')}
          amount={body.amount}
          currencyCode={selectedAcc.currencyCode}
          subContent={inWords(body.amount, selectedAcc.currencyCode)}
        />
        <ConfirmItem title={t('ttr.exchanged_rate')} content={t('ttr.listing')} amount={body.rate} />
        <ConfirmItem
          title={t('ttr.money_convert')}
          amount={body.amountConverted}
          subContent={inWords(body.amountConverted, 'VND')}
        />
        <ConfirmItem title={t('transfer.content')} content={body.description} />
        {!!body.saleCode && <ConfirmItem title={t('ttr.referrer')} content={body.saleCode} />}
        {!!body.funds && (
          <ConfirmItem title={t('ttr.funds')} content={fundsText(body.funds)} subContent={body.otherFunds || null} />
        )}
      </ConfirmPage>
      {prompt}
    </>
  );
}
