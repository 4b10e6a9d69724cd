import dayjs from 'dayjs';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { SelectAccount } from '#/components/accounts/SelectAccount';
import { amountText } from '#/components/fields/AmountLabel';
import { FormRow } from '#/components/fields/FormRow';
import { InformationRow } from '#/components/lists/InformationRow';
import { FormPage } from '#/components/pages/FormPage';
import { PendingPage } from '#/components/pages/PendingPage';
import { DatePicker } from '#/components/pickers/DatePicker';
import { PickField } from '#/components/pickers/PickField';
import { Note } from '#/components/sheets/Note';
import { StaffCodeView } from '#/components/termProduct';
import { useAsk } from '#/core/ask';
import { useLoad } from '#/core/load';
import { push } from '#/core/navigation';
import { storeService } from '#/core/storage/storeService';
import { t } from '#/core/translator';
import { Utils } from '#/core/utils';
import { bankNow } from '#/core/utils/bankNow';
import { useEnteredForm } from '#/flows/keptForms';
import { Colors } from '#/themes/colors';
import { NoOffer } from '../components/NoOffer';
import { RateRow } from '../components/RateRow';
import { SelectFDCollatComponent } from '../components/SelectFDCollatComponent';
import { percentPerYear } from '../flows';
import { limitRule } from '../rules';
import { odSavingOperations } from '../state/overdraft';

const LIMIT_EXCEEDED = 'message.overdraft.limit.exceeded';

type Entered = {
  expiry: Date;
  receiptNo: string;
  acctNo: string;
  purposeCode: string;
  /** Until one is typed, that of whoever has referred the customer stands there. */
  staffCode?: string;
};

/** The form for an overdraft that one of the customer's savings secures. */
export default function CreateOD() {
  const offered = useLoad(odSavingOperations.creationInfo);
  const accounts = useLoad(odSavingOperations.getPaymentAccount);
  const purposes = useLoad(odSavingOperations.purposeList);
  const terms = useLoad(odSavingOperations.listTCType);
  const conditions = terms.data?.content;
  const paying = accounts.data;
  const { data: offer, failure } = offered;
  const [today] = useState(() => dayjs(bankNow()));
  const lastDay = today.add(12, 'month').toDate();
  const { state, change } = useEnteredForm<Entered>(() => ({
    expiry: lastDay,
    receiptNo: '',
    acctNo: '',
    purposeCode: '',
    staffCode: undefined,
  }));
  const [stored, setStored] = useState({ referred: '', programme: '' });
  const staffCode = state.staffCode ?? stored.referred;
  const [ask, registering] = useAsk();

  const deposit = offer?.FDList?.find((one) => one.receiptNo === state.receiptNo);
  const purpose = purposes.data?.find(({ code }) => code === state.purposeCode) ?? purposes.data?.[0];
  const account = paying?.isExistOD
    ? paying.accounts
    : (paying?.accounts?.find((one) => one.acctNo === state.acctNo) ?? paying?.accounts?.[0]);
  const rate = percentPerYear(offer?.laiSuatTC);
  const expireDate = paying?.expiredDate ? Utils.toDateObject(paying.expiredDate) : state.expiry;

  useEffect(() => {
    void Promise.all([storeService.getVoucherRef(), storeService.getEventCode()]).then(([referred, programme]) =>
      setStored({ referred: referred ?? '', programme: programme ?? '' }),
    );
  }, []);

  const goOn = async () => {
    if (!offer || !deposit) return;
    if (!account) return Utils.toast(t('overdraft.fromOnlineSaving.error_ca_account_null'));
    if (!purpose) return Utils.toast(t('application.interrupted'));
    const order = {
      fdList: deposit.receiptNo,
      rolloutAcctNo: account.acctNo,
      effectiveDate: Utils.dateToString(today.toDate()),
      expireDate: Utils.dateToString(expireDate),
      purpose: purpose.code,
      notSendOTP: true,
      odLimitReq: deposit.odLimitReq,
    } as const;
    const answer = await ask(odSavingOperations.sendOTPRegister(order), { repeatable: true });
    if (!answer.ok) return;
    push('CreateODConfirm', {
      registered: answer.data,
      conditions,
      order: { odLimit: deposit.odLimitReq, expireDate, rate },
      saleCode: `${staffCode}|${stored.programme}`,
    });
  };

  const titles = {
    title: t('overdraft.fromOnlineSaving.title'),
    subTitle: t('overdraft.fromOnlineSaving.openScreenTitle'),
  };
  if (failure?.message === LIMIT_EXCEEDED)
    return <NoOffer {...titles} message={t('overdraft.fromOnlineSaving.message_error_limit')} offersHelp />;
  if (failure?.answered && failure.message) return <NoOffer {...titles} message={failure.message} />;
  if (!offer) return <PendingPage {...titles} from={offered} />;
  if (!offer.FDList?.length) return <NoOffer {...titles} message={t('overdraft.fromOnlineSaving.message_error')} />;
  // Nobody agrees to conditions that are not there.
  if (!conditions) return <PendingPage {...titles} from={terms} />;
  return (
    <FormPage
      {...titles}
      busy={registering}
      disabled={!rate}
      loads={[accounts, purposes]}
      onContinue={goOn}
      onMissing={() => !deposit && Utils.toast(t('overdraft.fromOnlineSaving.error_odlimit_null'))}
    >
      <SelectFDCollatComponent data={offer} chosen={deposit} onSubmit={({ receiptNo }) => change({ receiptNo })} />
      <InformationRow
        title={t('overdraft.fromOnlineSaving.overdraftLimit')}
        content={amountText(deposit?.odLimitReq)}
      />
      <RateRow title={t('overdraft.fromOnlineSaving.odInterestRate')} rate={rate} from={offered} />
      <View style={styles.days}>
        <View style={styles.day}>
          <FormRow title={t('overdraft.fromOnlineSaving.effectiveDate')} bottomline>
            <DatePicker date={today.toDate()} disable dateStyle={styles.fixed} style={styles.date} />
          </FormRow>
        </View>
        <View style={styles.day}>
          <FormRow title={t('overdraft.fromOnlineSaving.expireDate')} bottomline>
            <DatePicker
              date={expireDate}
              minDate={today.add(1, 'month').toDate()}
              maxDate={lastDay}
              onPressConfirm={(expiry) => change({ expiry })}
              disable={!!paying?.expiredDate}
              dateIcon={paying?.expiredDate ? undefined : 'calendar'}
              dateStyle={paying?.expiredDate ? styles.fixed : styles.strong}
              style={styles.date}
            />
          </FormRow>
        </View>
      </View>
      {paying?.isExistOD ? (
        <InformationRow title={t('overdraft.account')} content={account?.accountInString} />
      ) : (
        !!paying?.accounts && (
          <SelectAccount
            title={t('overdraft.account')}
            data={paying.accounts}
            accountSelected={account}
            changeFromAccount={(acctNo) => change({ acctNo })}
          />
        )
      )}
      <PickField
        title={t('overdraft.fromOnlineSaving.openingPurpose')}
        prompt={t('overdraft.fromOnlineSaving.openingPurposePlaceHolder')}
        chosen={purpose?.desc}
        data={purposes.data}
        labelOf={({ desc }) => desc}
        isChosen={({ code }) => code === purpose?.code}
        onPick={({ code }) => change({ purposeCode: code })}
      />
      <StaffCodeView staffCode={staffCode} changeStaffCode={(code) => change({ staffCode: code })} />
      <Note content={limitRule} />
    </FormPage>
  );
}

const styles = StyleSheet.create({
  days: { flexDirection: 'row' },
  day: { flex: 1 },
  date: { marginVertical: -10 },
  strong: { fontWeight: 'bold' },
  fixed: { fontWeight: 'bold', color: Colors.quiet },
});
