/*
 * Lets the customer choose two accounts, an amount and the source of the funds, and passes the
 * finished sale to the confirmation screen. One load brings the accounts, rates and funds. What is
 * in force is derived from that load and the customer's choices on each render, so a reload
 * changes accounts and rates without any copying into state. A refused amount and a return from
 * the confirmation both load again. Nothing is sold here: goOn only builds the body for the next
 * screen.
 */
import { useFocusEffect } from '@react-navigation/native';
import { type ComponentRef, useCallback, useEffect, useEffectEvent, useRef, useState } from 'react';
import { type ScrollView, View } from 'react-native';
import { SourceAccountSheet } from '#/components/accounts/SourceAccountSheet';
import { Text } from '#/components/basics/Text';
import { FieldInput } from '#/components/fields/FieldInput';
import { FieldInputCardPayment } from '#/components/fields/FieldInputCardPayment';
import { FormRow } from '#/components/fields/FormRow';
import { TermsConditionRow } from '#/components/fields/TermsRow';
import { EmptyState } from '#/components/messages/EmptyState';
import { FormPage } from '#/components/pages/FormPage';
import { Page } from '#/components/pages/Page';
import { PickField } from '#/components/pickers/PickField';
import { Config } from '#/core/config';
import { useLoad } from '#/core/load';
import { pop, push } from '#/core/navigation';
import type { ScreenProps } from '#/core/routes';
import { storeService } from '#/core/storage/storeService';
import { type TextKey, t } from '#/core/translator';
import { Utils } from '#/core/utils';
import { sendable } from '#/core/utils/plainText';
import { useEntered } from '#/flows/keptForms';
import { Colors } from '#/themes/colors';
import { TTRAccountBox } from '../order/TTRAccountBox';
import { TTRAmountBox } from '../order/TTRAmountBox';
import { TTRRateBox } from '../order/TTRRateBox';
import type { RemittanceRoutes } from '../routes';
import {
  dongFor,
  type FxAccountItem,
  fundsText,
  OTHER_FUNDS,
  rateFor,
  refusalOf,
  saleContent,
  wholeAmount,
} from '../sale/sale';
import { ttrOperations } from '../state';

const TERMS = `${Config.URL_SITE}/QzbRetail/static/v2/fx-terms.html`;

/**
 * Holds only what the customer chose. A missing account or funds code means that the default from
 * the loaded lists applies.
 */
type Sale = {
  from?: string;
  to?: string;
  fundsCode?: string;
  amount: string;
  /** The customer's own words; without them the sale is put into words anew with each amount and rate. */
  content?: string;
};
/**
 * The empty amount counts as 0 in Number(), so a fresh sale shows neither a converted sum nor
 * generated words.
 */
const FRESH: Sale = { amount: '' };

const at = (accounts: readonly FxAccountItem[], no?: string) => accounts.find(({ acctNo }) => acctNo === no);

/** Foreign currency from the customer's account becomes dong in another, at the rate of the day. */
export default function SellFxTransferScreen({ route }: ScreenProps<RemittanceRoutes['SellFxTransferScreen']>) {
  const init = useLoad(ttrOperations.crossExchangeInit);
  const [sale, setSale] = useEntered('sale', FRESH);
  const [otherFunds, setOtherFunds] = useEntered('otherFunds', '');
  const [referrer, setReferrer] = useState('');
  // Keeps the exact text that was refused. The error shows while the field still equals it, so it
  // goes away with the next edit and comes back if the same text is typed again. It starts
  // undefined, which no text equals.
  const [refusedReferrer, refuseReferrer] = useState<string>();
  const [agreed, setAgreed] = useState(false);
  /** Grows with every refused amount: the field then shows again what is in force. */
  const [refusals, setRefusals] = useState(0);
  const page = useRef<ComponentRef<typeof ScrollView>>(null);
  const sources = useRef<{ show: () => void }>(null);
  const targets = useRef<{ show: () => void }>(null);

  const rates = init.data?.rate;
  const fromAccounts = init.data?.fromAccounts ?? [];
  const listFunds = init.data?.listFunds ?? [];
  // Only accounts with status ACTV can receive the dong. The rest are left out of the sheet, the
  // default and the check for an empty list.
  const active = (init.data?.toAccounts ?? []).filter(({ status }) => status === 'ACTV');
  // A chosen account that is no longer in the loaded list falls back to the first active one.
  const to = at(active, sale.to) ?? active[0];
  const first = at(fromAccounts, route.params?.acctNo) ?? fromAccounts[0];
  // The customer's choice comes first, then the account named by the route, then the first in the
  // list. Each is looked up in the current list, so one that has gone is passed over.
  const wished = at(fromAccounts, sale.from) ?? first;
  const rate = rateFor(rates, wished, to);
  // Without a rate for this pair no source account is in force, although one was wished for. That
  // keeps the continue button disabled and makes type and goOn return at once.
  const from = rate ? wished : undefined;
  const funds = listFunds.find(({ fundsCode }) => fundsCode === sale.fundsCode) ?? listFunds[0];
  // Because ?? is used, a text the customer has emptied stays empty and is not generated again.
  // Only undefined brings the generated words back, and these need an account, a rate and an
  // amount above 0.
  const content = sale.content ?? (from && rate && Number(sale.amount) > 0 ? saleContent(sale.amount, from, rate) : '');
  const isOther = funds?.fundsName === OTHER_FUNDS;

  useEffect(() => void storeService.getReferredCode().then((code) => setReferrer(code ?? '')), []);
  const opened = useEffectEvent(() => {
    // Speaks up only when both accounts exist but no rate joins them. While loading, or when a
    // list is empty, first or to is missing and the alert stays silent.
    if (first && to && !from) Utils.alert('', t('ttr.rate_not_found'));
  });
  // Runs again with each new load result. The effect event reads the accounts and rate of the
  // latest render, so they need not be dependencies.
  useEffect(opened, [init.data]);

  // Whoever comes back from the confirmation begins anew, with the rates of now.
  const wentOn = useRef(false);
  // Focus also comes when the screen first opens, so the flag tells a return from a first visit.
  // It is cleared at once, and later focuses change nothing until goOn sets it again. Only the
  // sale is emptied; the description of other funds and the referrer stay as typed.
  const back = useEffectEvent(() => {
    if (!wentOn.current) return;
    wentOn.current = false;
    setSale(FRESH);
    void init.retry();
  });
  // The empty dependency list keeps the callback the same between renders. A new callback each
  // time would make the focus effect run after every render.
  useFocusEffect(useCallback(() => back(), []));

  const choose = (account: FxAccountItem) => {
    if (!rateFor(rates, account, to)) return Utils.alert('', t('ttr.rate_not_found'));
    // Another account clears the amount and the content, as both belonged to the old one, but
    // keeps the target account and funds. Picking the account already in force leaves the amount
    // alone.
    if (account.acctNo !== from?.acctNo) setSale({ ...sale, amount: '', content: undefined, from: account.acctNo });
  };
  // Takes an amount into the sale only if it is not refused, so sale.amount keeps the last
  // accepted one.
  const type = (amount: string) => {
    if (!from || !rate) return;
    const refusal: TextKey | undefined = refusalOf(amount, from);
    if (refusal) {
      // Money may have come since.
      void init.retry();
      // The counter is part of the amount box's key, so raising it mounts the box anew with the
      // accepted amount. If 100 is in force and 900 is refused, refusals goes from 0 to 1 and the
      // box shows 100 again.
      setRefusals(refusals + 1);
      return Utils.alert('', t(refusal));
    }
    // A new amount drops the customer's own words too, so that the content is generated to match
    // it.
    setSale({ ...sale, amount, content: undefined });
  };
  const goOn = () => {
    if (!from || !to || !rate) return;
    const saleCode = referrer.trim();
    // The trimmed code is checked, but the untrimmed text is stored as refused, because the field
    // compares its raw value with it. An empty code skips the check and is sent as null.
    if (saleCode && !Utils.getReferrerRegex(saleCode)) return refuseReferrer(referrer);
    // Only a code that passed the check is remembered for the next visit. An empty field leaves
    // the stored one as it is.
    if (saleCode) void storeService.setReferredCode(saleCode);
    // The same whole amount goes into the body and into the conversion, so the two figures belong
    // together.
    const amount = wholeAmount(sale.amount);
    // Set before leaving, so that the next focus counts as a return.
    wentOn.current = true;
    push('ConfirmFxTransferScreen', {
      selectedAcc: from,
      selectedToAccount: to,
      body: {
        fromAccount: from.acctNo,
        toAccount: to.acctNo,
        amount,
        amountConverted: String(dongFor(amount, rate)),
        rate,
        description: sendable(content),
        tranDate: Utils.currentDateToStringServerDate(),
        branchNo: '1',
        saleCode: saleCode || null,
        otherFunds: isOther ? otherFunds.trim() : '',
        fundsCode: funds?.fundsCode ?? '',
        funds: funds?.fundsName ?? '',
      },
    });
  };

  // Waits for the data, so that a load still running is not taken for missing accounts. If both
  // lists are empty, the text about the foreign currency account is the one shown.
  if (init.data !== undefined && !(fromAccounts.length && active.length))
    return (
      <Page title={t('transfer.title')} subTitle={t('ttr.selling_foreign_currency')}>
        <EmptyState
          text={t(fromAccounts.length ? 'ttr.no_acct_VND' : 'ttr.no_acct_FX')}
          button={t('ttr.understood')}
          onPress={pop}
        />
      </Page>
    );
  return (
    <FormPage
      title={t('transfer.title')}
      subTitle={t('ttr.selling_foreign_currency')}
      busy={false}
      scroll={page}
      loads={[init]}
      disabled={!agreed || !from}
      terms={
        <TermsConditionRow
          text={t('ttr.agree_term_fx')}
          isMoveScreen
          isUnderLineText
          onTermPress={() => push('ekycWebview', { urlRequest: TERMS, title: '' })}
          onChecked={setAgreed}
        />
      }
      onContinue={goOn}
      over={
        <>
          <SourceAccountSheet ref={sources} data={fromAccounts} defaultValue={from?.acctNo} onSelect={choose} />
          <SourceAccountSheet
            ref={targets}
            data={active}
            defaultValue={to?.acctNo}
            onSelect={({ acctNo }) => setSale({ ...sale, to: acctNo })}
          />
        </>
      }
    >
      <TTRAccountBox
        title={t('ttr.transferfrom')}
        selectedAcc={from}
        fromAccName={from?.alias}
        fromAccAmount={from?.availableBalance}
        currency={from?.currencyCode}
        onChangeAccount={() => sources.current?.show()}
      />
      <TTRAccountBox
        title={t('ttr.transferto')}
        selectedAcc={to}
        fromAccName={to?.alias}
        fromAccAmount={to?.availableBalance}
        currency={to?.currencyCode}
        onChangeAccount={() => targets.current?.show()}
      />
      <TTRAmountBox
        key={`${from?.acctNo} ${refusals}`}
        title={t('ttr.amountTranfer')}
        currencyType={from?.currencyCode ?? 'USD'}
        amountCurrency={sale.amount}
        disable={!!from}
        amountChanged={type}
      />
      <TTRRateBox rate={from && rate} of={from?.currencyCode} currency={to?.currencyCode} />
      {rate && Number(sale.amount) > 0 ? (
        <TTRAmountBox title={t('ttr.money_convert')} currencyType="VND" amountCurrency={dongFor(sale.amount, rate)} />
      ) : (
        <FormRow title={t('ttr.money_convert')} bottomline>
          <Text style={{ color: Colors.faint }}>{t('ttr.auto_amount_convert')}</Text>
        </FormRow>
      )}
      <FieldInput
        title={t('transfer.content')}
        placeholder={t('transfer.holder_content')}
        maxLength={150}
        value={content}
        onChange={(text) => setSale({ ...sale, content: text })}
      />
      <FieldInputCardPayment
        quiet
        title={t('ttr.referrer')}
        placeholder={t('ttr.qzb_employee_code')}
        maxLength={30}
        autoCapitalize="none"
        value={referrer}
        onChange={setReferrer}
        error={referrer === refusedReferrer && t('ttr.validate_refer')}
        iconTitle
        onPressIcon={() => Utils.alert('', t('ttr.regex_refer'))}
      />
      {funds && (
        <PickField
          title={t('ttr.funds')}
          titleModal={t('ttr.source_fx')}
          chosen={fundsText(funds.fundsName)}
          data={listFunds}
          labelOf={({ fundsName }) => fundsText(fundsName)}
          marked={false}
          onPick={({ fundsCode }) => setSale({ ...sale, fundsCode })}
        />
      )}
      {isOther && (
        // It comes up below what is in sight.
        <View onLayout={() => sale.fundsCode && page.current?.scrollToEnd()}>
          <FieldInput
            autoFocus={!!sale.fundsCode}
            title={t('ttr.describe_funds')}
            placeholder={t('ttr.info_funds')}
            value={otherFunds}
            onChange={setOtherFunds}
            missing={!otherFunds.trim()}
          />
        </View>
      )}
    </FormPage>
  );
}
