import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet } from 'react-native';
import { EventTracker } from '#/analytics/EventTracker';
import { Text } from '#/components/basics/Text';
import { FormRow, rowField } from '#/components/fields/FormRow';
import { TextInput } from '#/components/fields/TextInput';
import { FormPage } from '#/components/pages/FormPage';
import { DatePicker } from '#/components/pickers/DatePicker';
import { PickField } from '#/components/pickers/PickField';
import { RadioRows } from '#/components/RadioRows';
import { useAsk } from '#/core/ask';
import { push } from '#/core/navigation';
import type { ScreenProps } from '#/core/routes';
import { t } from '#/core/translator';
import { Utils } from '#/core/utils';
import { dataTime } from '#/features/account-numbers/birth';
import { lunarText } from '#/features/account-numbers/birthDate';
import { Colors } from '#/themes/colors';
import { scaled } from '#/themes/scale';
import { programmeOf } from '../programme';
import type { Profile } from '../records';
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
  const [profile, setProfile] = useState<Profile>();
  const [commonName, setCommonName] = useState('');
  const [date, setDate] = useState<Date>();
  const [gender, setGender] = useState('');
  const [period, setPeriod] = useState<(typeof dataTime)[number]>(dataTime[0]);
  const [ask, busy] = useAsk();
  const name = (profile?.name ?? '').toUpperCase();
  const lunarDate = date && lunarText(date);

  const load = async () => {
    const answer = await ask(quillaOperations.quillaInit(), { repeatable: true });
    if (!answer.ok) return;
    const { dob, gender: known = '' } = answer.data ?? {};
    const day = Utils.toDateObject(dob);
    setProfile(answer.data ?? {});
    setGender(known);
    setDate(dob && !Number.isNaN(day.getTime()) ? day : undefined);
  };
  const open = useEffectEvent(load);
  useEffect(() => {
    EventTracker.log('quilla_input_apprb_enter_screenview', {
      data: programme.isNewcomer ? { screen_id: `id_${route.name}` } : {},
    });
    void open();
  }, []);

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
      waiting={busy}
      disabled={!name || !date || !gender}
      onRetry={profile || busy ? undefined : load}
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
      <FormRow bottomline title={t('quilla.dateOfBirth')}>
        <DatePicker
          date={date}
          minDate={FIRST_DAY}
          maxDate={new Date()}
          datePlaceHolder={t('quilla.dateOfBirth')}
          dateIcon="noti-calendar"
          dateStyle={styles.fact}
          onPressConfirm={setDate}
          style={rowField}
        />
      </FormRow>
      <FormRow bottomline title={t('quilla.lunarDate')}>
        <Text style={styles.derived}>{lunarDate}</Text>
      </FormRow>
      <FormRow bottomline title={t('quilla.gender')}>
        <RadioRows options={SEXES} value={gender} onChange={setGender} style={styles.sexes} />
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
  derived: { color: Colors.gray400 },
  sexes: { flexDirection: 'row', gap: scaled(32) },
});
