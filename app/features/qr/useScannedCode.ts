/*
 * Finds out what kind of code was read and opens the screen for it. A loan code is known by its
 * beginning and goes straight to its own request; any other text is parsed by the bank, and the
 * service and type in the answer choose between cash, transfer, batch and basket. Requests report
 * failure through ok, so the branches test that and catch nothing. Where a code leads nowhere, the
 * caller's again lets the customer scan on, either when an alert is closed or after PAUSE.
 */
import { AppsflyerTracker } from '#/analytics/AppsflyerTracker';
import { reasonIn } from '#/core/answers';
import type { Failure } from '#/core/api/types';
import { useAsk } from '#/core/ask';
import { Config } from '#/core/config';
import { push } from '#/core/navigation';
import { dispatch, getState } from '#/core/store';
import { type TextKey, t } from '#/core/translator';
import { customerNumber } from '#/core/user/customerNumber';
import { Utils } from '#/core/utils';
import { accountOperations } from '#/features/accounts/state/account';
import { transferOperations } from '#/features/transfers/state/transfer';
import { tellNotAllowed } from '#/flows/lookOnly';
import { systemAlert } from '#/platform/systemAlert';
import { joinBasket } from './basket';
import { checkCardStatus } from './cardGate';
import type { BondDocument, ParsedQrCode, PaymentBasket } from './records';
import { qrcodeOperations } from './state/qrcode';

/**
 * This one must stand at the very start of the text. The bond code may stand anywhere in it, but
 * counts only if the bank found no merchant.
 */
const LOAN_CODE = 'QRQZBPL';
const BOND_CODE = 'QZBBONDDSB';

const ASKING = { repeatable: true };
/** The camera still sees a code that was refused: asked at once again, the bank would have no rest. */
const PAUSE = 3000;

/**
 * Keyed by the reason joinBasket gives when it refuses a code.
 */
const OTHER: Record<'standard' | 'merchant', TextKey> = {
  standard: 'qrcode.other_standard',
  merchant: 'qrcode.other_merchant',
};

type Rules = {
  /** Whose events are told: those of the camera or of a photo. */
  source: 'SCAN_QRCODE' | 'UPLOAD';
  /** Lets the customer show another code, after a moment. */
  again: (pause?: number) => void;
};

/**
 * Has the bank read a code and leads to what it asks for. What stands in a code is a stranger's word: nothing is paid
 * before the customer has seen whom and how much.
 */
export function useScannedCode({ source, again }: Rules) {
  const [ask, busy] = useAsk();

  // The source becomes part of the event's name: a photo gives QR_PAYMENT_UPLOAD_SUCCESS.
  const succeeded = () => AppsflyerTracker.logBizEvent(`QR_PAYMENT_${source}_SUCCESS`);
  const failed = (failure: Failure) =>
    AppsflyerTracker.logBizEvent(`QR_PAYMENT_${source}_FAIL`, AppsflyerTracker.createErrorInfo(failure));

  // The button is what wakes the scanner, so a touch beside the alert must not close it.
  const refuse = (message: string) =>
    Utils.showActionAlert({
      message,
      actionTex1: t('action.action_close'),
      // Wrapped, so that nothing the alert may pass on is taken for the length of the pause.
      action1: () => again(),
      showAction2: false,
      disableTouchOutSide: true,
    });

  async function openLoan(hash: string) {
    const offer = await ask(qrcodeOperations.initQrLdp({ hash }), ASKING);
    // An answer without data still opens the page, with an empty offer.
    if (offer.ok) push('ConfirmLoanLdp', { dataInit: offer.data ?? {} });
    else again(PAUSE);
  }

  async function openCash(qrCode: string) {
    // Neither request needs the other, so they run side by side; if one fails, the whole try is
    // given up.
    const [cards, rights] = await Promise.all([
      ask(qrcodeOperations.getListCardByCif(customerNumber()), ASKING),
      ask(accountOperations.getAccountPackage(), ASKING),
    ]);
    const rescan = () => again();
    // The order counts: data can be read only once both are ok, and a customer who may only look
    // is told so before any card is checked.
    if (!cards.ok || !rights.ok) again(PAUSE);
    else if (rights.data?.inquiry) tellNotAllowed(rescan);
    else checkCardStatus(cards.data, qrCode, rescan);
  }

  async function openTransfer({ bankId = '', acctNo = '', remark, amount, ...code }: ParsedQrCode) {
    // Two bank ids count as the house's own. They decide both how the receiver is looked up and
    // which transfer screen opens.
    const inside = [Config.BANKID, Config.BANKID_VOXA].includes(bankId);
    const typed = { remark, transferAmount: amount };
    // Asked only if the store holds no accounts. The store is read again afterwards, because the
    // answer arrives there; if it is still empty, fromAcct is undefined.
    if (!getState().transfer.rolloutAcc.length) await ask(transferOperations.getRolloutAcc(), ASKING);
    const fromAcct = getState().transfer.rolloutAcc[0]?.acctNo;
    const interbank = { bankCode: bankId, beneficiaryAccount: acctNo, type: 'acctType', fromAcct, isQRTransfer: true };
    const receiver = await ask(
      inside
        ? transferOperations.getAccInternal({ toBenefitAcc: acctNo })
        : transferOperations.getAccInterbank(interbank, typed, () => again()),
      ASKING,
    );
    if (!receiver.ok) {
      failed(receiver.failure);
      // Nothing is read while the customer is offered a normal transfer.
      const { bankInactive } = (receiver.failure.data ?? {}) as { bankInactive?: boolean };
      // The interbank lookup was given its own call to again. Waking the camera here as well would
      // disturb the offer.
      return bankInactive ? undefined : again(PAUSE);
    }
    succeeded();
    const { merchantName, merchantId: merchantCode, qrType } = code;
    const transfer = { ...typed, isQRTransfer: true, isVietQR: true, merchantName, merchantCode };
    // Both screens get the same transfer, but the internal one also gets a title where the code
    // has no qrType.
    if (inside) push('InternalTransfer', { transferData: { ...transfer, qrType: qrType ?? t('transfer.title') } });
    else push('InterbankTransfer', { transferData: { ...transfer, qrType } });
  }

  // The basket goes to the next screen and also into the store, where the next scan finds it and
  // can add to it.
  function openPayment(inforPayment: PaymentBasket, stringQR: string) {
    dispatch(qrcodeOperations.setOldInfoPayment(inforPayment));
    succeeded();
    push('QrcodeExchange', { stringQR, inforPayment });
  }

  // The document takes the basket's place in the store. Its screen gets no params, so the dispatch
  // must come before the push.
  function openBond(document: BondDocument) {
    dispatch(qrcodeOperations.setOldInfoPayment(document));
    succeeded();
    push('QrBondInfomation');
  }

  function collect(code: ParsedQrCode, text: string) {
    const open = (basket: PaymentBasket) =>
      text.includes(BOND_CODE) && !code.merchantId ? openBond(code as BondDocument) : openPayment(basket, text);
    // The same field may hold a bond document, which has no items; that counts as no basket.
    const held = getState().qrcode.oldInforPayment;
    const joined = joinBasket(held && 'items' in held ? held : null, code, text);
    const title = t('application.title_alert_notification');
    const rescan = () => again();
    if ('refused' in joined)
      return systemAlert(title, t(OTHER[joined.refused]), [{ text: t('action.action_close'), onPress: rescan }]);
    // Nothing is stored before open runs, so a customer who cancels the question below keeps the
    // basket held until now.
    if (!('ask' in joined)) return open(joined.basket);
    systemAlert(title, t(joined.ask === 'alone' ? 'qrcode.pay_alone' : 'qrcode.one_more'), [
      { text: t('action.action_cancel'), onPress: rescan },
      { text: t('qrcode.agree'), onPress: () => open(joined.basket) },
    ]);
  }

  async function follow(text: string) {
    if (text.startsWith(LOAN_CODE)) return openLoan(text);
    const { activeCode } = getState().user;
    const read = await ask(qrcodeOperations.parseQrData({ qrData: text, activeCode }), { tellsTimeout: true });
    // The request itself shows no error, so the reason is told here, with a general text where the
    // bank gives none.
    if (!read.ok) {
      failed(read.failure);
      return refuse(reasonIn(read.failure) ?? t('application.interrupted'));
    }
    // An empty answer becomes {}: service is undefined and there are no keys, so both tests below
    // fail and the code is refused as unreadable.
    const code = read.data ?? {};
    const { service, type, batchno } = code;
    // Within NAPAS only QRCASH means cash; any other type is treated as a transfer.
    if (service === 'NAPAS') return type === 'QRCASH' ? openCash(text) : openTransfer(code);
    // A code in which the bank has read nothing names nobody to pay.
    if (service !== 'TRANSFER' && Object.keys(code).length) return collect(code, text);
    // A TRANSFER code comes this far too, and opens only if it is a batch with a number.
    if (type === 'BATCH' && batchno) push('BatchTransfer', { batchno });
    else refuse(t('qrcode.unreadable'));
  }

  return { read: follow, busy };
}
