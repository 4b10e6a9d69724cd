import { useEffect, useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import { Text } from '#/components/basics/Text';
import { FormRow, rowField } from '#/components/fields/FormRow';
import { Radio } from '#/components/fields/Radio';
import { TextInput } from '#/components/fields/TextInput';
import { useVisit } from '#/components/hooks/useVisit';
import { LookupNote } from '#/components/messages/Loaded';
import { FormPage } from '#/components/pages/FormPage';
import type { BottomSheetHandle } from '#/components/sheets/BottomSheet';
import { useAsk } from '#/core/ask';
import { keptIn, useLoad, useLookup } from '#/core/load';
import { push } from '#/core/navigation';
import type { ScreenProps } from '#/core/routes';
import { dispatch, useSelector } from '#/core/store';
import { t } from '#/core/translator';
import { Utils } from '#/core/utils';
import { bareNumber } from '#/core/utils/bare';
import { sendable } from '#/core/utils/plainText';
import { useEntered } from '#/flows/keptForms';
import { SubAccountSheet } from '../components/SubAccountSheet';
import { AmountRow, arrow, ContentRow, PayingAccountRow, rowStyles } from '../form/rows';
import { usePreparedGate } from '../form/usePreparedGate';
import { useTransferAccount } from '../form/useTransferAccount';
import type { ScheduleRoutes } from '../scheduleRoutes';
import { transferSelectors } from '../state/selectors';
import { transferStockOperations as operations, type StockCompany } from '../state/stockTransfer';

/** The only company whose accounts have parts. */
const WITH_SUB_ACCOUNTS = 'QVX';
const nameOf = ({ stockName }: StockCompany) => (stockName === WITH_SUB_ACCOUNTS ? 'QVX Securities' : stockName);

/** A transfer to an account at a securities company. */
export default function StockTransfer({ route }: ScreenProps<ScheduleRoutes['StockTransfer']>) {
  const listStock = useSelector(({ stocktransfer }) => stocktransfer.listStock);
  const companies = keptIn(listStock, useLoad(operations.getListStock));
  const paying = useTransferAccount(route.params?.acctNo);
  const [pickedCompany, setPickedCompany] = useEntered<string | undefined>('company', undefined);
  const [number, setNumber] = useEntered('number', '');
  /** What the customer has typed to its end. */
  const [entered, setEntered] = useState(number);
  const [pickedSub, setPickedSub] = useEntered<string | undefined>('part', undefined);
  const [amount, setAmount] = useEntered('amount', '');
  const [content, setContent] = useEntered('content', '');
  const [ask, preparing] = useAsk();
  const { pass, prompts } = usePreparedGate();
  const subAccounts = useRef<BottomSheetHandle>(null);
  useVisit(route.key, undefined, () => dispatch(operations.reset()));

  const company = listStock.find(({ stockCode }) => stockCode === pickedCompany) ?? listStock[0];
  const isEntered = !!company && !!number && number === entered;
  const lookup = useLookup(
    isEntered ? { stockCode: company.stockCode, stockAcc: number } : undefined,
    operations.getBenefit,
    { pause: 300 },
  );
  const holder = lookup.data;
  const hasParts = company?.stockName === WITH_SUB_ACCOUNTS;
  const parts = (hasParts && holder?.lstAcc) || [];
  const part = parts.find(({ acctNo }) => acctNo === pickedSub) ?? parts[0];
  useEffect(() => {
    if (hasParts && holder) subAccounts.current?.show();
  }, [hasParts, holder]);

  const goOn = async () => {
    const { account } = paying;
    if (number && !holder) {
      setEntered(number);
      return Utils.toast(t('stocktransfer.emptyAccount'));
    }
    if (!account || !company || !holder || !Number(amount)) return Utils.toast(t('application.input_empty'));
    const { stockCode } = company;
    const answer = await ask(
      operations.getOtpTransfer({
        fromAcc: account.acctNo,
        amount,
        purpose: sendable(content),
        stockAcc: number,
        stockAccName: holder.customername,
        stockAccCom: holder.stockAcc ?? '',
        subStockAcc: part?.acctNo ?? '',
        stockCode,
        notSendOTP: true,
      }),
      { repeatable: true },
    );
    const amountInWord = transferSelectors.amountToWord(amount);
    const params = { fromAcc: account.acctNo, fromAccName: account.alias, amountInWord, stockCode };
    const prepared = answer.ok && answer.data;
    if (prepared) pass(prepared, () => push('StockConfirm', { prepared, ...params }));
  };

  return (
    <FormPage
      title={t('transfer.title')}
      subTitle={t('transfer.stock_transfer')}
      busy={preparing}
      loads={[companies, paying.load]}
      onContinue={goOn}
      onMissing={goOn}
      over={
        <>
          <SubAccountSheet
            ref={subAccounts}
            data={holder}
            defaultValue={part}
            selectAcc={({ acctNo }) => setPickedSub(acctNo)}
          />
          {prompts}
        </>
      }
    >
      <PayingAccountRow {...paying} />
      <FormRow title={t('application.type')} bottomline>
        {listStock.map((one) => (
          <Radio
            key={one.stockCode}
            checked={one === company}
            text={nameOf(one)}
            onPress={() => setPickedCompany(one.stockCode)}
            style={styles.company}
          />
        ))}
      </FormRow>
      <FormRow title={t('transfer.stockAcc')} bottomline missing={!holder}>
        <TextInput
          accessibilityLabel={t('transfer.stockAcc')}
          placeholder={t('transfer.holder_stockAcc')}
          value={number}
          onChangeText={setNumber}
          read={bareNumber}
          onBlur={() => setEntered(number)}
          onSubmitEditing={() => setEntered(number)}
          maxLength={30}
          autoCorrect={false}
          autoCapitalize="characters"
          returnKeyType="search"
          style={rowField}
        />
        {!!holder && <Text style={rowStyles.chosen}>{holder.customername}</Text>}
      </FormRow>
      <LookupNote from={lookup} />
      {hasParts && !!holder && (
        <>
          <FormRow
            title={t('stocktransfer.subAcc')}
            bottomline
            right={arrow}
            onPress={() => subAccounts.current?.show()}
          >
            <Text style={rowStyles.chosen}>{part?.acctNo}</Text>
          </FormRow>
          <FormRow title={t('stocktransfer.stockCompany')} bottomline>
            <Text style={rowStyles.chosen}>{holder.stockAcc}</Text>
          </FormRow>
        </>
      )}
      <AmountRow
        amount={amount}
        onChange={(text) => setAmount(text.replace(/\D/g, ''))}
        max={Number(paying.account?.availableBalance ?? 0)}
      />
      <ContentRow content={content} onChange={setContent} />
    </FormPage>
  );
}

const styles = StyleSheet.create({
  company: { minHeight: 44 },
});
