/*
 * Collects the wishes for a staff member's credit card and passes them to the confirmation screen.
 * What is shared with other card forms sits in useCardForm; the limit, form, colour, repayment and
 * branch are state of this screen, and the delivery place comes from the store. The values sent on
 * are derived at each render from that state and the offer, so a choice that no longer fits is
 * replaced or left out without the state being reset. The button stays shut until the limit, the
 * place and, where one is asked for, the branch are in order.
 */
import { useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { numberOf } from '#/components/amount';
import { FieldInputCardPayment } from '#/components/FieldInputCardPayment';
import { FormRow } from '#/components/FormRow';
import { Icon } from '#/components/Icon';
import { PickField } from '#/components/PickField';
import { Radio } from '#/components/Radio';
import { SelectAccount } from '#/components/SelectAccount';
import { Text } from '#/components/Text';
import { push } from '#/core/navigation';
import type { ScreenProps } from '#/core/routes';
import { useSelector } from '#/core/store';
import { type TextKey, t } from '#/core/translator';
import { money } from '#/features/cards/card';
import { Colors } from '#/themes/colors';
import { scaled } from '#/themes/scale';
import { CardFormPage, Fault } from '../components/CardFormPage';
import { ColourPicker } from '../components/ColourPicker';
import { FORM_NAMES } from '../components/ProductRow';
import { isTavro, pictureOf } from '../product';
import type { CardForm, CreditOffer } from '../records';
import { addressText, isReachable } from '../reissue';
import type { CardOpeningRoutes } from '../routes';
import { coloursOf, leastMillions, limitFault } from '../rules';
import { useCardForm } from '../useCardForm';

/**
 * The order here is the order on the screen. Each pair holds the form and the text that explains
 * it under its radio button.
 */
const FORMS: [CardForm, TextKey][] = [
  ['virtual', 'account.update_reissue_card.virtua_card_des'],
  ['physical', 'account.update_reissue_card.physical_card_des'],
];

/** Everything that a credit card is asked for: its limit, its look, how it is repaid and where it goes. */
export default function CreateCardCredit({ route }: ScreenProps<CardOpeningRoutes['CreateCardCredit']>) {
  const { itemCard, offer } = route.params;
  // The offer may leave these out. Without accounts the account row is not drawn, and without
  // branches none is asked for.
  const { maxLimit = 0, paymentAccount = [], listBranch = [], terms } = offer;
  const fullName = useSelector(({ user }) => user.cifAcctName || user.fullName);
  // Read from the store and not held as state, because the place is picked on another screen that
  // is pushed over this one. A null from the store becomes undefined.
  const place = useSelector(({ opencard }) => opencard.selectedAddress) ?? undefined;
  // Kept as the text in the field, not as a number, so that half-typed input survives. It starts
  // at the highest limit: 50000000 fills the field with "50000000".
  const [limit, setLimit] = useState(String(maxLimit));
  const [form, setForm] = useState<CardForm>('physical');
  const [colour, setColour] = useState<string>();
  // True repays the minimum balance automatically, false the full balance.
  const [minAuto, setMinAuto] = useState(true);
  const [accountNo, setAccountNo] = useState<string>();
  // Holds the whole branch and not just a code; the picker tells branches apart by their name.
  const [branchCode, setBranchCode] = useState<NonNullable<CreditOffer['listBranch']>[number]>();
  const common = useCardForm({ holder: { fullName: fullName ?? '' }, referral: 'validSaleCode' });

  // Text without a number in it counts as 0, so an emptied field goes through the same limit check
  // as a typed amount.
  const amount = numberOf(limit) ?? 0;
  const fault = limitFault(amount, itemCard, maxLimit);
  const isPhysical = form === 'physical';
  // The place stays in the store when the customer switches to a virtual card, so it has to be
  // left out here or it would be sent along.
  const delivery = isPhysical ? place : undefined;
  // Other cards get an empty list, which hides the colour picker and leaves colorCode undefined.
  const colours = isTavro(itemCard) ? coloursOf(form, offer) : [];
  // The two forms may come in different colours. If "red" is picked from black and red, and the
  // other form has black alone, find fails and black is used; on switching back, "red" is found
  // again because the state was not touched.
  const colorCode = colours.find((one) => one === colour) ?? colours[0];
  // Just the number is remembered, and the account is looked up in the offer. Until one is picked,
  // or if the number is not in the list, the first account stands; an empty list gives undefined.
  const selectedAcc = paymentAccount.find(({ acctNo }) => acctNo === accountNo) ?? paymentAccount[0];
  // A branch is asked for once there is a referral code that is not blank and has no fault, and
  // branches to choose from. A code of two spaces counts as none.
  const namesBranch = !!common.refer.trim() && !common.faults.refer && listBranch.length > 0;

  // isSwitch must come after the spread to override the form's own value: a physical card is sent
  // with false whatever the switch says. The branch is dropped if the code it belonged to has
  // since been cleared or become faulty, though the state still remembers it.
  const goOn = () =>
    push('ConfirmCardCredit', {
      flow: 'staff',
      itemCard,
      selectedAcc,
      ...common.values,
      isSwitch: !isPhysical && common.isSwitch,
      credit: {
        form,
        amount,
        maxLimit,
        colorCode,
        minAuto,
        delivery,
        branchCode: namesBranch ? branchCode : undefined,
      },
    });
  // A virtual card without a referral code needs nothing here but a valid limit. A physical one
  // also needs a place that can be reached, and a valid code with branches on offer needs a chosen
  // branch.
  return (
    <CardFormPage
      flow="staff"
      form={common}
      terms={terms}
      waiting={false}
      ready={!fault && (!isPhysical || isReachable(place)) && (!namesBranch || !!branchCode)}
      neverActive={isPhysical}
      onContinue={goOn}
      more={
        <>
          <FormRow bottomline title={t('view_account_card.auto_deduction')}>
            {([true, false] as const).map((least) => (
              <Radio
                key={String(least)}
                text={t(least ? 'view_account_card.min_balance' : 'view_account_card.full_balance')}
                checked={least === minAuto}
                onPress={() => setMinAuto(least)}
                style={styles.option}
              />
            ))}
          </FormRow>
          {paymentAccount.length > 0 && (
            <SelectAccount
              data={paymentAccount}
              accountSelected={selectedAcc}
              title={t('view_account_card.account_auto_deduction')}
              changeFromAccount={setAccountNo}
              isSingleAccount={paymentAccount.length === 1}
            />
          )}
          {isPhysical && (
            <FormRow
              bottomline
              title={t('account.update_reissue_card.address_card')}
              accessibilityLabel={t('account.update_reissue_card.address_card')}
              onPress={() => push('OpenCardBranch', { isStaff: true })}
              right={<Icon name="icon-detail" size={22} color={Colors.check} />}
            >
              <Text style={place ? styles.strong : styles.hint}>
                {place ? addressText(place) : t('account.update_reissue_card.location_receive_holder')}
              </Text>
            </FormRow>
          )}
        </>
      }
      last={
        namesBranch && (
          <PickField
            title={t('card_credit.location_receive')}
            prompt={t('opencard.branch_holder')}
            data={listBranch}
            chosen={branchCode?.name}
            labelOf={({ name }) => name}
            searchBy={({ name }) => name}
            isChosen={({ name }) => name === branchCode?.name}
            onPick={setBranchCode}
          />
        )
      }
    >
      <Image
        source={pictureOf(itemCard, form, colorCode)}
        accessibilityLabel={itemCard.cardName}
        resizeMode="contain"
        style={styles.card}
      />
      <Text style={styles.name}>{itemCard.cardName}</Text>
      {colours.length > 0 && <ColourPicker colours={colours} chosen={colorCode} onChoose={setColour} />}
      <FormRow bottomline title={t('account.update_reissue_card.form')}>
        {FORMS.map(([one, about]) => (
          <View key={one}>
            <Radio
              text={t(FORM_NAMES[one])}
              checked={one === form}
              onPress={() => setForm(one)}
              style={styles.option}
            />
            <Text style={styles.below}>{t(about)}</Text>
          </View>
        ))}
      </FormRow>
      <FieldInputCardPayment
        isNumber
        title={t('opencard.request_limit')}
        content={`${t('opencard.max_limit')}: ${money(maxLimit)}`}
        placeholder={t('card_credit.limit_min', { amount: String(leastMillions(itemCard)) })}
        value={limit}
        onChange={setLimit}
        maxLength={13}
      />
      {!!fault && <Fault shown text={fault} values={{ amount: String(leastMillions(itemCard)) }} />}
    </CardFormPage>
  );
}

const styles = StyleSheet.create({
  card: { alignSelf: 'center', width: scaled(240), height: scaled(150), marginTop: scaled(12) },
  name: { marginBottom: scaled(12), fontSize: 16, fontWeight: 'bold', textAlign: 'center' },
  option: { minHeight: 40 },
  below: { marginLeft: scaled(32), fontSize: 13, color: Colors.gray400 },
  strong: { fontWeight: 'bold' },
  hint: { color: Colors.gray350 },
});
