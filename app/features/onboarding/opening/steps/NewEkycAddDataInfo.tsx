import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { EventTracker } from '#/analytics/EventTracker';
import { TrackingDispatcher } from '#/analytics/TrackingDispatcher';
import { Icon } from '#/components/basics/Icon';
import { Text } from '#/components/basics/Text';
import { Touchable } from '#/components/basics/Touchable';
import { ConfirmButton } from '#/components/buttons/ConfirmButton';
import { FieldInput } from '#/components/fields/FieldInput';
import { FormRow } from '#/components/fields/FormRow';
import { Radio } from '#/components/fields/Radio';
import { RetryNotice } from '#/components/messages/RetryNotice';
import { PickField } from '#/components/pickers/PickField';
import type { BottomSheetHandle } from '#/components/sheets/BottomSheet';
import { storeService } from '#/core/storage/storeService';
import { Translator, t } from '#/core/translator';
import { Utils } from '#/core/utils';
import { bareCode } from '#/core/utils/bare';
import { Colors } from '#/themes/colors';
import { scaled } from '#/themes/scale';
import { BranchPickerModal } from '../components/BranchPickerModal';
import { type NewEkycBranch, type NewEkycOption, NewEkycService } from '../service';
import type { NewEkycStepError, NewEkycStepProps } from '../step';
import { reportAddedData } from './reportAddedData';

const LISTS = ['INCOME_SOURCE', 'INCOME_RANGE', 'OCCUPATION', 'POSITION'] as const;
type Lists = Record<(typeof LISTS)[number], NewEkycOption[]> & { branches: NewEkycBranch[] };

const PICKED = [
  ['INCOME_RANGE', 'newEkyc.addData.incomeValue', 'newEkyc.addData.incomeValuePlaceholder'],
  ['OCCUPATION', 'newEkyc.addData.occupation', 'newEkyc.addData.occupationPlaceholder'],
  ['POSITION', 'newEkyc.addData.occupationPosition', 'newEkyc.addData.occupationPositionPlaceholder'],
] as const;

const required = (label: string) => `${label} *`;
const nameOf = (option?: NewEkycOption) => option?.optionName?.[Translator.locale === 'vi' ? 'vi_VN' : 'en_US'] ?? '';

/** What the bank has to know of a newcomer beside the identity card, and which office will look after them. */
export function NewEkycAddDataInfo(props: NewEkycStepProps) {
  const { cacheData, setLoading, onCompleted, onFailed, preScreen: previous_screen_name } = props;
  const { id, token } = cacheData;
  const [lists, setLists] = useState<Lists>();
  /** Why there is nothing to choose from. */
  const [problem, setProblem] = useState('');
  const [chosen, setChosen] = useState<Partial<Record<(typeof LISTS)[number], NewEkycOption>>>({});
  const [email, setEmail] = useState('');
  const [referralCode, setReferralCode] = useState('');
  const [programCode, setProgramCode] = useState('');
  const [branch, setBranch] = useState<NewEkycBranch>();
  const offices = useRef<BottomSheetHandle>(null);
  /** What the bank has taken already. */
  const sent = useRef('');

  const load = async () => {
    setProblem('');
    setLoading(true);
    try {
      const [answer, ...options] = await Promise.all([
        NewEkycService.getListBranch(token, id),
        ...LISTS.map((name) => NewEkycService.getCategory(name)),
      ]);
      const named = Object.fromEntries(LISTS.map((name, place) => [name, options[place]?.data?.value ?? []]));
      const all = { ...(named as Omit<Lists, 'branches'>), branches: answer?.data?.branches ?? [] };
      // Each of them is needed to go on, and nothing leads back from here.
      if (Object.values(all).every(({ length }) => length)) setLists(all);
      else setProblem(t('newEkyc.addData.notLoaded'));
    } catch (error) {
      setProblem((error as NewEkycStepError).message || t('newEkyc.addData.notLoaded'));
    } finally {
      setLoading(false);
    }
  };
  const open = useEffectEvent(() => {
    TrackingDispatcher.startTimeByEventName('onboarding_add_info_screenview');
    EventTracker.log('onboarding_add_info_screenview', {
      data: { screen_name: 'NewEkycAddDataInfo', previous_screen_name },
    });
    void storeService.getVoucherRef().then((code) => code && setReferralCode(code));
    void load();
  });
  useEffect(() => open(), []);

  const chooseBranch = async () => {
    if (!referralCode) return offices.current?.show();
    setLoading(true);
    // Whoever brought the newcomer may be unknown: the office can be chosen all the same.
    const found = await NewEkycService.getBranchByReferalCode(referralCode, token, id).catch(() => null);
    setLoading(false);
    if (found?.data) setBranch(found.data);
    else offices.current?.show();
  };

  const wrongEmail = !!email && !Utils.validateEmail2(email.trim());
  const isReady = LISTS.every((name) => chosen[name]) && !!email && !wrongEmail && !!branch;

  const facts = {
    previous_screen_name,
    source: nameOf(chosen.INCOME_SOURCE),
    range: nameOf(chosen.INCOME_RANGE),
    occupation: nameOf(chosen.OCCUPATION),
    position: nameOf(chosen.POSITION),
    email,
    referralCode,
    programCode,
    branch: branch?.hubName,
  };

  const submit = async () => {
    const body = {
      incomeCode: chosen.INCOME_SOURCE?.optionValue,
      incomeValue: chosen.INCOME_RANGE?.optionValue,
      email: email.trim(),
      referralCode: referralCode || undefined,
      programCode: programCode || undefined,
      occupationCode: chosen.OCCUPATION?.optionValue,
      occupationPosition: chosen.POSITION?.optionValue,
      branchNo: branch?.branchNo,
      hubCode: branch?.hubCode,
    };
    const written = JSON.stringify(body);
    setLoading(true);
    try {
      if (sent.current !== written) await NewEkycService.addData(id, body, token);
      sent.current = written;
      const userData = (await NewEkycService.completeRegister(id, token))?.data;
      reportAddedData(facts);
      onCompleted({ email, userData });
    } catch (error) {
      reportAddedData(facts, error ?? {});
      onFailed(error as NewEkycStepError);
    } finally {
      setLoading(false);
    }
  };

  if (problem) return <RetryNotice text={problem} onRetry={load} />;
  if (!lists) return null;
  const choose = (name: (typeof LISTS)[number], option: NewEkycOption) => setChosen({ ...chosen, [name]: option });
  return (
    <View style={styles.page}>
      <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.rows}>
        <FormRow title={required(t('newEkyc.addData.incomeCode'))} bottomline>
          <View accessibilityRole="radiogroup" style={styles.radios}>
            {lists.INCOME_SOURCE.map((option) => (
              <Radio
                key={option.optionValue}
                text={nameOf(option)}
                checked={chosen.INCOME_SOURCE?.optionValue === option.optionValue}
                onPress={() => choose('INCOME_SOURCE', option)}
              />
            ))}
          </View>
        </FormRow>
        {PICKED.map(([name, label, prompt]) => (
          <PickField
            key={name}
            title={required(t(label))}
            titleModal={t(label)}
            chosen={nameOf(chosen[name])}
            prompt={t(prompt)}
            data={lists[name]}
            maxHeight={340}
            labelOf={nameOf}
            isChosen={({ optionValue }) => optionValue === chosen[name]?.optionValue}
            onPick={(option) => choose(name, option)}
          />
        ))}
        <FieldInput
          title={required(t('newEkyc.addData.email'))}
          placeholder={t('newEkyc.addData.emailPlaceholder')}
          value={email}
          onChange={setEmail}
          maxLength={100}
          autoCapitalize="none"
          autoComplete="email"
          keyboardType="email-address"
        >
          {wrongEmail && (
            <Text accessibilityLiveRegion="polite" style={styles.wrong}>
              {t('newEkyc.addDataError.email')}
            </Text>
          )}
        </FieldInput>
        <FieldInput
          title={t('newEkyc.addData.referralCode')}
          placeholder={t('newEkyc.addData.referralCodePlaceholder')}
          value={referralCode}
          onChange={setReferralCode}
          read={bareCode}
          maxLength={50}
          autoCapitalize="none"
          right={
            !!referralCode && (
              <Touchable
                hitSlop={12}
                accessibilityLabel={t('newEkyc.addData.clear')}
                onPress={() => {
                  setReferralCode('');
                  setBranch(undefined);
                }}
              >
                <Icon name="icon-close" size={18} color={Colors.gray300} />
              </Touchable>
            )
          }
        />
        <FormRow
          title={required(t('newEkyc.addData.branchName'))}
          bottomline
          onPress={chooseBranch}
          right={<Icon name="icon-detail" size={22} color={Colors.brand} />}
        >
          <Text style={branch ? styles.chosen : styles.prompt}>
            {branch?.hubName ?? t('newEkyc.addData.choose_branch')}
          </Text>
        </FormRow>
        <FieldInput
          title={t('newEkyc.addData.programCode')}
          placeholder={t('newEkyc.addData.programCodePlaceholder')}
          value={programCode}
          onChange={setProgramCode}
          read={bareCode}
          maxLength={20}
          autoCapitalize="none"
        />
      </ScrollView>
      <ConfirmButton text={t('newEkyc.verifyInfo.submit')} disabled={!isReady} onPress={submit} />
      <BranchPickerModal ref={offices} data={lists.branches} onPick={setBranch} />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  rows: { paddingBottom: scaled(16) },
  radios: { flexDirection: 'row', flexWrap: 'wrap', columnGap: scaled(16), rowGap: scaled(12), paddingVertical: 6 },
  wrong: { color: Colors.errorInput, fontSize: 14 },
  chosen: { fontWeight: 'bold' },
  prompt: { color: Colors.faint },
});
