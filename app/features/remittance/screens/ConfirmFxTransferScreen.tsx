import { useRef, useState } from 'react';
import { amountText } from '#/components/fields/AmountLabel';
import { ConfirmItem, ConfirmItemFX } from '#/components/lists/ConfirmItem';
import { type NoticeHandle, PopupConfirm } from '#/components/messages/NoticePopup';
import { ConfirmPage } from '#/components/pages/ConfirmPage';
import { useAsk } from '#/core/ask';
import { popN, push } from '#/core/navigation';
import type { ScreenProps } from '#/core/routes';
import { t } from '#/core/translator';
import { Utils } from '#/core/utils';
import { group } from '#/core/utils/amounts';
import { transferSelectors } from '#/features/transfers/state/selectors';
import type { RemittanceRoutes } from '../routes';
import { atRate, type FxAccountItem, movedRate } from '../sale/sale';
import { ttrOperations } from '../state';

/** Past the form, to where the sale began. */
const leave = () => popN(2);

const nameOf = ({ accountInString, alias }: FxAccountItem) => [accountInString, alias].filter(Boolean).join(' - ');
const inWords = (amount: string, currency?: string) => transferSelectors.amountToWordTTR(group(amount), currency);

/** Shows a sale of foreign currency before it is prepared. A rate that has moved meanwhile is asked about. */
export default function ConfirmFxTransferScreen({ route }: ScreenProps<RemittanceRoutes['ConfirmFxTransferScreen']>) {
  const [flow, setFlow] = useState(route.params);
  const [moved, setMoved] = useState(0);
  const question = useRef<NoticeHandle>(null);
  const [ask, busy] = useAsk();
  const { body, selectedAcc, selectedToAccount } = flow;

  const prepare = async () => {
    const answer = await ask(ttrOperations.crossExchangePrepare(body), { repeatable: true, tellsRefusal: true });
    if (answer.ok) {
      if (!answer.data?.tokenTransaction) return Utils.toast(t('application.interrupted'));
      return push('VerifyFXTransfer', { ...flow, prepared: answer.data });
    }
    const { answered, data, message, status } = answer.failure;
    if (!answered) return;
    const rate = movedRate(data);
    if (rate) {
      setMoved(rate);
      const rates = `<b>${amountText(body.rate)} → ${amountText(rate)}</b>`;
      return question.current?.showMessage(`${t('ttr.confirm_rate_change')}\n${rates}`);
    }
    // Nothing was sold: at an unchanged rate, or after a fault at the bank, the same can be asked for again.
    const isOver = rate === undefined && Number(status) < 500;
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
          content={nameOf(selectedAcc)}
          subAmount={selectedAcc.availableBalance}
          currencyCode={selectedAcc.currencyCode}
        />
        <ConfirmItem
          title={t('ttr.transferto')}
          content={nameOf(selectedToAccount)}
          subAmount={selectedToAccount.availableBalance}
        />
        <ConfirmItemFX
          title={t('ttr.amountTranfer')}
          amount={body.amount}
          currencyCode={selectedAcc.currencyCode}
          subContent={inWords(body.amount, selectedAcc.currencyCode)}
        />
        <ConfirmItem title={t('ttr.exchanged_rate')} amount={body.rate} />
        <ConfirmItem
          title={t('ttr.money_convert')}
          amount={body.amountConverted}
          subContent={inWords(body.amountConverted, 'VND')}
        />
        <ConfirmItem title={t('transfer.content')} content={body.description} />
        {!!body.saleCode && <ConfirmItem title={t('ttr.referrer')} content={body.saleCode} />}
        {!!body.funds && <ConfirmItem title={t('ttr.funds')} content={body.otherFunds || body.funds} />}
      </ConfirmPage>
      <PopupConfirm
        ref={question}
        title={t('ttr.exchange_rate_changed')}
        leftBtn={t('ttr.cancel')}
        rightBtn={t('action.action_continue')}
        onLeftBtnPress={leave}
        onRightBtnPress={() => setFlow((now) => atRate(now, moved))}
      />
    </>
  );
}
