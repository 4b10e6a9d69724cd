import { StyleSheet } from 'react-native';
import { EventTracker } from '#/analytics/EventTracker';
import { Text } from '#/components/basics/Text';
import { FormRow, rowField } from '#/components/fields/FormRow';
import { RadioRows } from '#/components/fields/RadioRows';
import { TextInput } from '#/components/fields/TextInput';
import { useVisit } from '#/components/hooks/useVisit';
import { FormPage } from '#/components/pages/FormPage';
import { DatePicker } from '#/components/pickers/DatePicker';
import { PickField } from '#/components/pickers/PickField';
import { useLoad } from '#/core/load';
import { push } from '#/core/navigation';
import type { ScreenProps } from '#/core/routes';
import { t } from '#/core/translator';
import { Utils } from '#/core/utils';
import { bankNow } from '#/core/utils/bankNow';
import { dataTime } from '#/features/account-numbers/birth';
import { convertDateToLunarDateStr } from '#/features/account-numbers/birthDate';
import { useEntered } from '#/flows/keptForms';
import { Colors } from '#/themes/colors';
import { scaled } from '#/themes/scale';
import { programmeOf } from '../programme';
import type { PremiumNumbersRoutes } from '../routes';
import { plainName } from '../rules';
import { quillaOperations } from '../state';

const FIRST_DAY = new Date(1924, 0, 1);
const SEXES = [
  ['MALE', 'quilla.male'],
  ['FEMALE', 'quilla.female'],
] as const;

/** Whose birthday the numbers shall suit. */
export default function BirthDataEntry({ route }: ScreenProps<PremiumNumbersRoutes['QuillaConfirmInfoScreen']>) {
  const programme = programmeOf(route.name);
  const loaded = useLoad(() => quillaOperations.quillaInit());
  const { data: profile } = loaded;
  const [picked, setPicked] = useEntered<{ date?: Date; gender?: string }>('birth', {});
  const [commonName, setCommonName] = useEntered('name', '');
  const [period, setPeriod] = useEntered<(typeof dataTime)[number]>('period', dataTime[0]);
  const name = (profile?.name ?? '').toUpperCase();
  const known = Utils.toDateObject(profile?.dob);
  const date = picked.date ?? (profile?.dob && !Number.isNaN(known.getTime()) ? known : undefined);
  const gender = picked.gender ?? profile?.gender ?? '';
  const lunarDate = date && convertDateToLunarDateStr(date);

  useVisit(route.key, () =>
    EventTracker.log('quilla_input_apprb_enter_screenview', {
      data: programme.isNewcomer ? { screen_id: `id_${route.name}` } : {},
    }),
  );

  const goOn = () =>
    push(programme.readings, {
      interpretationType: route.params?.interpretationType,
      name,
      nickName: plainName(commonName) || name,
      lunarDate: lunarDate ?? '',
      solarDate: Utils.toStringServerDate(date),
      gender,
    });
  return (
    <FormPage
      title={t('quilla.quillaAccount')}
      subTitle=""
      topbar={programme.bar}
      busy={false}
      loads={[loaded]}
      disabled={!name}
      button={t('quilla.continue')}
      onContinue={goOn}
    >
      <FormRow bottomline title={t('quilla.yourName')}>
        <Text style={styles.fact}>{name}</Text>
      </FormRow>
      <FormRow bottomline title={t('quilla.commonName')}>
        <TextInput
          accessibilityLabel={t('quilla.commonName')}
          placeholder={t('quilla.placehoderInputName')}
          value={commonName}
          onChangeText={setCommonName}
          onBlur={() => setCommonName(plainName(commonName))}
          autoCapitalize="characters"
          autoCorrect={false}
          maxLength={50}
          style={rowField}
        />
      </FormRow>
      <FormRow bottomline missing={!date} title={t('quilla.dateOfBirth')}>
        <DatePicker
          date={date}
          minDate={FIRST_DAY}
          maxDate={bankNow()}
          datePlaceHolder={t('quilla.dateOfBirth')}
          dateIcon="noti-calendar"
          dateStyle={styles.fact}
          onPressConfirm={(day) => setPicked({ ...picked, date: day })}
          style={rowField}
        />
      </FormRow>
      <FormRow bottomline title={t('quilla.lunarDate')}>
        <Text style={styles.derived}>{lunarDate}</Text>
      </FormRow>
      <FormRow bottomline missing={!gender} title={t('quilla.gender')}>
        <RadioRows
          options={SEXES}
          value={gender}
          onChange={(sex) => setPicked({ ...picked, gender: sex })}
          style={styles.sexes}
        />
      </FormRow>
      <PickField
        title={t('quilla.timeOfBirth')}
        titleModal={t('quilla.chooseTimeOfBirth')}
        chosen={period.display}
        data={dataTime}
        labelOf={({ display }) => display}
        isChosen={({ value }) => value === period.value}
        onPick={setPeriod}
      />
    </FormPage>
  );
}

const styles = StyleSheet.create({
  fact: { fontSize: 14, fontWeight: 'bold' },
  derived: { color: Colors.quiet },
  sexes: { flexDirection: 'row', gap: scaled(32) },
});
