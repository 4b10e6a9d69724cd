import { digitsOf } from '#/components/fields/amount';
import { useAsk } from '#/core/ask';
import { useLoad } from '#/core/load';
import { useSelector } from '#/core/store';
import { type TextKey, t } from '#/core/translator';
import { Utils } from '#/core/utils';
import { bankNow } from '#/core/utils/bankNow';
import { useOrder } from '#/features/transfers/form/useOrder';
import { useTransferAccount } from '#/features/transfers/form/useTransferAccount';
import { transferSelectors } from '#/features/transfers/state/selectors';
import { transferOperations } from '#/features/transfers/state/transfer';
import { useEntered } from '#/flows/keptForms';
import type { GiftOrder, GreetingCard } from './card';
import { useCards } from './useCards';

export const LEAST = 10_000;
/** Said by whoever writes nothing; it stays as it is in every language. */
export const GREETING = 'Chúc mừng năm mới';
const LONGEST = 150;

type To = { bAccNo?: string; bAccName?: string };

/** A gift as the customer puts it together. */
export function useGiftForm({ bAccNo = '', bAccName = '' }: To = {}) {
  const { benefitSelected, isLoadingAcc } = useOrder();
  const { fullName = '' } = useSelector(({ user }) => user);
  const paying = useTransferAccount();
  const offered = useCards();
  const [pickedCard, setPickedCard] = useEntered<GreetingCard['id'] | undefined>('card', undefined);
  const [greeting, setGreeting] = useEntered('greeting', GREETING);
  const [amount, setAmount] = useEntered('amount', '');
  const [ask, busy] = useAsk();

  const { account } = paying;
  // Cards that come later, or come again, leave a choice as it is.
  const card = offered.cards.find(({ id }) => id === pickedCard) ?? offered.cards[0];
  const receiver = benefitSelected
    ? { no: benefitSelected.beneficiaryAccountNo ?? '', name: benefitSelected.beneficiaryName ?? '' }
    : { no: bAccNo, name: bAccName };

  // For the page that the receiver's row opens; there it is asked for again if it does not come.
  useLoad(() => transferOperations.getBeneficiary('N'));

  const faultOf = (): TextKey | undefined => {
    if (!account || !receiver.no || !receiver.name || !card) return 'application.input_empty';
    if (account.indentifyNumber && account.indentifyNumber === receiver.no)
      return 'transfer.error_same_virtual_account';
  };

  /** The gift as the bank has prepared it; nothing when it refused, or something is missing. */
  const prepare = async (): Promise<GiftOrder | undefined> => {
    const fault = faultOf();
    if (fault || !account || !card) return void Utils.toast(t(fault ?? 'application.input_empty'));
    const today = Utils.toStringDate(bankNow());
    const content = greeting.trim() || GREETING;
    const answer = await ask(
      transferOperations.sendOtpLucky({
        type: 'N',
        fromAcc: account.acctNo,
        amount,
        purpose: Utils.clean_vietnamese(`${fullName} li xi ${receiver.name}`),
        toBenefitAcc: receiver.no,
        toBenefitName: receiver.name,
        isNow: true,
        transDate: today,
        validatedDate: today,
        expiredDate: today,
        frqType: 'D',
        endType: 'L',
        frqLimit: 1,
        debitDate: '',
        greeting: content,
        idCard: String(card.id),
      }),
      { repeatable: true },
    );
    if (!answer.ok) return;
    if (!answer.data?.tokenTransaction) return void Utils.toast(t('application.interrupted'));
    return {
      prepared: answer.data,
      fromAcc: { acctNo: account.acctNo, alias: account.alias },
      fromAccName: account.alias,
      identifyNumber: account.indentifyNumber,
      amountInWord: transferSelectors.amountToWord(amount),
      isNow: true,
      toBenefitAcc: receiver.no,
      content,
      cardSelected: card,
    };
  };

  return {
    paying,
    /** The bank has answered, and there is no account that a gift could come from. */
    hasNoAccount: !isLoadingAcc && !paying.accounts.length,
    offered,
    card,
    pickCard: ({ id }: GreetingCard) => setPickedCard(id),
    receiver,
    amount,
    setAmount: (text: string) => setAmount(digitsOf(text)),
    isTooLittle: Boolean(amount) && Number(amount) < LEAST,
    greeting,
    setGreeting: (text: string) => setGreeting(text.slice(0, LONGEST)),
    greetingCount: `${greeting.length}/${LONGEST}`,
    busy,
    prepare,
  };
}
