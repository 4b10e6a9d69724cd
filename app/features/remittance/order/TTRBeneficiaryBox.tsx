/*
 * Turns the beneficiary fields of a file or order into read-only rows inside a folding section.
 * `beneficiaryOf` maps the record to props, joining country code with country name and beneficiary
 * name with address; the box arranges those props into groups and draws the rows that hold a
 * value. Neither keeps any state, so what is drawn follows from the props alone.
 */
import { StyleSheet, View } from 'react-native';
import { FoldedSection } from '#/components/basics/FoldedSection';
import { Text } from '#/components/basics/Text';
import { FormRow } from '#/components/fields/FormRow';
import { ConfirmIcon } from '#/components/lists/ConfirmItem';
import { t } from '#/core/translator';
import { scaled } from '#/themes/scale';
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
  const swiftCode = t('ttr.swift_code');
  // The order here is the order on screen, and the last group has no title, so its row stands
  // under no heading. Labels are the React keys within a group and must differ there; the SWIFT
  // label can occur twice because its rows are in separate groups.
  const groups: [title: string | undefined, rows: [label: string, value?: string][]][] = [
    [t('ttr.intermediary_bank'), [[swiftCode, facts.intermediarySwiftCode]]],
    [
      t('ttr.banks_beneficiary'),
      [
        [swiftCode, facts.beneficiarySwiftCode],
        [t('ttr.banks_beneficiary_country'), facts.beneficiaryCountry],
      ],
    ],
    [
      t('ttr.beneficiary_account_'),
      [
        [t('ttr.account_number_iban'), facts.accountNo],
        [t('ttr.account_name_address'), facts.accountNameAdd?.toUpperCase()],
      ],
    ],
    [undefined, [[t('ttr.content'), facts.transferContent?.toUpperCase()]]],
  ];
  return (
    <FoldedSection title={t('ttr.beneficiary_info')}>
      {groups.map(([title, all]) => {
        // An undefined or empty value drops its row, and a group left without rows drops its
        // heading too: with no intermediary SWIFT code the first group is gone entirely.
        // `beneficiaryOf` relies on this, as joining two absent parts gives an empty text.
        const rows = all.filter(([, value]) => value);
        return (
          rows.length > 0 && (
            <View key={title ?? ''}>
              {!!title && (
                <Text accessibilityRole="header" style={styles.title}>
                  {title}
                </Text>
              )}
              {rows.map(([label, value]) => (
                <FormRow key={label} title={label} bottomline right={isConFirmed && <ConfirmIcon />}>
                  <Text style={{ lineHeight: 22 }}>{value}</Text>
                </FormRow>
              ))}
            </View>
          )
        );
      })}
    </FoldedSection>
  );
}

const styles = StyleSheet.create({
  title: { paddingTop: scaled(16), paddingHorizontal: scaled(16), fontWeight: 'bold' },
});
