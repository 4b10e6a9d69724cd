import { useMemo, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { SelectAccount } from '#/components/accounts/SelectAccount';
import { Icon } from '#/components/basics/Icon';
import { Text } from '#/components/basics/Text';
import { FormRow } from '#/components/fields/FormRow';
import { Radio } from '#/components/fields/Radio';
import { Switch } from '#/components/fields/Switch';
import { TermsConditionRow } from '#/components/fields/TermsRow';
import { useVisit } from '#/components/hooks/useVisit';
import { FormPage } from '#/components/pages/FormPage';
import { useLoad } from '#/core/load';
import { push } from '#/core/navigation';
import type { ScreenProps } from '#/core/routes';
import { dispatch, useSelector } from '#/core/store';
import { Translator, t } from '#/core/translator';
import { common, Utils } from '#/core/utils';
import { money } from '#/features/cards/card';
import { Colors } from '#/themes/colors';
import { scaled } from '#/themes/scale';
import { ColourPicker } from '../components/ColourPicker';
import { NewCard } from '../components/NewCard';
import type { CardForm, CreditOffer } from '../records';
import { addressText, checkCardTavro, getCardType, isMinimum, isReachable, isSubCard } from '../reissue';
import type { CardOpeningRoutes } from '../routes';
import { coloursOf } from '../rules';
import { openCardOperations } from '../state/opencard';

/** So many cards of a colour have to be in stock. */
const ENOUGH = 50;

const FORMS = {
  virtual: ['account.update_reissue_card.virtua_card', 'account.update_reissue_card.virtua_card_des'],
  physical: ['account.update_reissue_card.physical_card', 'account.update_reissue_card.physical_card_des'],
} as const;
const PAYMENTS = [
  ['MINPAYMENT', 'view_account_card.min_balance'],
  ['FULLPAYMENT', 'view_account_card.full_balance'],
] as const;

/** How a credit card is to be made anew, and where it goes. The customer's identity has been checked before. */
export default function UpdateCardInfo({ route }: ScreenProps<CardOpeningRoutes['UpdateCardInfo']>) {
  const { itemCard } = route.params;
  const list = useSelector(({ account }) => account.cardList);
  const delivery = useSelector(({ opencard }) => opencard.selectedAddress) ?? undefined;
  const forms = getCardType(itemCard, list);
  const [form, setForm] = useState<CardForm>(itemCard.type === 'virtual' ? 'virtual' : forms[0]!);
  const [colour, setColour] = useState<string | undefined>(
    checkCardTavro(itemCard) ? common.getColorCodeByImageKeyTavro(itemCard.image) : undefined,
  );
  const [payment, setPayment] = useState(itemCard.payment ?? '');
  const [accountNo, setAccountNo] = useState(itemCard.rbsNumber);
  const [isSwitch, setIsSwitch] = useState(true);
  const [agreed, setAgreed] = useState(false);
  const asked = useLoad(() =>
    openCardOperations.initReissueCreditCard({
      cardCode: itemCard.creditProductCode,
      maxLimit: itemCard.creditLimit,
      lang: Utils.convertLanguage(Translator.currentLocale()),
    }),
  );
  const offer = (asked.data ?? undefined) as CreditOffer | undefined;
  // Each card has a place of its own to go to.
  useVisit(route.key, () => dispatch(openCardOperations.resetAddress()));

  const isPhysical = form === 'physical';
  const accounts = useMemo(
    () => (offer?.paymentAccount ?? []).map((one) => ({ ...one, currencyCode: 'VND' })),
    [offer],
  );
  const account = accounts.find(({ acctNo }) => acctNo === accountNo) ?? accounts[0];
  const colours = coloursOf(form, offer, ENOUGH);
  const colorCode = checkCardTavro(itemCard) ? (colours.find((one) => one === colour) ?? colours[0]) : undefined;
  const { maxLimit = 0, deliveryFee = 0, replacementFee = 0 } = offer ?? {};
  const ready = !!offer && agreed && !!payment && (!isPhysical || isReachable(delivery));

  const goOn = () =>
    push('ConfirmCardCreditSceen', {
      itemCard,
      fullName: Utils.clean_vietnamese(itemCard.contractName).trim().toUpperCase(),
      form,
      colorCode,
      isSwitch: !isPhysical && isSwitch,
      payment,
      account: isSubCard(itemCard) ? undefined : account,
      delivery: isPhysical ? delivery : undefined,
      maxLimit,
      deliveryFee: isPhysical ? deliveryFee : 0,
      replacementFee: isPhysical ? replacementFee : 0,
    });
  return (
    <FormPage
      title={t('account.reissue_screen.title')}
      subTitle={itemCard.title}
      busy={false}
      loads={[asked]}
      disabled={!ready}
      onContinue={goOn}
      terms={
        <TermsConditionRow
          isMoveScreen
          isUnderLineText
          text={t('account.reissue_screen.terms')}
          onChecked={setAgreed}
          onTermPress={() =>
            offer?.terms && push('ekycWebview', { urlRequest: offer.terms, title: t('card_debit.terms_conditions') })
          }
        />
      }
    >
      <NewCard card={itemCard} form={form} colour={colorCode} />
      {!!colorCode && <ColourPicker colours={colours} chosen={colorCode} onChoose={setColour} />}
      <FormRow bottomline title={t('account.update_reissue_card.limit')}>
        <Text style={styles.strong}>{money(maxLimit)}</Text>
      </FormRow>
      <FormRow bottomline title={t('account.update_reissue_card.form')}>
        {forms.map((one) => (
          <View key={one}>
            <Radio text={t(FORMS[one][0])} checked={one === form} onPress={() => setForm(one)} style={styles.option} />
            <Text style={[styles.hint, styles.below]}>{t(FORMS[one][1])}</Text>
          </View>
        ))}
      </FormRow>
      {!isPhysical && (
        <FormRow
          bottomline
          title={t('account.update_reissue_card.text_note_active')}
          content={t('account.update_reissue_card.auto_card_active')}
          right={
            <Switch
              isOn={isSwitch}
              onToggle={setIsSwitch}
              accessibilityLabel={t('account.update_reissue_card.text_note_active')}
            />
          }
        />
      )}
      <FormRow bottomline title={t('view_account_card.auto_deduction')}>
        {itemCard.payment ? (
          <Text style={styles.strong}>{t(PAYMENTS[isMinimum(payment) ? 0 : 1][1])}</Text>
        ) : (
          PAYMENTS.map(([code, label]) => (
            <Radio
              key={code}
              text={t(label)}
              checked={code === payment}
              onPress={() => setPayment(code)}
              style={styles.option}
            />
          ))
        )}
      </FormRow>
      {!isSubCard(itemCard) && accounts.length > 0 && (
        <SelectAccount
          data={accounts}
          accountSelected={account}
          title={t('view_account_card.account_auto_deduction')}
          changeFromAccount={setAccountNo}
          isSingleAccount={accounts.length === 1}
        />
      )}
      {isPhysical && (
        <>
          <FormRow
            bottomline
            title={t('account.update_reissue_card.address_card')}
            accessibilityLabel={t('account.update_reissue_card.address_card')}
            onPress={() => push('ManagementBranchAndAddress')}
            right={<Icon name="icon-detail" size={22} color={Colors.check} />}
          >
            <Text style={isReachable(delivery) ? styles.strong : styles.hint}>
              {isReachable(delivery) ? addressText(delivery) : t('account.update_reissue_card.location_receive_holder')}
            </Text>
          </FormRow>
          <FormRow
            bottomline
            title={t('account.update_reissue_card.charge_info')}
            content={t('account.update_reissue_card.not_vat')}
          >
            <Fee label={t('account.update_reissue_card.price_supply_card')} amount={deliveryFee} />
            <Fee label={t('account.update_reissue_card.price_reissue_card')} amount={replacementFee} />
          </FormRow>
        </>
      )}
    </FormPage>
  );
}

const Fee = ({ label, amount }: { label: string; amount: number }) => (
  <View style={styles.fee}>
    <Text style={styles.label}>{label}</Text>
    <Text style={styles.strong}>{money(amount)}</Text>
  </View>
);

const styles = StyleSheet.create({
  strong: { fontWeight: 'bold' },
  option: { minHeight: 44 },
  hint: { fontSize: 14, lineHeight: scaled(19), color: Colors.gray400 },
  below: { marginTop: -scaled(8), marginLeft: scaled(32) },
  fee: { flexDirection: 'row', justifyContent: 'space-between', gap: scaled(12) },
  label: { flexShrink: 1 },
});
