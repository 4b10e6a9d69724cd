import { type ReactNode, useEffect, useEffectEvent, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { SelectAccount } from '#/components/accounts/SelectAccount';
import { ConfirmButton } from '#/components/buttons/ConfirmButton';
import { EVoucherField } from '#/components/fields/EVoucherField';
import { FieldInputCardPayment } from '#/components/fields/FieldInputCardPayment';
import { Loaded } from '#/components/messages/Loaded';
import { RetryNotice } from '#/components/messages/RetryNotice';
import { Page } from '#/components/pages/Page';
import type { Outcome } from '#/core/api/types';
import { useAsk } from '#/core/ask';
import { type Load, useLoad } from '#/core/load';
import { push } from '#/core/navigation';
import type { ScreenProps } from '#/core/routes';
import { t } from '#/core/translator';
import { useHandedOn } from '#/core/useEvent';
import { Utils } from '#/core/utils';
import type { PaymentAccount } from '#/features/accounts/state/records';
import type { PaymentVoucher } from '#/features/partners/vouchers/records';
import { transferOperations } from '#/features/transfers/state/transfer';
import { useEntered } from '#/flows/keptForms';
import { useProofPrompts } from '#/flows/verification/useProofPrompts';
import { Colors } from '#/themes/colors';
import { scaled } from '#/themes/scale';
import { Corners } from '#/themes/sizes';
import { getPayingAccounts, marketPlacePrepare } from '../marketPlace';
import { OrderFacts } from '../OrderFacts';
import type { MarketPlaceInfoScreenParams } from '../routes';

const isGenuine = (answer?: { verified?: boolean } | null) => answer?.verified === true;

/**
 * Whether the partner itself wrote the order. Any link can open this page, and until the bank has said so, nothing of the
 * order is shown: a stranger's words would stand here as the bank's own.
 */
function useSignature(marketplaceParams: MarketPlaceInfoScreenParams['marketplaceParams'] = {}): Load<boolean> {
  const [answer, setAnswer] = useState<Outcome<{ verified?: boolean }>>();
  const [ask, asking] = useAsk();
  const check = async () => {
    const given = await ask(transferOperations.verifySignatureZalo(marketplaceParams), {
      tellsTimeout: true,
      tellsRefusal: true,
    });
    setAnswer(given);
    if (given.ok && !isGenuine(given.data))
      Utils.showAlert({ message: t('market_place.verify_signature'), actionTex1: t('market_place.understood') });
  };
  const open = useEffectEvent(check);
  useEffect(() => void open(), []);
  return {
    data: answer?.ok ? isGenuine(answer.data) : undefined,
    failure: answer?.ok === false ? answer.failure : undefined,
    loading: !answer || asking,
    retry: check,
  };
}

type FormProps = MarketPlaceInfoScreenParams & { account?: PaymentAccount; accountRow: ReactNode; isWaiting: boolean };

/** One order, with what the customer adds to it. */
function OrderForm({ paymentInfo, marketplaceParams, account, accountRow, isWaiting }: FormProps) {
  const [content, setContent] = useEntered('content', paymentInfo.content);
  const [voucher, setVoucher] = useEntered<PaymentVoucher | undefined>('voucher', undefined);
  const onVoucherCallback = useHandedOn('voucher', setVoucher);
  const signature = useSignature(marketplaceParams);
  const proof = useProofPrompts();
  const [ask, busy] = useAsk();

  const chooseVoucher = () =>
    push('EvoucherSelectScreen', {
      transferAmount: paymentInfo.amount,
      eVoucher: voucher,
      services: paymentInfo.serviceCode,
      onVoucherCallback,
    });

  const goOn = async () => {
    if (!account) return Utils.toast(t('transfer.holder_account'));
    // What decides about the money is the form's, whatever the partner's link says of it.
    const own = { channel: 'MB', tokenNo: undefined, tokenTransaction: undefined };
    const added = { ...own, rolloutAccountNo: account.acctNo, voucherCode: voucher?.code, content };
    const answer = await ask(marketPlacePrepare({ ...paymentInfo, ...added }), { repeatable: true });
    if (!answer.ok || !answer.data || !proof.canConfirm(answer.data)) return;
    push('MarketPlaceConfirmScreen', { prepareInfo: answer.data, accInfo: account, eVoucher: voucher });
  };

  return (
    <View style={styles.fill}>
      <ScrollView
        style={styles.fill}
        pointerEvents={busy ? 'none' : 'auto'}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={styles.cards}
      >
        <View style={styles.card}>
          <Loaded from={signature} failed={t('market_place.not_checked')}>
            {(genuine) =>
              genuine ? <OrderFacts order={paymentInfo} /> : <RetryNotice text={t('market_place.verify_signature')} />
            }
          </Loaded>
        </View>
        <View style={styles.card}>{accountRow}</View>
        <View style={styles.card}>
          <EVoucherField
            key={voucher?.code}
            voucher={voucher}
            title={t('market_place.voucher')}
            placeHolder={t('market_place.choose_voucher')}
            onVoucherPress={chooseVoucher}
          />
        </View>
        {signature.data && (
          <View style={styles.card}>
            <FieldInputCardPayment
              quiet
              title={t('market_place.payment_content')}
              placeholder={t('market_place.place_holder_payment_content')}
              value={content}
              onChange={setContent}
              maxLength={150}
              bottomline={false}
            />
          </View>
        )}
      </ScrollView>
      <ConfirmButton
        text={t('market_place.continue')}
        disabled={!signature.data}
        loading={isWaiting || busy || signature.loading}
        onPress={goOn}
      />
      {proof.prompts}
    </View>
  );
}

/** The payment of an order that was placed on a partner's page. */
export default function MarketPlaceInfoScreen({ route }: ScreenProps<MarketPlaceInfoScreenParams>) {
  const { marketplaceParams } = route.params;
  const accounts = useLoad(getPayingAccounts);
  const [account, setAccount] = useEntered<PaymentAccount | undefined>('account', undefined);
  const accountRow = (
    <Loaded from={accounts} failed={t('market_place.accounts_failed')}>
      {(found) => <SelectAccount data={found} accountSelected={account} onSelectAccount={setAccount} />}
    </Loaded>
  );
  return (
    <Page ground title={t('market_place.payment_service')} disableLeftIcon>
      {/* Another order begins with nothing of the last one but the account. */}
      <OrderForm
        key={JSON.stringify(marketplaceParams)}
        {...route.params}
        account={account}
        accountRow={accountRow}
        isWaiting={accounts.loading}
      />
    </Page>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  cards: { padding: scaled(16), gap: scaled(12) },
  card: { borderRadius: Corners.card, overflow: 'hidden', backgroundColor: Colors.white },
});
