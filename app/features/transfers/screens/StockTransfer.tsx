import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import { Text } from '#/components/basics/Text';
import { FormRow, rowField } from '#/components/fields/FormRow';
import { Radio } from '#/components/fields/Radio';
import { TextInput } from '#/components/fields/TextInput';
import { useVisit } from '#/components/hooks/useVisit';
import { Loaded } from '#/components/messages/Loaded';
import { FormPage } from '#/components/pages/FormPage';
import type { BottomSheetHandle } from '#/components/sheets/BottomSheet';
import { useAsk } from '#/core/ask';
import { keptIn, useLoad } from '#/core/load';
import { push } from '#/core/navigation';
import type { ScreenProps } from '#/core/routes';
import { dispatch, useSelector } from '#/core/store';
import { t } from '#/core/translator';
import { Utils } from '#/core/utils';
import { SubAccountSheet } from '../components/SubAccountSheet';
import { AmountRow, arrow, ContentRow, PayingAccountRow, rowStyles } from '../form/rows';
import { usePayingAccount } from '../form/usePayingAccount';
import { usePreparedGate } from '../form/usePreparedGate';
import type { ScheduleRoutes } from '../scheduleRoutes';
import { transferSelectors } from '../state/selectors';
import { lookupKey, transferStockOperations as operations, type StockCompany } from '../state/stockTransfer';

/** The only company whose accounts have parts. */
const WITH_SUB_ACCOUNTS = 'QVX';
const nameOf = ({ stockName }: StockCompany) => (stockName === WITH_SUB_ACCOUNTS ? 'QVX Securities' : stockName);

/** A transfer to an account at a securities company. */
export default function StockTransfer({ route }: ScreenProps<ScheduleRoutes['StockTransfer']>) {
  const { listStock, benefitAcc, benefitOf } = useSelector(({ stocktransfer }) => stocktransfer);
  const paying = usePayingAccount(route.params?.acctNo);
  const [pickedCompany, setPickedCompany] = useState<string>();
  const [number, setNumber] = useState('');
  const [pickedSub, setPickedSub] = useState<string>();
  const [amount, setAmount] = useState('');
  const [content, setContent] = useState('');
  const [entered, setEntered] = useState(0);
  const companies = keptIn(listStock, useLoad(operations.getListStock));
  const [lookUp, lookingUp] = useAsk();
  const [ask, preparing] = useAsk();
  const { pass, prompts } = usePreparedGate();
  const subAccounts = useRef<BottomSheetHandle>(null);

  const company = listStock.find(({ stockCode }) => stockCode === pickedCompany) ?? listStock[0];
  const isAsked = benefitOf === lookupKey(company?.stockCode, number);
  // Whoever was found for another company or another number is not the holder of this account.
  const holder = isAsked ? benefitAcc : null;
  const hasParts = company?.stockName === WITH_SUB_ACCOUNTS;
  const parts = (hasParts && holder?.lstAcc) || [];
  const part = parts.find(({ acctNo }) => acctNo === pickedSub) ?? parts[0];

  useVisit(route.key, paying.loadAccounts, () => dispatch(operations.reset()));

  const check = useEffectEvent(async () => {
    if (!company || !number || isAsked) return;
    const { stockCode } = company;
    const answer = await lookUp(operations.getBenefit({ stockCode, stockAcc: number }), { repeatable: true });
    if (answer.ok) found(lookupKey(stockCode, number));
    // What has been typed meanwhile is another number.
    else if (answer.failure.answered) setNumber((now) => (now === number ? '' : now));
  });
  const found = useEffectEvent((key: string) => {
    if (hasParts && key === lookupKey(company?.stockCode, number)) subAccounts.current?.show();
  });
  // Leaving the field and its search key may come together.
  useEffect(() => {
    if (!entered) return;
    const timer = setTimeout(() => void check(), 300);
    return () => clearTimeout(timer);
  }, [entered]);
  const checkSoon = () => setEntered((times) => times + 1);

  const goOn = async () => {
    const { account } = paying;
    if (number && !holder) {
      checkSoon();
      return Utils.toast(t('stocktransfer.emptyAccount'));
    }
    if (!account || !company || !holder || !Number(amount)) return Utils.toast(t('application.input_empty'));
    const { stockCode } = company;
    const answer = await ask(
      operations.getOtpTransfer({
        fromAcc: account.acctNo,
        amount,
        purpose: Utils.clean_vietnamese(content),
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
    if (answer.ok && answer.data) pass(answer.data, () => push('StockConfirm', params));
  };

  return (
    <FormPage
      title={t('transfer.title')}
      subTitle={t('transfer.stock_transfer')}
      busy={preparing}
      waiting={lookingUp}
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
        <Loaded from={companies} failed={t('stocktransfer.no_companies')}>
          {(all) =>
            all.map((one) => (
              <Radio
                key={one.stockCode}
                checked={one === company}
                text={nameOf(one)}
                onPress={() => setPickedCompany(one.stockCode)}
                style={styles.company}
              />
            ))
          }
        </Loaded>
      </FormRow>
      <FormRow title={t('transfer.stockAcc')} bottomline missing={!holder}>
        <TextInput
          accessibilityLabel={t('transfer.stockAcc')}
          placeholder={t('transfer.holder_stockAcc')}
          value={number}
          onChangeText={setNumber}
          onBlur={checkSoon}
          onSubmitEditing={checkSoon}
          maxLength={30}
          autoCorrect={false}
          autoCapitalize="characters"
          returnKeyType="search"
          style={rowField}
        />
        {!!holder && <Text style={rowStyles.chosen}>{holder.customername}</Text>}
      </FormRow>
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
