import { StyleSheet } from 'react-native';
import { EVoucherField } from '#/components/fields/EVoucherField';
import { ConfirmItem } from '#/components/lists/ConfirmItem';
import { t } from '#/core/translator';
import { accountText } from '#/core/utils/figures';
import { receiverAccount } from '../ending/orderFacts';
import type { TransferConfirmNewParams } from '../params';

type Props = {
  facts: Pick<TransferConfirmNewParams, 'fromAcc' | 'fromAccName' | 'identifyNumber' | 'amountInWord' | 'eVoucher'>;
  prepared: {
    lblBenefitAcc?: string;
    lblBenefitName?: string;
    lblBenefitBankName?: string;
    lblBenefitBranchName?: string;
    lblRemark?: string;
  };
  availableBalance?: number | string | null;
  amount?: number | string | null;
  fee: { title: string; amount?: number | string | null };
};

/** What the customer is about to confirm, as the bank understood it: from whom, to whom, how much and what for. */
export const PreparedFacts = ({ facts, prepared, availableBalance, amount, fee }: Props) => (
  <>
    <ConfirmItem
      title={t('transfer.rollout_account')}
      content={[facts.identifyNumber || accountText(facts.fromAcc), facts.fromAccName].filter(Boolean).join(' - ')}
      subAmount={availableBalance}
    />
    <ConfirmItem
      title={t('transfer.benefit_account')}
      content={receiverAccount(prepared)}
      subContent={prepared.lblBenefitName}
    />
    {!!prepared.lblBenefitBankName && (
      <ConfirmItem
        title={t('transfer.benefit_bank')}
        content={prepared.lblBenefitBankName}
        subContent={prepared.lblBenefitBranchName}
      />
    )}
    <ConfirmItem
      title={t('transfer.amount')}
      amount={amount}
      contentStyle={styles.amount}
      subContent={facts.amountInWord}
    />
    <ConfirmItem {...fee} />
    {!!facts.eVoucher && (
      <EVoucherField
        isConfirmed
        voucher={facts.eVoucher}
        title={t('evoucher.voucher')}
        placeHolder={t('evoucher.add_voucher')}
      />
    )}
    <ConfirmItem title={t('transfer.content')} content={prepared.lblRemark} />
  </>
);

const styles = StyleSheet.create({ amount: { fontSize: 20 } });
