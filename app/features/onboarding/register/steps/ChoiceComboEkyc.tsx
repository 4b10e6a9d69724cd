/*
 * Shows the package that the bank has suggested together with the chosen branch, and sends the
 * newcomer on by one of three ways. The package comes from the store, where the details step has
 * left the bank's answer, while the branch and the tick for a chosen number come from `gathered`.
 * On mounting, both package and branch are copied into the store. The branch row leads to the
 * branch step, which returns here; the button leads to the login step or, with the tick set, to a
 * separate screen about chosen numbers.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useEffectEvent, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { AppsflyerTracker } from '#/analytics/AppsflyerTracker';
import { Bullets } from '#/components/basics/Bullets';
import { Icon } from '#/components/basics/Icon';
import { Text } from '#/components/basics/Text';
import { TextLink } from '#/components/basics/TextLink';
import { CheckBox } from '#/components/fields/CheckBox';
import { FormRow } from '#/components/fields/FormRow';
import { push } from '#/core/navigation';
import { dispatch, useSelector } from '#/core/store';
import { t } from '#/core/translator';
import { accountBTOperations } from '#/features/accounts/state/accountBT';
import { openLink } from '#/platform/links';
import { Colors } from '#/themes/colors';
import { scaled } from '#/themes/scale';
import { Corners } from '#/themes/sizes';
import { RegisterPage } from '../components/RegisterPage';
import { ekycOperations } from '../state/ekyc';
import type { RegisterStepProps } from '../step';

/** The package that the bank suggests, the branch that keeps the account, and whether its number is to be chosen. */
export function ChoiceComboEkyc({ gathered, keep, onDone, page }: RegisterStepProps) {
  const { numberPhone, isEnableAccBT = false } = gathered;
  const branch = gathered.choiceBranchForm?.branch;
  const { resultAdditionInfo, resultVerifyCustomer } = useSelector(({ ekyc }) => ekyc);
  // With no answer or an empty list this is undefined: the name stays blank and the button is
  // disabled.
  const combo = resultAdditionInfo?.lstItemSuggest?.[0];
  // Takes 1 and "1" alike. A missing value becomes NaN, which equals nothing, so the tick box
  // stays hidden.
  const mayChoose = Number(resultVerifyCustomer?.data?.enableEKYC) === 1;
  // Writes null where nothing is chosen, so that a choice from before does not linger in the
  // store. It runs on mounting alone, and so relies on this step being mounted anew after another
  // branch was picked.
  const open = useEffectEvent(() => {
    dispatch(ekycOperations.choiceCombo(combo ?? null));
    dispatch(ekycOperations.choiceBranch(branch ?? null));
  });
  useEffect(() => open(), []);
  // A ref, because it must outlast the visit to the pushed screen and nothing drawn depends on it.
  const isChoosingNumber = useRef(false);
  // Logs the screen view when the newcomer returns from the pushed screen. The first focus finds
  // the flag false and logs nothing; clearing the flag makes one return count once.
  const comeBack = useEffectEvent(() => {
    if (!isChoosingNumber.current) return;
    isChoosingNumber.current = false;
    const screen_name = 'account_branch_selection';
    AppsflyerTracker.logScreenViewEvent('ONBOARDING_SCREENVIEW_ACCOUNT_BRANCH_SELECTION', { screen_name });
  });
  // The callback must stay the same between renders, since `useFocusEffect` runs its effect again
  // whenever it is given a new one.
  useFocusEffect(useCallback(() => comeBack(), []));

  const submit = () => {
    AppsflyerTracker.logBizEvent('ONBOARDING_COMPLETE_PACKAGE_BRANCH_ACCOUNT', {
      register_time: Date.now(),
      customer_info: {
        account_type: combo?.name ?? '',
        branch_location: branch?.name ?? '',
        iselect_nice_no_account: isEnableAccBT,
        mobile_no: numberPhone,
      },
    });
    // The step is named because 'branch' is what follows 'package' in `STEP_NAMES`; the branch is
    // already dealt with here.
    if (!isEnableAccBT) return onDone({}, 'login');
    dispatch(accountBTOperations.setOpenCard('N'));
    // Set before the push, so that the flag stands by the time this screen gets the focus back.
    isChoosingNumber.current = true;
    push('AboutAccountBT');
  };
  // The tap is logged even for a package without a link, which then opens nothing.
  const details = () => {
    AppsflyerTracker.logGestureEvent('ONBOARDING_ACCOUNT_BRANCH_SELECTION_TAP_BUTTON_VIEW_DETAIL');
    if (combo?.linkDesc) void openLink(combo.linkDesc);
  };
  // For example 'Free card* SMS*' splits into 'Free card', ' SMS' and ''. The filter drops the
  // empty last piece, and the blank before 'SMS' is trimmed off when the list is drawn.
  const points = (combo?.descCombo ?? '').split('*').filter(Boolean);
  return (
    <RegisterPage page={page} busy={false} disabled={!combo} button={t('ekyc.continue')} onContinue={submit}>
      <View style={styles.card}>
        <Text accessibilityRole="header" style={styles.title}>
          {t('ekyc.select_acc.detail_acc', { name: combo?.name ?? '' })}
        </Text>
        <Bullets items={points.map((point) => point.trim())} />
        <TextLink text={t('ekyc.select_acc.view_detail')} onPress={details} style={styles.link} />
      </View>
      <FormRow
        title={t('ekyc.select_acc.exchange_local')}
        bottomline
        missing={!branch}
        onPress={() => onDone()}
        right={<Icon name="icon-detail" size={22} color={Colors.brand} />}
      >
        <Text style={branch ? styles.chosen : styles.prompt}>
          {branch?.name ?? t('ekyc.select_acc.choice_exchange_local')}
        </Text>
      </FormRow>
      {mayChoose && (
        <View style={styles.tick}>
          <CheckBox
            isCheckNew
            text={t('chosen_number.number')}
            checked={isEnableAccBT}
            onPress={() => keep({ isEnableAccBT: !isEnableAccBT })}
          />
        </View>
      )}
    </RegisterPage>
  );
}

const styles = StyleSheet.create({
  card: {
    gap: scaled(10),
    margin: scaled(16),
    padding: scaled(16),
    borderRadius: Corners.card,
    backgroundColor: Colors.ground,
  },
  title: { fontSize: 16, fontWeight: 'bold', lineHeight: 23 },
  link: { alignSelf: 'flex-start', paddingHorizontal: 0 },
  chosen: { fontWeight: 'bold' },
  prompt: { color: Colors.faint },
  tick: { padding: scaled(16) },
});
