/*
 * Gathers the linked account and the style of the new number, then sends the customer down one of
 * three paths. A phone number is checked by its own hook, a nickname is priced and prepared here,
 * and a feng-shui number moves on to the birth form. The style in state decides which fields,
 * terms and leaving message are shown, as well as what the button does. The nickname and feng-shui
 * paths first pass a shared warning about the number of virtual accounts, which can stop them
 * once.
 */
import { useRef, useState } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import { SelectAccountNew } from '#/components/accounts/SelectAccountNew';
import { Icon } from '#/components/basics/Icon';
import { LoadingMark } from '#/components/basics/Loading';
import { Text } from '#/components/basics/Text';
import { TickMark } from '#/components/basics/TickMark';
import { Touchable } from '#/components/basics/Touchable';
import { amountText } from '#/components/fields/AmountLabel';
import { FormRow } from '#/components/fields/FormRow';
import { TermsConditionRow } from '#/components/fields/TermsRow';
import { TextInput } from '#/components/fields/TextInput';
import { LookupNote } from '#/components/messages/Loaded';
import { FormPage } from '#/components/pages/FormPage';
import { PickField } from '#/components/pickers/PickField';
import type { BottomSheetHandle } from '#/components/sheets/BottomSheet';
import { useAsk } from '#/core/ask';
import { push } from '#/core/navigation';
import type { ScreenProps } from '#/core/routes';
import { t } from '#/core/translator';
import { Utils } from '#/core/utils';
import type { PaymentAccount } from '#/features/accounts/state/records';
import { sourceFor } from '#/flows/balance';
import { useEntered } from '#/flows/keptForms';
import { useProofPrompts } from '#/flows/verification/useProofPrompts';
import { Colors } from '#/themes/colors';
import { scaled } from '#/themes/scale';
import { AccountStyleIntroSheet } from '../components/AccountStyleIntroSheet';
import { PhoneNumberRow } from '../components/PhoneNumberRow';
import { ReadingKind } from '../components/ReadingKind';
import { LONGEST_NICKNAME } from '../nickname';
import { prepareOrder } from '../order';
import type { AccountNumbersRoutes } from '../routes';
import { fengshuiOperations } from '../state/fengshui';
import { type AccountStyle, FENGSHUI, NICKNAME, PHONE, STYLE_NAMES } from '../styles';
import { useNickname } from '../useNickname';
import { useOfferedAccounts } from '../useOfferedAccounts';
import { usePhoneNumber } from '../usePhoneNumber';

/** With so many virtual accounts there is room for one more. */
const LAST_BUT_ONE = 4;

/**
 * The styles that can be picked in each case. FENGSHUI is put before them just when the screen was
 * opened for it through dataChoice.
 */
const PLAIN: readonly AccountStyle[] = [PHONE, NICKNAME];

/** Which account gets a number of the customer's own, and what that number shall be. */
export default function FengShuiInput({ route }: ScreenProps<AccountNumbersRoutes['FengShuiInput']>) {
  const { dataChoice, defaultAccount } = route.params;
  const { offered, account, pick, load } = useOfferedAccounts(defaultAccount);
  // The route gives the starting style, and the picker may change it afterwards. The list of
  // styles on offer keeps following dataChoice, not this state.
  const [style, setStyle] = useEntered<AccountStyle>('style', dataChoice);
  const [isHoros, setIsHoros] = useEntered('kind', true);
  const [agreed, setAgreed] = useState(false);
  // Belongs to the screen and not to an account: once the customer has chosen to continue, picking
  // another account does not bring the warning back.
  const [warned, setWarned] = useState(false);
  const intro = useRef<BottomSheetHandle>(null);
  const nickname = useNickname();
  const { canConfirm, prompts } = useProofPrompts();
  // Its terms are opened from the nickname's row as well, so this hook is needed even when the
  // phone style is not chosen.
  const phone = usePhoneNumber();
  const [ask, asking] = useAsk();

  // Returns true when the alert has been shown, and the caller must then stop. The count has to
  // match exactly: four virtual accounts warn, three or five do not, and neither does an account
  // without a list.
  const warnsOfLast = ({ virtualAccounts }: PaymentAccount) => {
    if (warned || virtualAccounts?.length !== LAST_BUT_ONE) return false;
    Utils.showActionAlert({
      message: t('fengshui.last_one'),
      actionTex1: t('manager_va.title'),
      action1: () => account && push('ManagerVaAccountScreen', { account }),
      actionTex2: t('action.action_continue'),
      // This notes the consent and does nothing more. The customer presses the page's button
      // again, and that second press gets past the check.
      action2: () => setWarned(true),
    });
    return true;
  };

  // Runs in a fixed order: a free name, the warning, the paying account, the balance, the proof.
  // Each step may end it early, and the confirmation opens after the last.
  const orderNickname = async (chosen: PaymentAccount) => {
    const { free } = nickname;
    // The name is tested first, so the alert about the last account does not come up when there is
    // nothing to order.
    if (!free || warnsOfLast(chosen)) return;
    // Turned into a number for the comparison below; the order itself keeps the price as the
    // lookup gave it.
    const price = Number(free.price);
    // The account that comes back, not the one passed in, is checked for its balance and written
    // into the order.
    const selectedAcc = await sourceFor(price, chosen, ask, fengshuiOperations.getAcountList());
    // Stops just when the price is higher: a price equal to the available balance passes.
    if (price > Number(selectedAcc.availableBalance)) return Utils.showAlertClose(t('fengshui.limit_amount'));
    // One object serves for both the preparation and the confirmation, so the name and price shown
    // next are those the proof belongs to.
    const order = { selectedAcc, tVeskValue: free.name, price: free.price };
    const answer = await ask(prepareOrder(order), { repeatable: true });
    if (answer.ok && canConfirm(answer.data)) push('TVeskConfirm', { ...order, proof: answer.data });
  };
  // The style picks the path. The two named cases return early, and what remains is the phone
  // number.
  const goOn = () => {
    if (!account) return;
    if (style === NICKNAME) return orderNickname(account);
    // The || reads as a stop sign: a shown warning returns true and the push is skipped, while
    // false lets it happen.
    if (style === FENGSHUI) return warnsOfLast(account) || push('FengShuiRegister', { isHoros, selectedAcc: account });
    return phone.check(account);
  };

  // A table looked up by style. The phone and nickname styles need the ticked terms plus something
  // to order; FENGSHUI is ready at once because its terms are asked for on the birth form.
  const isReady = {
    [PHONE]: agreed && !!phone.offer?.phone,
    [NICKNAME]: agreed && !!nickname.free,
    [FENGSHUI]: true,
  }[style];
  // The nickname has its own wording for the alert about leaving; the other two styles share one.
  const leaving = t(style === NICKNAME ? 'fengshui.action_home_t_vesk' : 'fengshui.action_home');
  return (
    <FormPage
      title={t('fengshui.title_info')}
      subTitle=""
      topbar={{ homeAlert: true, homeAlerMess: leaving }}
      busy={asking || phone.busy}
      loads={[load]}
      disabled={!isReady || !account}
      onContinue={goOn}
      terms={
        style !== FENGSHUI && (
          <TermsConditionRow
            isMoveScreen
            text={t('fengshui.term_condition')}
            onTermPress={phone.openTerms}
            onChecked={(checked) => {
              // The tick is often the last step: whatever stands in the nickname's field by now is looked up.
              Keyboard.dismiss();
              // The same call as on leaving the field. Unticking skips it, so taking back the
              // consent starts no lookup.
              if (checked) nickname.leave();
              setAgreed(checked);
            }}
          />
        )
      }
      button={t('fengshui.continue_button')}
      over={
        <>
          <AccountStyleIntroSheet ref={intro} value={dataChoice} />
          {prompts}
        </>
      }
    >
      <SelectAccountNew
        isDropdown
        title={t('fengshui.choose_link_account')}
        data={offered}
        account={account}
        onSelectAccount={pick}
      />
      <View>
        <PickField
          title={t('fengshui.type_account')}
          titleModal={t('fengshui.title_type_acc')}
          icon="icon-dropdown"
          chosen={t(STYLE_NAMES[style])}
          data={dataChoice === FENGSHUI ? [FENGSHUI, ...PLAIN] : PLAIN}
          labelOf={(one) => t(STYLE_NAMES[one])}
          isChosen={(one) => one === style}
          onPick={setStyle}
          maxHeight={220}
        />
        <Touchable
          onPress={() => intro.current?.show()}
          accessibilityLabel={t('fengshui.introduce')}
          style={styles.explain}
        >
          <Icon name="icon-interne" size={20} color={Colors.brand} />
        </Touchable>
      </View>
      {style === NICKNAME && (
        <>
          <FormRow
            bottomline
            title={t('fengshui.input_wish_tvesk')}
            right={nickname.load.loading ? <LoadingMark /> : nickname.free && <TickMark checked size={24} />}
            content={nickname.free && `${t('fengshui.signup_fee')}: ${amountText(nickname.free.price)}`}
            error={nickname.refusal}
          >
            <TextInput
              accessibilityLabel={t('fengshui.input_wish_tvesk')}
              placeholder={t('fengshui.input_tvek_placeholder')}
              value={nickname.name}
              onChangeText={nickname.change}
              onBlur={nickname.leave}
              maxLength={LONGEST_NICKNAME}
              autoCapitalize="characters"
              autoCorrect={false}
              returnKeyType="done"
              style={styles.field}
            />
          </FormRow>
          {!!nickname.load.failure && !nickname.refusal && <LookupNote from={nickname.load} />}
          {!nickname.refusal && (
            <View style={styles.hint}>
              <Icon name="icon-interne" size={16} color={Colors.faint} />
              <Text style={styles.hintText}>{t('fengshui.input_tvesk_info')}</Text>
            </View>
          )}
        </>
      )}
      {style === PHONE && <PhoneNumberRow number={phone} />}
      {style === FENGSHUI && <ReadingKind isHoros={isHoros} onChange={setIsHoros} />}
    </FormPage>
  );
}

/**
 * The explain button is laid over the picker's row, in from the right edge to clear the dropdown
 * icon. It is drawn after the picker and so receives the presses on its own square.
 */
const styles = StyleSheet.create({
  explain: {
    position: 'absolute',
    top: 0,
    right: scaled(48),
    width: 44,
    height: 44,
    alignItems: 'center',
    justifyContent: 'center',
  },
  field: { height: 44, fontSize: 20, fontWeight: 'bold', letterSpacing: 1 },
  hint: { flexDirection: 'row', gap: scaled(8), paddingHorizontal: scaled(16), paddingTop: scaled(12) },
  hintText: { flex: 1, fontSize: 12, lineHeight: 18, color: Colors.faint },
});
