import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { creditCardPaymentEvent } from '#/analytics/businessEvents';
import { SelectAccount } from '#/components/accounts/SelectAccount';
import { digitsOf } from '#/components/fields/amount';
import { FieldInputCardPayment } from '#/components/fields/FieldInputCardPayment';
import { FieldInputCheckBox } from '#/components/fields/FieldInputCheckBox';
import { LookupNote } from '#/components/messages/Loaded';
import { FormPage } from '#/components/pages/FormPage';
import { KindTabs } from '#/components/pages/KindTabs';
import { SelectItemCard } from '#/components/pickers/SelectItemCard';
import { Note } from '#/components/sheets/Note';
import { isRefusal } from '#/core/api/outcomes';
import { useAsk } from '#/core/ask';
import { useLookup } from '#/core/load';
import { push } from '#/core/navigation';
import type { ScreenProps } from '#/core/routes';
import { useSelector } from '#/core/store';
import { t } from '#/core/translator';
import { group } from '#/core/utils/amounts';
import { accountOperations } from '#/features/accounts/state/account';
import { usePayingAccount } from '#/features/bills/usePayingAccount';
import { useEntered } from '#/flows/keptForms';
import { useEnding } from '#/flows/verification/useEnding';
import { isRepayable, listCards, withOpened } from '../card';
import { CardNoticeModal } from '../components/CardNoticeModal';
import { endsOf, pay, type Repayment, type Side, tellAsked, tellForm } from '../repayment';
import type { CardsRoutes } from '../routes';
import { useOwed } from '../useCardFacts';
import { useCardName } from '../useCardName';

type Props = ScreenProps<CardsRoutes['CardService']>;

/** The minimum payment is chosen to begin with. */
const LEAST = { index: 0, amount: '' };

const masked = (digits: string) => `${digits.slice(0, 6)}******${digits.slice(-4)}`;

/** Pays a credit card: one of the customer's own, or any other by its number. */
export default function CardService({ route }: Props) {
  const { creditItem } = route.params ?? {};
  const held = useSelector(({ account }) => account.cardList);
  useLookup(creditItem && !held.length ? '' : undefined, listCards);
  const cards = withOpened(held, creditItem).filter(isRepayable);
  const hasOwn = !!creditItem && cards.length > 0;
  const [side, setSide] = useEntered<Side>('side', hasOwn ? 'YourCard' : 'PeopleCard');
  const { accounts, account, pickAccountNo, load } = usePayingAccount();
  const [cardId, setCardId] = useEntered('card', creditItem?.cardId);
  const [choice, setChoice] = useEntered('choice', LEAST);
  const [cardNo, setCardNo] = useEntered('cardNo', '');
  const [typed, setTyped] = useEntered('amount', '');
  const [content, setContent] = useEntered('content', '');
  const [ask, preparing] = useAsk();
  const { complete, busy } = useEnding();
  // The phone's own box would lie over a notice that is opened meanwhile, and pay from there.
  const [question, setQuestion] = useState({ isOpen: false, text: '', accept: () => {} });

  const isMine = side === 'YourCard';
  const card = cards.find((one) => one.cardId === cardId) ?? cards[0];
  const { owed, load: owing } = useOwed(card);
  const named = useCardName(isMine ? '' : cardNo);
  const holder = named.data;
  // The same number cannot be found the second time either.
  const unknownCard = !named.loading && named.failure && isRefusal(named.failure) && named.failure.message;
  const amounts = [owed?.minPayment, owed?.fullPayment, choice.amount];
  const wanted = isMine ? amounts[choice.index] : typed;
  // Whoever has paid too much owes less than nothing.
  const amount = String(wanted).startsWith('-') ? 0 : Number(digitsOf(wanted));
  const contractNoEncode = isMine ? card?.contractNumber : holder?.contractNoEncode;

  useFocusEffect(useCallback(() => tellForm(side), [side]));

  const turn = (next: Side) => {
    setSide(next);
    setChoice(LEAST);
    setCardNo('');
    setTyped('');
    setContent('');
  };
  const goOn = async () => {
    if (!account || !contractNoEncode) return;
    const repayment: Repayment = {
      accountNo: account.acctNo,
      customerInfo: isMine ? card!.cardNo : masked(digitsOf(cardNo)),
      contractName: isMine ? card!.contractName : holder?.contractName,
      amount,
      toTime: (isMine && card?.toTime) || '',
      isMyCreditPayment: isMine,
    };
    const { toTime } = repayment;
    const again = () =>
      accountOperations.sendCardPrePayAPI({
        acctNo: account.acctNo,
        contractNoEncode,
        amount: String(amount),
        toTime,
      });
    const answer = await ask(again(), { repeatable: true });
    tellAsked(side, repayment, answer.ok ? undefined : answer.failure);
    if (!answer.ok || !answer.data) return;
    const cardPrePayApi = answer.data;
    if (!cardPrePayApi.isTrust) return push('AccountOTPScreen', { ...repayment, cardPrePayApi, again });
    // Without a code the payment names the time of the customer's own card, whichever card is paid.
    const ownTime = toTime || creditItem?.toTime || '';
    setQuestion({
      isOpen: true,
      text: t('account.confirm_pay_card', { amount: group(amount), card: repayment.customerInfo }),
      accept() {
        void creditCardPaymentEvent.customEvent(repayment.customerInfo);
        void complete(
          { request: () => pay({ toTime: ownTime, tokenTransaction: cardPrePayApi.tokenTransaction }) },
          endsOf(repayment),
        );
      },
    });
  };
  const closeQuestion = () => setQuestion({ ...question, isOpen: false });
  return (
    <FormPage
      title={t('account.title_credit_screen')}
      subTitle={t('account.title_payment_card')}
      busy={preparing || busy}
      disabled={!account || (isMine ? !contractNoEncode || !amount : !!cardNo && !contractNoEncode)}
      loads={[load]}
      onContinue={goOn}
      over={
        <CardNoticeModal
          visible={question.isOpen}
          title={t('application.title_alert_notification')}
          content={question.text}
          titleButton={t('action.action_done')}
          onContinue={() => {
            closeQuestion();
            question.accept();
          }}
          onClose={closeQuestion}
        />
      }
    >
      {hasOwn && (
        <KindTabs
          tabs={[
            ['YourCard', t('account.card_payment.your_card')],
            ['PeopleCard', t('account.card_payment.other_card')],
          ]}
          value={side}
          onChange={turn}
        />
      )}
      <SelectAccount data={accounts} accountSelected={account} changeFromAccount={pickAccountNo} />
      {isMine ? (
        <>
          <SelectItemCard
            showIconArrow
            title={t('account.card_payment.name')}
            dataCardList={cards}
            creditCard={card && { cardId: card.cardId }}
            onSelectCard={(picked) => {
              if (picked.cardId === card?.cardId) return;
              setCardId(picked.cardId);
              setChoice(LEAST);
            }}
          />
          <LookupNote from={owing} failed={t('cards.owed_not_loaded')} />
          <FieldInputCheckBox
            title={t('product.amount')}
            selectCardId={card?.cardId}
            dataCheckBox={[
              { title: t('account.title_checkBox_1'), value: owed?.minPayment ?? null },
              { title: t('account.title_checkBox_2'), value: owed?.fullPayment ?? null },
              { title: t('account.title_checkBox_3'), value: null },
            ]}
            start={choice}
            selectIndex={(index, value) => setChoice({ index, amount: String(value) })}
          />
        </>
      ) : (
        <>
          <FieldInputCardPayment
            title={t('product.card_number')}
            missing={!cardNo}
            value={cardNo}
            onChange={setCardNo}
            error={unknownCard}
            content={holder?.contractName}
            placeholder={t('product.input_card_number')}
            keyboardType="number-pad"
          />
          {!unknownCard && <LookupNote from={named} />}
          <FieldInputCardPayment
            isNumber
            isNumberToText
            title={t('product.amount')}
            missing={!amount}
            value={typed}
            onChange={setTyped}
            maxLength={16}
            placeholder={t('product.holder_amount')}
          />
          <FieldInputCardPayment
            title={t('account.card_payment.content')}
            value={content}
            onChange={setContent}
            maxLength={100}
            placeholder={t('account.card_payment.input_content')}
          />
        </>
      )}
      <Note content={t('account.note_credit')} />
    </FormPage>
  );
}
