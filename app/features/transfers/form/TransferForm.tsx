import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Text } from '#/components/basics/Text';
import { EVoucherField } from '#/components/fields/EVoucherField';
import { FormRow } from '#/components/fields/FormRow';
import { Radio } from '#/components/fields/Radio';
import { FormPage } from '#/components/pages/FormPage';
import { Note } from '#/components/sheets/Note';
import { push } from '#/core/navigation';
import { t } from '#/core/translator';
import { useHandedOn } from '#/core/useEvent';
import { accountText } from '#/core/utils/figures';
import { scaled } from '#/themes/scale';
import { AmountRow, arrow, ContentRow, PayingAccountRow, rowStyles } from './rows';
import type { TransferFormState } from './useTransferForm';

type Props = {
  form: TransferFormState;
  subTitle: string;
  /** Above the rows: what else this kind of transfer lets the customer choose. */
  head?: ReactNode;
  /** What the beneficiary row shows below the number. */
  benefitDetails?: readonly (string | undefined)[];
  onBenefit: () => void;
  note: string;
  onContinue: () => void;
  /** Something is looked up that the form waits for. */
  waiting?: boolean;
  /** Sheets and boxes. */
  children?: ReactNode;
};

/** The form of a transfer. Every kind has the same rows; only the way to the beneficiary differs. */
export function TransferForm({ form, subTitle, head, benefitDetails = [], onBenefit, ...props }: Props) {
  const { account, benefit, transferData, voucher, isNow } = form;
  const { isQRTransfer, isVietQR, transferAmount } = transferData;

  const shownNo = (no?: string) => (form.methodTranfer === 'internal' ? accountText(no) : no);

  const onVoucherCallback = useHandedOn('voucher', form.setVoucher);
  const chooseVoucher = () =>
    push('ListEVoucherScreen', {
      isVietQR: true,
      transferAmount: form.amount,
      fromAcc: account?.acctNo,
      benefitSelected: benefit,
      isInternal: form.methodTranfer === 'internal',
      onVoucherCallback,
    });
  const schedule = () => push('ScheduleTransfer', { isQRTransfer, methodTransfer: form.methodTranfer, isNow });

  return (
    <FormPage
      title={t('transfer.title')}
      subTitle={subTitle}
      busy={form.busy}
      loads={[form.load]}
      waiting={props.waiting}
      onContinue={props.onContinue}
      onMissing={props.onContinue}
      over={props.children}
    >
      {head}
      <PayingAccountRow {...form} />
      <FormRow
        title={t('transfer.benefit_account')}
        bottomline
        missing={!benefit}
        onPress={isQRTransfer ? undefined : onBenefit}
        right={!isQRTransfer && arrow}
      >
        <Text style={benefit ? rowStyles.chosen : rowStyles.hint}>
          {benefit ? shownNo(benefit.beneficiaryAccountNo) : t('transfer.holder_account')}
        </Text>
        {[benefit?.beneficiaryName, ...benefitDetails].map(
          (detail, index) =>
            !!detail && (
              <Text key={index} style={rowStyles.detail}>
                {detail}
              </Text>
            ),
        )}
      </FormRow>
      <AmountRow
        amount={form.amount}
        onChange={form.setAmount}
        max={isQRTransfer && transferAmount ? 0 : Number(account?.availableBalance ?? 0)}
      />
      {isVietQR && isNow && (
        <EVoucherField
          key={voucher?.code ?? 'none'}
          voucher={voucher}
          title={t('evoucher.voucher')}
          placeHolder={t('evoucher.add_voucher')}
          onVoucherPress={chooseVoucher}
        />
      )}
      <ContentRow content={form.content} onChange={form.setContent} />
      <FormRow title={t('transfer.time')}>
        <View style={styles.times}>
          <Radio checked={isNow} text={t('transfer.trans_now')} onPress={form.chooseNow} style={styles.time} />
          <Radio checked={!isNow} text={t('transfer.schedule')} onPress={schedule} style={styles.time} />
        </View>
        {!!form.plan && <Text style={rowStyles.detail}>{form.plan}</Text>}
      </FormRow>
      <Note content={props.note} onClickShowContent={form.seeNotes} />
    </FormPage>
  );
}

const styles = StyleSheet.create({
  times: { flexDirection: 'row', flexWrap: 'wrap', columnGap: scaled(24) },
  time: { minHeight: 44 },
});
