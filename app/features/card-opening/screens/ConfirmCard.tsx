/*
 * Sums up a new card order and, on confirmation, has the bank prepare it before the verification
 * screen opens. What differs between the kinds of order comes from the flow: the title, the
 * request, the place of the terms and the fields that the answer must hold. Confirming runs in
 * order: first find out whether the account was opened remotely, then send the request, then check
 * the answer. A failure at any of these steps leaves the customer on this screen with the order
 * unchanged.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { HtmlView } from '#/components/documents/HtmlView';
import { FormPage } from '#/components/pages/FormPage';
import { ResultAmount, ResultRow } from '#/components/results/ResultFrame';
import { useAsk } from '#/core/ask';
import { push } from '#/core/navigation';
import type { ScreenProps } from '#/core/routes';
import { getState } from '#/core/store';
import { t } from '#/core/translator';
import { common, Utils } from '#/core/utils';
import { accountOperations } from '#/features/accounts/state/account';
import { money } from '#/features/cards/card';
import { scaled } from '#/themes/scale';
import { accountLines } from '../components/AccountRow';
import { CardTerms } from '../components/CardTerms';
import { ContactRows } from '../components/ContactRows';
import { REPAYMENTS } from '../components/CreditRows';
import { ProductRow } from '../components/ProductRow';
import { FLOWS, flowOf } from '../flows';
import { issuanceEvents, useIssuanceView } from '../issuanceEvents';
import { addressText } from '../reissue';
import type { CardOpeningRoutes } from '../routes';

/** All that the customer has chosen for a new card, before the bank is asked for it. */
export default function ConfirmCard({ route }: ScreenProps<CardOpeningRoutes['ConfirmDebitCard']>) {
  const order = route.params;
  const { flow, itemCard, selectedAcc, credit, question, isSwitch, refer, relationInfo, replaces } = order;
  // A flow that lists no `needs` accepts any answer that has data.
  const { title, prepare, terms, needs = [] } = flowOf(flow);
  const isGranted = flow === 'preApproved';
  useIssuanceView(route.name);
  const [ask] = useAsk();
  const [busy, setBusy] = useState(false);
  const conditions = credit?.application?.conditions;
  // Only flows that place their terms in the summary hold the button back until the customer
  // agrees; with the others, `agreed` stays false and has no effect.
  const agreesHere = terms === 'summary';
  const [agreed, setAgreed] = useState(false);

  /** Accounts that were opened from afar have rules of their own. */
  const isEkyc = async () => {
    // Three results are possible: true, false, and undefined when the question to the bank failed.
    // The product type is looked at first because it needs no request.
    if (common.checkAccountEkyc(selectedAcc?.productType)) return true;
    const known = getState().account.validateWithdrawCardless;
    // An answer already in the store is reused. A credit order never asks the bank here: with
    // nothing in the store it counts as false.
    if (known || credit) return !!known?.ekyc;
    // Only an order without credit details and without a stored answer gets this far. Data that is
    // missing from a successful answer also counts as false.
    const answer = await ask(accountOperations.getAccountPackage(), { repeatable: true });
    return answer.ok ? !!answer.data?.ekyc : undefined;
  };
  const send = async () => {
    const ekyc = await isEkyc();
    // This must compare with undefined. A plain test for falsy would also stop every order whose
    // account is known not to be an eKYC one.
    if (ekyc === undefined) return;
    const answer = await ask(prepare(order, ekyc), { repeatable: true });
    // Failures are reported for pre-approved orders only, but each kind of order stops here.
    if (!answer.ok) return isGranted && issuanceEvents.notPrepared(order, answer.failure);
    const prepared = answer.data;
    // One empty field is enough to stop: if two fields are needed and the answer holds just the
    // first, the customer gets the message and no verification screen opens. Falsy values such as
    // '' or 0 count as missing too.
    if (!prepared || needs.some((field) => !prepared[field])) return Utils.toast(t('application.interrupted'));
    // The tap is reported only now, when the answer has passed the checks, so the event does not
    // count attempts that failed earlier.
    if (isGranted)
      issuanceEvents.tapped(
        'cardservice_cc_card_confirm_tap',
        t('application.title_confirm'),
        'PreviewContractApprove',
      );
    // The result of the eKYC question goes along, so the next screen need not ask for it again.
    push(FLOWS[flow].verify, { order, prepared, isEkyc: ekyc });
  };
  // One flag spans both requests, so the page stays busy between them as well. Each early return
  // in `send` comes back here, which frees the button for another try.
  const confirm = async () => {
    setBusy(true);
    await send();
    setBusy(false);
  };
  return (
    <FormPage
      title={t(title)}
      subTitle={t('transfer.title_confirm')}
      busy={busy}
      button={t('application.title_confirm')}
      disabled={agreesHere && !agreed}
      terms={agreesHere && <CardTerms has={!!conditions} text={t('opencard.agree')} onAgree={setAgreed} />}
      onContinue={confirm}
    >
      <ProductRow
        product={itemCard}
        form={credit?.form ?? 'virtual'}
        colour={credit?.colorCode}
        style={styles.product}
      />
      {credit && (
        <ResultAmount
          label={t(replaces ? 'account.update_reissue_card.limit' : 'opencard.request_limit')}
          value={credit.amount}
        />
      )}
      {credit && !replaces && <ResultRow label={t('opencard.max_limit')} value={money(credit.maxLimit)} />}
      {!!credit?.colorCode && (
        <ResultRow label={t('card_credit.card_interface')} value={common.getColorTavroLabel(credit.colorCode)} />
      )}
      <ResultRow label={t('card_debit.full_name_card_debit')} value={order.fullName} />
      <ResultRow label={t('opencard.sec_question')} value={question} />
      {credit?.form !== 'physical' && (
        <ResultRow
          label={t('account.update_reissue_card.text_note_active')}
          value={t(isSwitch ? 'card_debit.exist' : 'card_debit.not_exist')}
        />
      )}
      {credit && <ResultRow label={t('view_account_card.auto_deduction')} value={t(REPAYMENTS[credit.repayment])} />}
      <ResultRow
        label={t(credit ? 'view_account_card.account_auto_deduction' : 'card_debit.account_link')}
        value={selectedAcc && credit?.repayment !== 'none' ? accountLines(selectedAcc) : undefined}
      />
      <ResultRow
        label={t(credit?.delivery?.branch ? 'card_credit.at_branch' : 'account.update_reissue_card.address_card')}
        value={credit?.delivery && addressText(credit.delivery)}
      />
      <ResultRow label={t('employee.saleCode')} value={refer} />
      <ResultRow label={t('card_credit.location_receive')} value={credit?.branchCode?.name} />
      <ResultRow label={t('account.update_reissue_card.price_supply_card')} value={money(credit?.deliveryFee)} />
      <ResultRow label={t('account.update_reissue_card.price_reissue_card')} value={money(credit?.replacementFee)} />
      {relationInfo && <ContactRows relationInfo={relationInfo} />}
      {!!conditions && <HtmlView fits html={conditions} style={styles.conditions} />}
    </FormPage>
  );
}

const styles = StyleSheet.create({
  /** In line with the rows below. */
  product: { marginHorizontal: scaled(24), paddingHorizontal: 0 },
  conditions: { marginTop: scaled(16), marginHorizontal: scaled(8) },
});
