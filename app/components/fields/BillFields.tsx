import { useEffect, useEffectEvent, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Icon } from '#/components/basics/Icon';
import { Spinner } from '#/components/basics/Spinner';
import { Text } from '#/components/basics/Text';
import { Touchable } from '#/components/basics/Touchable';
import { useCopy } from '#/components/hooks/useCopy';
import { LookupNote } from '#/components/messages/Loaded';
import type { ApiAction } from '#/core/api/types';
import { resourceHttp } from '#/core/house';
import { useLookup } from '#/core/load';
import { t } from '#/core/translator';
import { bareCode, bareNumber } from '#/core/utils/bare';
import { Colors } from '#/themes/colors';
import { Corners } from '#/themes/sizes';
import { type AmountValue, digitsOf, enteredAmount, typedAmount } from './amount';
import { FieldInput } from './FieldInput';
import { OTHER_VALUE } from './FormRow';

const Holder = ({ name }: { name?: string | null }) => !!name && <Text style={{ fontWeight: 'bold' }}>{name}</Text>;

type CustomerCodeProps = {
  label?: string;
  /** The code now; its owner keeps it. */
  customerCodeFill?: string;
  /** Whose code it is. */
  customerName?: string;
  /** Told at every change. */
  onChangeCustomerCode: (code: string) => void;
  /** The name no longer belongs to what is typed. */
  onChangeCustomerName?: (name: null) => void;
  /** The code is complete: the customer has left the field. */
  onEntered?: () => void;
  disable?: boolean;
  /** The form can't go on without it. */
  missing?: boolean;
};

/** What the supplier knows the customer by. */
export function EnterCustomersCode({
  label = t('product.customer_code'),
  customerCodeFill = '',
  onEntered,
  ...props
}: CustomerCodeProps) {
  const [isTyping, setTyping] = useState(false);
  const enter = () => {
    setTyping(false);
    onEntered?.();
  };
  return (
    <FieldInput
      title={label}
      placeholder={t('product.input_customer_code', { code: label.toLowerCase() })}
      value={customerCodeFill}
      onChange={(code) => {
        setTyping(!!code);
        props.onChangeCustomerName?.(null);
        props.onChangeCustomerCode(code);
      }}
      onBlur={enter}
      onSummit={enter}
      editable={!props.disable}
      missing={props.missing}
      read={bareCode}
      autoCapitalize="characters"
      returnKeyType="search"
    >
      <Holder name={props.customerName} />
      {isTyping && !!onEntered && <Text style={{ fontSize: 14, color: Colors.quiet }}>{t('product.find_bill')}</Text>}
    </FieldInput>
  );
}

/** The customer's code for a top-up. */
export const EnterCustomersCodeRecharge = (props: Pick<CustomerCodeProps, 'onChangeCustomerCode'>) => (
  <FieldInput title="Mã khách hàng" placeholder={OTHER_VALUE} onChange={props.onChangeCustomerCode} />
);

type CardNumberProps = {
  /** Told the number at every change, and again with its holder once the bank has named one. */
  onChangeCardNumber: (cardNumber: string, holder?: string) => void;
  placeholder?: string;
  defaultNumberCard?: string;
  /** The form can't go on without it. */
  missing?: boolean;
};

const holderOf = (toCardNumber: string): ApiAction<{ name?: string }> => ({
  type: 'product/GET_BENEFIT_NAME_API_CARD',
  meta: { ...resourceHttp.getBenefitNameApiCard, body: { toCardNumber } },
});

/** Most cards have 16 digits; a shorter number is complete once the field is left. */
const WHOLE_CARD = 16;

/** A card to top up, and whose it is. */
export function EnterCardNumber({ placeholder = OTHER_VALUE, defaultNumberCard = '', ...props }: CardNumberProps) {
  const [number, setNumber] = useCopy(defaultNumberCard);
  const [entered, setEntered] = useCopy(defaultNumberCard);
  const isWhole = !!number && (number === entered || number.length >= WHOLE_CARD);
  const holder = useLookup(isWhole ? number : undefined, holderOf, { pause: 500 });
  const name = holder.data?.name;

  const report = useEffectEvent(() => props.onChangeCardNumber(number, name));
  useEffect(() => report(), [number, name]);
  return (
    <>
      <FieldInput
        title={t('product.card_number')}
        placeholder={placeholder}
        value={number}
        onChange={setNumber}
        read={bareNumber}
        onBlur={() => setEntered(number)}
        keyboardType="number-pad"
        missing={props.missing}
      >
        <Holder name={name} />
      </FieldInput>
      <LookupNote from={holder} />
    </>
  );
}

type RechargeProps = { amount?: AmountValue; onAmountChange: (digits: string) => void };

/** Another amount than those offered. */
export function AmountInputTextRecharge({ amount, onAmountChange }: RechargeProps) {
  const [digits, setDigits] = useState(() => digitsOf(amount));
  const report = useEffectEvent(() => onAmountChange(digits));
  useEffect(report, [digits]);
  return (
    <FieldInput
      accessibilityLabel={t('transfer.amount')}
      placeholder={OTHER_VALUE}
      value={typedAmount(digits)}
      read={enteredAmount}
      onChange={(typed) => setDigits(digitsOf(typed))}
      keyboardType="number-pad"
    />
  );
}

export const DiscountCode = () => <FieldInput title="Mã giảm giá" placeholder="Typing" />;

type QueryProps = {
  title?: string;
  /** What the field starts with. */
  text?: string;
  placeholder?: string;
  onChange?: (text: string) => void;
  onQuery?: (text: string) => void;
  /** The search runs. */
  loading?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
};

/** A reference number and the button that looks it up. */
export function QueryInput({ title = '', text = '', loading, containerStyle, ...props }: QueryProps) {
  const [typed, setTyped] = useState(text);
  const query = () => props.onQuery?.(typed);
  return (
    <View style={containerStyle}>
      <FieldInput
        title={title}
        placeholder={props.placeholder}
        value={typed}
        maxLength={9}
        returnKeyType="search"
        onChange={(next) => {
          props.onChange?.(next);
          setTyped(next);
        }}
        onSummit={query}
        right={
          <Touchable onPress={query} hitSlop={4} accessibilityLabel={t('spoken.icon-search')} style={styles.query}>
            {loading ? <Spinner /> : <Icon name="icon-search" size={16} color={Colors.brand} />}
          </Touchable>
        }
      />
    </View>
  );
}

const styles = StyleSheet.create({
  query: {
    width: 44,
    height: 44,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: Corners.round,
    backgroundColor: Colors.brandTint,
  },
});
