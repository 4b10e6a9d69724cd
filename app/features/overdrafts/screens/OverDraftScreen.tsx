import { StyleSheet, View } from 'react-native';
import { SelectAccount } from '#/components/accounts/SelectAccount';
import { amountText } from '#/components/fields/AmountLabel';
import { CheckBox } from '#/components/fields/CheckBox';
import { InformationRow } from '#/components/lists/InformationRow';
import { FormPage } from '#/components/pages/FormPage';
import { PendingPage } from '#/components/pages/PendingPage';
import { StaffCodeView } from '#/components/termProduct';
import { type Load, useLoad } from '#/core/load';
import { t } from '#/core/translator';
import { Utils } from '#/core/utils';
import { scaled } from '#/themes/scale';
import { LimitRow } from '../components/LimitRow';
import { RateRow } from '../components/RateRow';
import { perYear } from '../flows';
import type { OverdraftOfferInit } from '../state/records';
import { overdraftOperations } from '../state/unsecured';
import { useOverdraftOrder } from '../useOverdraftOrder';

const CONSUMPTION = '46';
const titles = () => ({ title: t('overdraft.title'), subTitle: t('overdraft.sub_title') });

function OrderForm({ offer, from }: { offer: OverdraftOfferInit; from: Load<unknown> }) {
  const order = useOverdraftOrder('staff', offer);
  const rate = perYear(offer.interestRate);
  const purpose = offer.purposeList?.[0];
  /** Account and automatic debit were chosen with the first request. */
  const isSettled = offer.flagOdLmAmountOnline === '1';
  return (
    <FormPage {...titles()} busy={false} disabled={!rate} onContinue={order.goOn}>
      <InformationRow title={t('overdraft.max_limit')} content={amountText(offer.odLimitAmountMax)} />
      <InformationRow title={t('overdraft.limit_online')} content={amountText(offer.odLimitAmountOnline)} />
      <LimitRow amount={order.amount} onChange={order.setAmount} />
      <InformationRow title={t('overdraft.date')} content={Utils.toStringServerDate(offer.effectiveDate)} />
      <InformationRow title={t('overdraft.dua_date')} content={Utils.toStringServerDate(offer.expiredDate)} />
      {!!offer.accounts?.length && (
        <SelectAccount
          title={t('overdraft.account')}
          data={offer.accounts}
          accountSelected={order.account}
          changeFromAccount={order.pick}
          isSingleAccount={isSettled}
        />
      )}
      <RateRow rate={rate} from={from} />
      <InformationRow
        title={t('overdraft.purpose')}
        content={purpose?.code === CONSUMPTION ? t('overdraft.consumption') : purpose?.desc}
      />
      <StaffCodeView staffCode={order.saleCode} changeStaffCode={order.setSaleCode} />
      {!isSettled && (
        <View style={styles.debits}>
          <CheckBox
            isCheckNew
            checked={order.debits}
            onPress={() => order.setDebits(!order.debits)}
            text={t('overdraft.auto_register')}
          />
        </View>
      )}
    </FormPage>
  );
}

/** The form for the overdraft of the bank's own people. */
export default function OverDraftScreen() {
  const found = useLoad(overdraftOperations.init);
  // Nobody agrees to conditions that are not there.
  return found.data?.terms ? <OrderForm offer={found.data} from={found} /> : <PendingPage {...titles()} from={found} />;
}

const styles = StyleSheet.create({ debits: { padding: scaled(16) } });
