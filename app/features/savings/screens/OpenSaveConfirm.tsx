import { ScrollView, StyleSheet } from 'react-native';
import { ConfirmButton } from '#/components/buttons/ConfirmButton';
import { amountText } from '#/components/fields/AmountLabel';
import { ConfirmItem } from '#/components/lists/ConfirmItem';
import { Page } from '#/components/pages/Page';
import { useLoad } from '#/core/load';
import { push } from '#/core/navigation';
import type { ScreenProps } from '#/core/routes';
import { useSelector } from '#/core/store';
import { t } from '#/core/translator';
import { Utils } from '#/core/utils';
import { useEnding } from '#/flows/verification/useEnding';
import { scaled } from '#/themes/scale';
import { refreshSavings } from '../pages';
import { perYear, termAndRate } from '../rates';
import type { SavingsRoutes } from '../routes';
import { saveOperations } from '../state/save';
import { tellOpened } from '../tracking';

const redoTransaction = 'OpenSaveScreen';

/** What the bank is ready to open, and the customer's word for it. */
export default function OpenSaveConfirm({ route }: ScreenProps<SavingsRoutes['OpenSaveConfirm']>) {
  const { prepared, account, term: chosen, title, payment, catCode, saleCode, eventCode } = route.params;
  // The form may have been open since yesterday, and the term begins today.
  useLoad(saveOperations.getProductType);
  const terms = useSelector(({ save }) => save.terms);
  const term = terms.find(({ productCode }) => productCode === chosen.productCode) ?? chosen;
  const quoted = useSelector(({ save }) => save.rate);
  const rate = termAndRate(prepared).rate || perYear(quoted || term.pRate);
  const { complete, busy } = useEnding();
  /** What the bank has to say of this order counts in place of a plain success. */
  const notice = (!prepared.lblSysOnline && prepared.lblSysOnlineMsg) || '';
  const done = notice || t('saving.success');

  const confirm = () =>
    complete(
      {
        request: () =>
          saveOperations.completeSavingOnline({
            tokenTransaction: prepared.tokenTransaction,
            category: catCode,
            productType: term.productCode,
            renewMatter: 'Y',
            saleCode: `${saleCode}|${eventCode}`,
          }),
      },
      {
        result: (answer) => push('SuccessSave', { ...answer, catCode, prepared, content: done, redoTransaction }),
        away: { done },
        changed: refreshSavings,
        open: { at: 'savings', facts: [{ label: t('transfer.amount'), value: amountText(payment) }] },
        failed: () => ({ redoTransaction }),
        track: (how, failure) => tellOpened(how, { ...route.params, rate }, failure),
      },
    );

  return (
    <Page title={t('account.open_save')} subTitle={t('transfer.title_confirm')}>
      <ScrollView contentContainerStyle={styles.rows}>
        <ConfirmItem
          title={t('transfer.rollout_account')}
          content={[account.accountInString, account.alias].filter(Boolean).join(' - ')}
          subAmount={account.availableBalance}
        />
        <ConfirmItem title={t('saving.type_save')} content={title} />
        <ConfirmItem title={t('transfer.amount')} amount={payment} />
        <ConfirmItem
          title={t('saving.term')}
          content={term.termName}
          subContent={Utils.toStringServerDate(term.settlementDate)}
        />
        <ConfirmItem title={t('saving.interest_rate')} content={rate} />
        <ConfirmItem title={t('saving.rate_end_term')} amount={prepared.lblInterest} />
        {!!saleCode && <ConfirmItem title={t('employee.saleCode')} content={saleCode} />}
        {!!eventCode && <ConfirmItem title={t('employee.eventCode')} content={eventCode} />}
        {!!notice && <ConfirmItem title={t('application.note')} content={notice} icon={false} />}
      </ScrollView>
      <ConfirmButton loading={busy} onPress={confirm} />
    </Page>
  );
}

const styles = StyleSheet.create({
  rows: { paddingHorizontal: scaled(16), paddingBottom: scaled(24) },
});
