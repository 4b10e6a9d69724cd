import { Fragment, type ReactNode } from 'react';
import { Text } from '#/components/basics/Text';
import { CurrencyAmountInputText } from '#/components/fields/CurrencyAmountInputText';
import { FormRow, rowField } from '#/components/fields/FormRow';
import { SelectCurrency } from '#/components/pickers/SelectCurrency';
import { push } from '#/core/navigation';
import { t } from '#/core/translator';
import { useHandedOn } from '#/core/useEvent';
import { transferSelectors } from '#/features/transfers/state/selectors';
import { Colors } from '#/themes/colors';
import { ERROR_CODE, type ErrorCode } from '../codes';
import { Section } from '../components/Section';
import type { Beneficiary, SwiftBank } from '../records';
import { EnterSwiftCode, InfoBenifit, RemitterInfo, SelectBankBeneficiary, TransferContentInput } from './sections';
import { entryOf, type FileValues, PARTS } from './values';

/** What is wrong, by part of the form. */
export type FileErrors = Partial<Record<ErrorCode, string>>;

type Props = {
  values: FileValues;
  change?: (part: Partial<FileValues>) => void;
  errors?: FileErrors;
  /** The parts to show; all of them unless told otherwise. */
  parts?: readonly ErrorCode[];
  hasAmount: boolean;
  purposeCode: string;
  onSwiftError?: () => void;
};

const nothing = () => {};

function Amount({
  values,
  change,
  error,
  hasAmount,
}: Pick<Props, 'values' | 'change' | 'hasAmount'> & { error?: string }) {
  const { currency, amount } = values;
  const words = amount && transferSelectors.amountToWordTTR(amount, currency);
  return (
    <Section title={hasAmount ? t('ttr.amountTranfer') : undefined} error={error}>
      <SelectCurrency
        title={t('ttr.currentcyType')}
        titleModal={t('ttr.currentcyList')}
        subTitle={t('ttr.currentcyList')}
        currency={currency}
        isSearch
        disabled={!change}
        missing={!!change && !currency}
        hideIcon={!change}
        selectItem={(choice) => change?.({ currency: choice.currency })}
      />
      {hasAmount && (
        <FormRow title={t('employee.amount')} bottomline missing={!!change && !(Number(amount) > 0)}>
          <CurrencyAmountInputText
            accessibilityLabel={t('employee.amount')}
            placeholder={t('transfer.holder_amount')}
            value={amount}
            currency={currency}
            editable={!!change}
            onChangeText={(text) => change?.({ amount: text.replace(/,/g, '') })}
            style={[rowField, { fontSize: 20, fontWeight: 'bold' }]}
          />
          {!!words && <Text style={{ fontSize: 14, lineHeight: 18, color: Colors.quiet }}>{words}</Text>}
        </FormRow>
      )}
    </Section>
  );
}

/** What a file states about a transfer abroad: to fill in, to correct in part, or without `change` to read. */
export function FileFields({
  values,
  change,
  errors = {},
  parts = PARTS,
  hasAmount,
  purposeCode,
  onSwiftError,
}: Props) {
  const isEditable = !!change;
  const shared = { values, change: change ?? nothing, isEditable };
  const onSwipeSelected = useHandedOn('bank', (bank: SwiftBank) => change?.({ beneficiaryBank: entryOf(bank) }));
  const chooseBank = () => push('SwiftCodeScreen', { purposeCode, onSwipeSelected });
  const onSelectAcc = useHandedOn('beneficiary', ({ accountNumber, name, address }: Beneficiary) =>
    change?.({
      beneficiaryAccountNumber: accountNumber,
      beneficiaryName: name ?? '',
      beneficiaryAddress: address ?? '',
    }),
  );
  const chooseAccount = () => push('AccountTTRScreen', { purposeCode, onSelectAcc });
  const section: Record<ErrorCode, () => ReactNode> = {
    [ERROR_CODE.MONEY_AMOUNT]: () => <Amount {...{ values, change, hasAmount }} error={errors.NLOL05} />,
    [ERROR_CODE.REMITTERS]: () => <RemitterInfo {...shared} error={errors.NLOL01} />,
    [ERROR_CODE.INTERMEDIARY_BANK]: () =>
      (isEditable || !!values.intermediaryBank.code) && (
        <EnterSwiftCode
          isEditable={isEditable}
          value={values.intermediaryBank}
          error={errors.NLOL02}
          onSwiftError={onSwiftError}
          onChangeSwiftCode={(intermediaryBank) => change?.({ intermediaryBank })}
        />
      ),
    [ERROR_CODE.BENEFITS_BANK]: () => (
      <SelectBankBeneficiary
        {...shared}
        error={errors.NLOL03}
        onSwiftError={onSwiftError}
        onSelectSwiftCode={isEditable ? chooseBank : undefined}
      />
    ),
    [ERROR_CODE.BENEFITS_ACCOUNT]: () => (
      <InfoBenifit {...shared} error={errors.NLOL04} onSelectAccBenifit={chooseAccount} />
    ),
    [ERROR_CODE.TRANSFER_CONTENT]: () => <TransferContentInput {...shared} error={errors.NLOL06} />,
  };
  return parts.map((part) => <Fragment key={part}>{section[part]()}</Fragment>);
}
