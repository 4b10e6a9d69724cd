import { View } from 'react-native';
import { FoldedSection } from '#/components/basics/FoldedSection';
import { Text } from '#/components/basics/Text';
import { FormRow } from '#/components/fields/FormRow';
import { ConfirmIcon } from '#/components/lists/ConfirmItem';
import { t } from '#/core/translator';
import type { FileDetail } from '../records';

type Props = {
  intermediarySwiftCode?: string;
  beneficiarySwiftCode?: string;
  beneficiaryCountry?: string;
  accountNo?: string;
  accountNameAdd?: string;
  transferContent?: string;
  isConFirmed?: boolean;
};

/** What a file or an order says of its beneficiary. */
export const beneficiaryOf = (detail: FileDetail): Props => ({
  intermediarySwiftCode: detail.intermediaryBankCode,
  beneficiarySwiftCode: detail.beneficiaryBankCode,
  beneficiaryCountry: [detail.beneficiaryBankCountryCode, detail.beneficiaryBankCountryName]
    .filter(Boolean)
    .join(' - '),
  accountNo: detail.beneficiaryAccountNumber,
  accountNameAdd: [detail.beneficiaryName, detail.beneficiaryAddress].filter(Boolean).join('\n'),
  transferContent: detail.remark,
});

/** Who receives the money and through which banks; folded until the customer wants to read it. */
export function TTRBeneficiaryBox({ isConFirmed, ...facts }: Props) {
  const rows = [
    [t('ttr.intermediary_bank'), facts.intermediarySwiftCode],
    [t('ttr.banks_beneficiary'), facts.beneficiarySwiftCode],
    [t('ttr.banks_beneficiary_country'), facts.beneficiaryCountry],
    [t('ttr.account_number_iban'), facts.accountNo],
    [t('ttr.account_name_address'), facts.accountNameAdd?.toUpperCase()],
    [t('ttr.content'), facts.transferContent?.toUpperCase()],
  ] as const;
  return (
    <FoldedSection title={t('ttr.beneficiary_info')}>
      <View>
        {rows.map(
          ([label, value]) =>
            !!value && (
              <FormRow key={label} title={label} bottomline right={isConFirmed && <ConfirmIcon />}>
                <Text style={{ lineHeight: 22 }}>{value}</Text>
              </FormRow>
            ),
        )}
      </View>
    </FoldedSection>
  );
}
