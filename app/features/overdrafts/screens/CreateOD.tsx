import dayjs from 'dayjs';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { SelectAccount } from '#/components/accounts/SelectAccount';
import { amountText } from '#/components/fields/AmountLabel';
import { FormRow } from '#/components/fields/FormRow';
import { useVisit } from '#/components/hooks/useVisit';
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
import type { ScreenProps } from '#/core/routes';
import { storeService } from '#/core/storage/storeService';
import { dispatch } from '#/core/store';
import { t } from '#/core/translator';
import { Utils } from '#/core/utils';
import { bankNow } from '#/core/utils/bankNow';
import { Colors } from '#/themes/colors';
import { NoOffer } from '../components/NoOffer';
import { SelectFDCollatComponent } from '../components/SelectFDCollatComponent';
import type { OverdraftsRoutes } from '../routes';
import { limitRule } from '../rules';
import { odSavingOperations } from '../state/overdraft';

const LIMIT_EXCEEDED = 'message.overdraft.limit.exceeded';

/** The form for an overdraft that one of the customer's savings secures. */
export default function CreateOD({ route }: ScreenProps<OverdraftsRoutes['CreateOD']>) {
  const offered = useLoad(odSavingOperations.creationInfo);
  const accounts = useLoad(odSavingOperations.getPaymentAccount);
  const purposes = useLoad(odSavingOperations.purposeList);
  const terms = useLoad(odSavingOperations.listTCType);
  const paying = accounts.data;
  const { data: offer, failure } = offered;
  const [today] = useState(() => dayjs(bankNow()));
  const lastDay = today.add(12, 'month').toDate();
  const [expiry, setExpiry] = useState(lastDay);
  const [receiptNo, setReceiptNo] = useState('');
  const [acctNo, setAcctNo] = useState('');
  const [purposeCode, setPurposeCode] = useState('');
  const [staffCode, setStaffCode] = useState('');
  const [eventCode, setEventCode] = useState('');
  const [ask, registering] = useAsk();

  const deposit = offer?.FDList?.find((one) => one.receiptNo === receiptNo);
  const purpose = purposes.data?.find(({ code }) => code === purposeCode) ?? purposes.data?.[0];
  const account = paying?.isExistOD
    ? paying.accounts
    : (paying?.accounts?.find((one) => one.acctNo === acctNo) ?? paying?.accounts?.[0]);
  const expireDate = paying?.expiredDate ? Utils.toDateObject(paying.expiredDate) : expiry;

  const open = async () => {
    const [referred, programme] = await Promise.all([storeService.getVoucherRef(), storeService.getEventCode()]);
    if (referred) setStaffCode(referred);
    if (programme) setEventCode(programme);
  };
  useVisit(
    route.key,
    () => void open(),
    () => dispatch(odSavingOperations.dropOffer()),
  );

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
    if (!(await ask(odSavingOperations.sendOTPRegister(order), { repeatable: true })).ok) return;
    dispatch(odSavingOperations.openODInfo({ odLimit: deposit.odLimitReq, expireDate, rate: offer.laiSuatTC }));
    dispatch(odSavingOperations.saveSaleCode(`${staffCode}|${eventCode}`));
    push('CreateODConfirm');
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
  return (
    <FormPage
      {...titles}
      busy={registering}
      loads={[accounts, purposes, terms]}
      onContinue={goOn}
      onMissing={() => !deposit && Utils.toast(t('overdraft.fromOnlineSaving.error_odlimit_null'))}
    >
      <SelectFDCollatComponent data={offer} chosen={deposit} onSubmit={(picked) => setReceiptNo(picked.receiptNo)} />
      <InformationRow
        title={t('overdraft.fromOnlineSaving.overdraftLimit')}
        content={amountText(deposit?.odLimitReq ?? 0)}
      />
      <InformationRow
        title={t('overdraft.fromOnlineSaving.odInterestRate')}
        content={offer && `${offer.laiSuatTC} ${t('overdraft.fromOnlineSaving.percentYear')}`}
      />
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
              onPressConfirm={setExpiry}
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
            changeFromAccount={setAcctNo}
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
        onPick={({ code }) => setPurposeCode(code)}
      />
      <StaffCodeView staffCode={staffCode} changeStaffCode={setStaffCode} />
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
