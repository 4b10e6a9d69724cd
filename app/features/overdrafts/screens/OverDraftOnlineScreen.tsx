import { SelectAccount } from '#/components/accounts/SelectAccount';
import { Text } from '#/components/basics/Text';
import { amountText } from '#/components/fields/AmountLabel';
import { FormRow } from '#/components/fields/FormRow';
import { Switch } from '#/components/fields/Switch';
import { InformationRow } from '#/components/lists/InformationRow';
import { FormPage } from '#/components/pages/FormPage';
import { PendingPage } from '#/components/pages/PendingPage';
import { type Load, useLoad } from '#/core/load';
import { t } from '#/core/translator';
import { LimitRow } from '../components/LimitRow';
import { RateRow } from '../components/RateRow';
import { perYear } from '../flows';
import { isPartners } from '../order';
import type { OverdraftOfferInit } from '../state/records';
import { overdraftOnlileOperations } from '../state/unsecured';
import { useOverdraftOrder } from '../useOverdraftOrder';

const titles = () => ({ title: t('overdraft.title_od_online'), subTitle: t('overdraft.sub_title') });

function OrderForm({ offer, from }: { offer: OverdraftOfferInit; from: Load<unknown> }) {
  const order = useOverdraftOrder('online', offer);
  const rate = perYear(offer.interestRate);
  return (
    <FormPage {...titles()} busy={false} disabled={!rate} onContinue={order.goOn}>
      <InformationRow title={t('overdraft.approved_limit')} content={amountText(offer.odLimitAmountMax)} />
      <LimitRow
        amount={order.amount}
        onChange={order.setAmount}
        note={t(isPartners(offer) ? 'overdraft.description_require1' : 'overdraft.description_require')}
      />
      <InformationRow title={t('overdraft.use_target')} content={t('overdraft.consumption')} />
      <InformationRow title={t('overdraft.time_out')} content={`12 ${t('overdraft.month')}`} />
      <RateRow rate={rate} from={from} />
      {!!offer.accounts?.length && (
        <SelectAccount
          title={t('overdraft.account')}
          data={offer.accounts}
          accountSelected={order.account}
          changeFromAccount={order.pick}
        />
      )}
      <FormRow
        title={t('overdraft.automatic_debit')}
        bottomline
        right={
          <Switch isOn={order.debits} onToggle={order.setDebits} accessibilityLabel={t('overdraft.automatic_debit')} />
        }
      >
        <Text>{t('overdraft.register')}</Text>
      </FormRow>
    </FormPage>
  );
}

/** The form for an overdraft on the customer's own good name. */
export default function OverDraftOnlineScreen() {
  const found = useLoad(overdraftOnlileOperations.init);
  // Nobody agrees to conditions that are not there.
  return found.data?.terms ? <OrderForm offer={found.data} from={found} /> : <PendingPage {...titles()} from={found} />;
}
