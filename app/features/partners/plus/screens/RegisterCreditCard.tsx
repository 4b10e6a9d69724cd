import { useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { Icon } from '#/components/basics/Icon';
import { Text } from '#/components/basics/Text';
import { Touchable } from '#/components/basics/Touchable';
import { digitsOf } from '#/components/fields/amount';
import { FieldInputCardPayment } from '#/components/fields/FieldInputCardPayment';
import { FormRow, rowField } from '#/components/fields/FormRow';
import { TextInput } from '#/components/fields/TextInput';
import { FormPage } from '#/components/pages/FormPage';
import { ComboBox } from '#/components/pickers/ComboBox';
import type { BottomSheetHandle } from '#/components/sheets/BottomSheet';
import { push } from '#/core/navigation';
import { dispatch, useSelector } from '#/core/store';
import { t } from '#/core/translator';
import { userOperations } from '#/core/user/state';
import { Utils } from '#/core/utils';
import { useEnteredForm } from '#/flows/keptForms';
import { useEnding } from '#/flows/verification/useEnding';
import { Colors } from '#/themes/colors';
import { scaled } from '#/themes/scale';
import { Corners } from '#/themes/sizes';
import { applyCardOperations, type CallBackWish } from '../requests';

const HOURS = Array.from({ length: 24 }, (_, value) => ({ value, display: `${String(value).padStart(2, '0')}:00` }));

type HourProps = { label: string; hour: number; onPick: (hour: number) => void };

function Hour({ label, hour, onPick }: HourProps) {
  const sheet = useRef<BottomSheetHandle>(null);
  const chosen = HOURS[hour]!;
  return (
    <View style={styles.hour}>
      <Touchable
        wait={0}
        onPress={() => sheet.current?.show()}
        accessibilityLabel={`${label} ${chosen.display}`}
        style={styles.hourField}
      >
        <Text style={styles.quiet}>{label}</Text>
        <Text style={styles.value}>{chosen.display}</Text>
        <Icon name="account_down" size={12} color={Colors.brand} />
      </Touchable>
      <ComboBox
        ref={sheet}
        isCheckBox
        title={t('qzbplus.time')}
        data={HOURS}
        selectedItem={chosen}
        onSelect={({ value }) => onPick(value)}
      />
    </View>
  );
}

/** The address is the one that the bank knows until another is typed. */
type CallBackForm = Omit<CallBackWish, 'address'> & Partial<CallBackWish>;

/** Has the bank call about a credit card. */
export default function RegisterCreditCard() {
  const { cifAcctName, fullName, mobile, address } = useSelector(({ user }) => user);
  const { state, change } = useEnteredForm<CallBackForm>(() => ({ income: '0', fromTime: 8, toTime: 17 }));
  const { income, fromTime, toTime } = state;
  const { complete, busy } = useEnding();
  const home = state.address ?? address ?? '';
  useEffect(() => void dispatch(userOperations.getInfoUser(undefined, { hideError: true })), []);

  const send = () => {
    const refused = t('qzbplus.apply_card_refused');
    if (fromTime > toTime) return Utils.toast(t('qzbplus.timeCallInvalid'));
    return complete(
      { request: () => applyCardOperations.register({ fromTime, toTime, address: home, income }) },
      {
        words: { done: t('qzbplus.applyCardSucc'), refused },
        open: { at: 'nowhere', unknown: t('qzbplus.apply_card_unknown') },
        takesRefusal({ message }) {
          // The form stays below, as it was filled in.
          push('Failed', { title: refused, message, isChange: true, redoTransaction: 'RegisterCreditCard' });
          return true;
        },
      },
    );
  };
  return (
    <FormPage title={t('main.loyaty')} subTitle={t('qzbplus.register_card')} busy={busy} onContinue={send}>
      <FormRow bottomline title={t('qzbplus.nameOfCustomer')} content={cifAcctName || fullName} />
      <FormRow bottomline title={t('qzbplus.address')}>
        <TextInput
          accessibilityLabel={t('qzbplus.address')}
          value={home}
          onChangeText={(typed) => change({ address: typed })}
          returnKeyType="next"
          style={rowField}
        />
      </FormRow>
      <FormRow bottomline title={t('qzbplus.phone')} content={mobile ?? ''} />
      <FormRow bottomline title={t('qzbplus.time')}>
        <View style={styles.hours}>
          <Hour label={t('qzbplus.timeFrom')} hour={fromTime} onPick={(hour) => change({ fromTime: hour })} />
          <Hour label={t('qzbplus.timeTo')} hour={toTime} onPick={(hour) => change({ toTime: hour })} />
        </View>
      </FormRow>
      <FieldInputCardPayment
        quiet
        isNumber
        title={t('qzbplus.income')}
        placeholder={t('product.holder_amount')}
        value={income}
        onChange={(typed) => change({ income: digitsOf(typed) })}
        maxLength={13}
      />
    </FormPage>
  );
}

const styles = StyleSheet.create({
  hours: { flexDirection: 'row', gap: scaled(12), marginTop: scaled(4) },
  hour: { flex: 1 },
  hourField: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: scaled(8),
    minHeight: 44,
    paddingHorizontal: scaled(12),
    borderRadius: Corners.card,
    backgroundColor: Colors.ground,
  },
  quiet: { fontSize: 14, color: Colors.quiet },
  value: { flex: 1, fontSize: 16, fontWeight: '600' },
});
