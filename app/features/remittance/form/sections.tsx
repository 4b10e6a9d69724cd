/*
 * Draws the parts of the remittance form: the sender, the two banks, the beneficiary's account and
 * the transfer content. None of these sections holds the form's values: they show what comes in
 * through props and hand every edit straight back through a callback. Long texts go through Lines
 * and bank codes through SwiftField, so their rules are kept in one place. Marks for missing or
 * unsendable input appear only while a section is editable; the error from outside is shown in
 * both modes.
 */
import { StyleSheet } from 'react-native';
import { Icon } from '#/components/basics/Icon';
import { Text } from '#/components/basics/Text';
import { Touchable } from '#/components/basics/Touchable';
import { ExpandingTextInput } from '#/components/fields/ExpandingTextInput';
import { FieldInput } from '#/components/fields/FieldInput';
import { FormRow } from '#/components/fields/FormRow';
import { t } from '#/core/translator';
import { bareNumber } from '#/core/utils/bare';
import { accountText } from '#/core/utils/figures';
import { unsendable } from '#/core/utils/plainText';
import { Colors } from '#/themes/colors';
import { Section } from '../components/Section';
import { SwiftField } from './SwiftField';
import { type FileValues, type SwiftEntry, showsTransitCode } from './values';

/**
 * What the sections have in common. Editable is the default everywhere: a section that doesn't set
 * it itself passes undefined on, and Lines or SwiftField then fills in true.
 */
type Shared = {
  /**
   * Takes the place of the default heading in the bank and beneficiary sections.
   */
  title?: string;
  /** What is wrong with this part. */
  error?: string;
  isEditable?: boolean;
};
/**
 * A section reports just the field that was edited, such as { remark }, and not a whole set of
 * values. Whoever holds the values has to lay it over the rest and settle what depends on it, as a
 * new bank does with the branch code.
 */
type Change = { values: FileValues; change: (part: Partial<FileValues>) => void };

/**
 * Everything except title, value, isEditable and onChange is spread onto the text input, so a prop
 * added here reaches it without further work.
 */
type LineProps = {
  title: string;
  placeholder?: string;
  /**
   * Kept as typed, in small letters too; only the read-only view shows it in capitals. Blanks
   * alone count as missing, because the check trims first.
   */
  value: string;
  maxLength: number;
  isEditable?: boolean;
  onChange: (text: string) => void;
};

/** Banks abroad send an order back when they can't read all of it. */
function faultIn(text: string) {
  // Holds the signs that can't be sent, so that the message can name them. With none the result is
  // false, which leaves the row without an error.
  const signs = unsendable(text);
  return !!signs && t('transfer.not_sent', { signs });
}

/** A fact that may need several lines; banks abroad read capitals only. */
const Lines = ({ title, isEditable = true, value, onChange, ...input }: LineProps) => (
  <FormRow title={title} bottomline missing={isEditable && !value.trim()} error={isEditable && faultIn(value)}>
    {isEditable ? (
      <ExpandingTextInput
        accessibilityLabel={title}
        autoCapitalize="characters"
        autoCorrect={false}
        {...input}
        value={value}
        onChangeText={onChange}
        inRow
      />
    ) : (
      <Text style={styles.fact}>{value.toUpperCase()}</Text>
    )}
  </FormRow>
);

/** Who sends the money. */
export const RemitterInfo = ({ values, change, error, isEditable = true }: Shared & Change) => (
  <Section title={t('ttr.remitter_info')} error={error}>
    <FieldInput
      title={t('employee.actNo')}
      value={accountText(values.paymentAccNo)}
      missing={isEditable && !values.paymentAccNo}
      maxLength={34}
      autoCapitalize="characters"
      editable={isEditable}
      read={bareNumber}
      onChange={(paymentAccNo) => change({ paymentAccNo })}
    />
    <FieldInput
      title={t('ttr.remitter_name')}
      value={values.customerName}
      missing={isEditable && !values.customerName.trim()}
      error={isEditable && faultIn(values.customerName)}
      maxLength={35}
      autoCapitalize="characters"
      editable={isEditable}
      onChange={(customerName) => change({ customerName })}
    />
    <Lines
      title={t('infomation.address')}
      value={values.customerAddress}
      maxLength={105}
      isEditable={isEditable}
      onChange={(customerAddress) => change({ customerAddress })}
    />
  </Section>
);

/**
 * In both bank sections onSwiftError travels inside the spread props to SwiftField, which calls it
 * after it has emptied a code that no bank has. In EnterSwiftCode isEditable goes the same way;
 * SelectBankBeneficiary takes it out, since its branch field needs it as well.
 */
type BankProps = Shared & { onSwiftError?: () => void };

/** A bank that the money passes through, where the beneficiary has named one. */
export const EnterSwiftCode = ({
  title = t('ttr.intermediary_bank'),
  error,
  value,
  onChangeSwiftCode,
  ...props
}: BankProps & { value: SwiftEntry; onChangeSwiftCode: (entry: SwiftEntry) => void }) => (
  <Section title={title} error={error}>
    <SwiftField
      {...props}
      title={t('ttr.swift_code')}
      placeholder={t('ttr.enter_swift_optional')}
      value={value}
      onChange={onChangeSwiftCode}
    />
  </Section>
);

/**
 * Gives "AU - Australia" when code and name are known, "AU" when only the code is, and the bank's
 * own name when neither is. Without a chosen bank it is undefined, and the country row stays away.
 */
const countryOf = ({ bank }: SwiftEntry) =>
  bank && ([bank.countryCode, bank.countryName].filter(Boolean).join(' - ') || bank.name);

/** The beneficiary's bank, with the branch code that banks of some countries need. */
export const SelectBankBeneficiary = ({
  title = t('ttr.banks_beneficiary'),
  values,
  change,
  error,
  isEditable = true,
  ...props
}: BankProps & Change & { onSelectSwiftCode?: () => void }) => {
  // Typing in the SWIFT field hands over an entry without a bank, so the country row disappears
  // with the first changed letter and comes back once a bank is chosen.
  const country = countryOf(values.beneficiaryBank);
  // A bank that the directory knows can only be wrong in its branch.
  const hasBranch = showsTransitCode(values);
  // The error has one place at a time: the branch field when that is shown, otherwise the section.
  // Passing it to both would show the same message twice. The star marks what the form can't go on
  // without, and so the intermediary bank above has none: left empty it is fine, but a code typed
  // there without a bank behind it still counts as missing.
  return (
    <Section title={title} error={hasBranch ? undefined : error}>
      <SwiftField
        {...props}
        isEditable={isEditable}
        title={t('ttr.swift_code')}
        star={Colors.brand}
        placeholder={t('ttr.enter_swift')}
        value={values.beneficiaryBank}
        onChange={(beneficiaryBank) => change({ beneficiaryBank })}
      />
      {!!country && (
        <FormRow title={t('ttr.banks_beneficiary_country')} bottomline>
          <Text style={styles.fact}>{country}</Text>
        </FormRow>
      )}
      {hasBranch && (
        <FieldInput
          title={t('ttr.bsb_or_transit_code')}
          star={isEditable ? Colors.brand : undefined}
          placeholder={t('ttr.enter_bsb_or_transit_code')}
          value={values.transitCode}
          missing={isEditable && !values.transitCode && t('ttr.bsb_transit_code_required')}
          maxLength={10}
          editable={isEditable}
          error={error}
          read={bareNumber}
          onChange={(transitCode) => change({ transitCode })}
        />
      )}
    </Section>
  );
};

/** Whose account abroad receives the money. */
export const InfoBenifit = ({
  title = t('ttr.beneficiary_account'),
  values,
  change,
  error,
  isEditable = true,
  onSelectAccBenifit,
}: Shared & Change & { onSelectAccBenifit?: () => void }) => (
  <Section title={title} error={error}>
    <FieldInput
      title={t('ttr.account_number_iban')}
      placeholder={t('ttr.enter_account_number_iban')}
      value={values.beneficiaryAccountNumber}
      missing={isEditable && !values.beneficiaryAccountNumber}
      maxLength={34}
      autoCapitalize="characters"
      editable={isEditable}
      read={bareNumber}
      onChange={(beneficiaryAccountNumber) => change({ beneficiaryAccountNumber })}
      right={
        isEditable && (
          <Touchable onPress={onSelectAccBenifit} hitSlop={12} accessibilityLabel={t('ttr.saved_account')}>
            <Icon name="icon-detail" size={22} color={Colors.brand} />
          </Touchable>
        )
      }
    />
    <FieldInput
      title={t('ttr.account_name')}
      placeholder={t('ttr.enter_account_name')}
      value={values.beneficiaryName}
      missing={isEditable && !values.beneficiaryName.trim()}
      error={isEditable && faultIn(values.beneficiaryName)}
      maxLength={35}
      autoCapitalize="characters"
      editable={isEditable}
      onChange={(beneficiaryName) => change({ beneficiaryName })}
    />
    <Lines
      title={t('ttr.address')}
      placeholder={t('ttr.enter_address')}
      value={values.beneficiaryAddress}
      maxLength={105}
      isEditable={isEditable}
      onChange={(beneficiaryAddress) => change({ beneficiaryAddress })}
    />
  </Section>
);

/** What the bank abroad and the beneficiary read. */
export const TransferContentInput = ({ values, change, error, isEditable }: Shared & Change) => (
  <Section error={error}>
    <Lines
      title={t('ttr.transfer_content')}
      placeholder={t('ttr.transfer_content_max_140')}
      value={values.remark}
      maxLength={140}
      isEditable={isEditable}
      onChange={(remark) => change({ remark })}
    />
  </Section>
);

const styles = StyleSheet.create({
  fact: { lineHeight: 22 },
});
