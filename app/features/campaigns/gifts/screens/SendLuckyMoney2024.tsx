/*
 * Gathers the card, paying account, receiver, amount and greeting of a gift, has it prepared and
 * leads on to the preview. useGiftForm holds the values and does the preparing, while the screen
 * draws the fields and opens the sheet of suggested greetings. A prepared order goes through
 * usePreparedGate, whose prompts are drawn over the page and which is given the step to the
 * preview as a callback. The whole order then travels on as route params.
 */
import { useRef, useState } from 'react';
import { Keyboard, ScrollView, StyleSheet, View } from 'react-native';
import { Icon } from '#/components/basics/Icon';
import { Shimmer, ShimmerBlock } from '#/components/basics/Shimmer';
import { Text } from '#/components/basics/Text';
import { Touchable } from '#/components/basics/Touchable';
import { AmountSuggest } from '#/components/fields/AmountSuggest';
import { ExpandingTextInput } from '#/components/fields/ExpandingTextInput';
import { FormRow, rowField } from '#/components/fields/FormRow';
import { ContactBranchModal } from '#/components/messages/ContactBranchModal';
import { RetryNotice } from '#/components/messages/RetryNotice';
import { FormPage } from '#/components/pages/FormPage';
import { TopbarNew } from '#/components/pages/Topbar';
import { BottomSheet, type BottomSheetHandle } from '#/components/sheets/BottomSheet';
import { callHotline } from '#/core/hotline';
import { pop, push } from '#/core/navigation';
import type { ScreenProps } from '#/core/routes';
import { t } from '#/core/translator';
import { Utils } from '#/core/utils';
import { accountText } from '#/core/utils/figures';
import { arrow, PayingAccountRow, rowStyles } from '#/features/transfers/form/rows';
import { usePreparedGate } from '#/features/transfers/form/usePreparedGate';
import { transferSelectors } from '#/features/transfers/state/selectors';
import { Colors } from '#/themes/colors';
import { Images } from '#/themes/images';
import { scaled } from '#/themes/scale';
import { Corners, OwnCorners } from '#/themes/sizes';
import type { CampaignsRoutes } from '../../routes';
import { CardThumbnail } from '../CardThumbnail';
import type { GreetingCard } from '../card';
import { CARD_WIDTH } from '../GiftCard';
import { LoadingImage } from '../LoadingImage';
import type { useCards } from '../useCards';
import { LEAST, useGiftForm } from '../useGiftForm';

/**
 * Shows the picked card in large, or the default picture when the card has no link or its picture
 * fails to load.
 */
function LargeCard({ card }: { card: GreetingCard }) {
  // Never set back to false here. The caller keys this component by card id, so picking another
  // card mounts a new one with a fresh flag; without that key, one broken picture would put the
  // default in place of every card picked later.
  const [failed, setFailed] = useState(false);
  return (
    <LoadingImage
      source={card.linkCard && !failed ? { uri: card.linkCard } : Images.imageDefaultCard}
      onError={() => setFailed(true)}
      style={styles.large}
    />
  );
}

/**
 * The type of offered is taken from useCards itself, so a change to what the hook returns shows up
 * here at compile time.
 */
type ChoiceProps = { offered: ReturnType<typeof useCards>; card?: GreetingCard; onPick: (card: GreetingCard) => void };

/**
 * Has three faces, chosen in order: a picked card shows the large picture and the strip, no card
 * after loading shows a retry, and no card during loading shows a shimmer. The pick itself is kept
 * by the caller and changed through onPick.
 */
function CardChoice({ offered: { cards, isLoading, load }, card, onPick }: ChoiceProps) {
  // Tested before isLoading, so a picked card stays on show while the list loads again. Places
  // count from 1, so the first card has index 0 and place 1. Ids are compared strictly, and a
  // string '1' would not match a number 1. With taps set to handled, a thumbnail reacts at the
  // first touch even while the keyboard is open.
  if (card)
    return (
      <View style={styles.choice}>
        <LargeCard key={card.id} card={card} />
        <ScrollView
          horizontal
          keyboardShouldPersistTaps="handled"
          accessibilityRole="radiogroup"
          showsHorizontalScrollIndicator={false}
          contentContainerStyle={styles.strip}
        >
          {cards.map((one, index) => (
            <CardThumbnail key={one.id} card={one} place={index + 1} selected={one.id === card.id} onPress={onPick} />
          ))}
        </ScrollView>
      </View>
    );
  // Reached without a card, so once loading is over there is nothing to choose from, and load is
  // offered again.
  if (!isLoading) return <RetryNotice text={t('lucky_money_2024.no_cards')} onRetry={load} />;
  // Uses the same choice, large and strip styles as the real content, so the large picture appears
  // where its block was.
  return (
    <Shimmer style={styles.choice}>
      <ShimmerBlock style={styles.large} />
      <View style={styles.strip}>
        {[0, 1, 2, 3].map((place) => (
          <ShimmerBlock key={place} style={styles.thumbnail} />
        ))}
      </View>
    </Shimmer>
  );
}

/** Money for the New Year, with a card and a wish. */
export default function SendLuckyMoney2024({ route }: ScreenProps<CampaignsRoutes['SendLuckyMoney2024']>) {
  // A gift in return comes here through toGiftForm with bAccNo and bAccName, and these params
  // carry them into the form.
  const form = useGiftForm(route.params);
  const { paying, card, receiver, amount, isTooLittle } = form;
  // The sheet is shown and hidden through this handle. It is null until the sheet is mounted,
  // hence the optional calls.
  const greetings = useRef<BottomSheetHandle>(null);
  const { pass, prompts } = usePreparedGate();

  const showCard = async () => {
    // An empty result means that nothing was prepared; the customer then stays on the form.
    const order = await form.prepare();
    // The push is handed over as a callback, so the gate decides when the preview opens. It judges
    // order.prepared, while the preview gets the whole order.
    if (order) pass(order.prepared, () => push('PreviewCardLuckyMoney', order));
  };
  const suggest = () => {
    // Comes first so that the keyboard does not cover the sheet that opens at the bottom.
    Keyboard.dismiss();
    greetings.current?.show();
  };

  // The button is disabled without an amount or when it is too small. A missing receiver does not
  // disable it: the row is marked missing when either the number or the name is absent, and the
  // page is given a toast for missing input. The amount's upper bound is the paying account's
  // available balance, which is undefined while no account is known. The sheet's greetings belong
  // to the picked card, so they change with it.
  return (
    <FormPage
      title={t('lucky_money_2024.lucky_money')}
      header={<TopbarNew title={t('lucky_money_2024.lucky_money')} />}
      button={t('lucky_money_2024.view_card')}
      busy={form.busy}
      loads={[form.paying.load]}
      disabled={!amount || isTooLittle}
      onContinue={showCard}
      onMissing={() => Utils.toast(t('application.input_empty'))}
      over={
        <>
          {prompts}
          <BottomSheet
            ref={greetings}
            title={t('lucky_money_2024.title_sheet')}
            onBackdropPress={() => greetings.current?.hide()}
          >
            {card?.props?.greetings?.map((greeting) => (
              <Touchable
                key={greeting}
                onPress={() => {
                  // Replaces whatever was written before. The text field uses the same setter, so
                  // the customer can go on editing the suggestion.
                  form.setGreeting(greeting);
                  greetings.current?.hide();
                }}
                style={styles.greeting}
              >
                <Text>{greeting}</Text>
              </Touchable>
            ))}
          </BottomSheet>
          <ContactBranchModal
            visible={form.hasNoAccount}
            title={t('lucky_money_2024.acc_not_condition')}
            content={t('lucky_money_2024.acc_not_condition_des')}
            titleButton={t('lucky_money_2024.call_support')}
            onContinue={callHotline}
            onClose={pop}
          />
        </>
      }
    >
      <CardChoice offered={form.offered} card={card} onPick={form.pickCard} />
      <PayingAccountRow {...paying} />
      <FormRow
        title={t('transfer.benefit_account')}
        bottomline
        missing={!receiver.no || !receiver.name}
        onPress={() => push('BenefitScreen', { selectedAcc: paying.account?.acctNo })}
        right={arrow}
      >
        <Text style={receiver.no ? rowStyles.chosen : rowStyles.hint}>
          {accountText(receiver.no) || t('lucky_money_2024.holder_account')}
        </Text>
        {!!receiver.name && <Text style={rowStyles.detail}>{receiver.name}</Text>}
      </FormRow>
      <FormRow
        title={t('transfer.amount')}
        titleRight={<Text style={rowStyles.detail}>VND</Text>}
        bottomline
        error={isTooLittle && t('lucky_money_2024.lucky_money_amount_min')}
      >
        <AmountSuggest
          amount={amount}
          onChange={form.setAmount}
          min={LEAST}
          max={paying.account?.availableBalance}
          placeholder={t('lucky_money_2024.holder_amount')}
          style={[rowField, !!amount && rowStyles.amount]}
        >
          {!!amount && <Text style={rowStyles.words}>{transferSelectors.amountToWord(amount)}</Text>}
        </AmountSuggest>
      </FormRow>
      <FormRow
        title={t('lucky_money_2024.remark')}
        titleRight={
          <Touchable onPress={suggest} hitSlop={8} style={styles.suggest}>
            <Icon name="lixi" size={18} color={Colors.brand} />
            <Text style={styles.suggestText}>{t('lucky_money_2024.suggest')}</Text>
          </Touchable>
        }
      >
        <ExpandingTextInput
          accessibilityLabel={t('lucky_money_2024.remark')}
          placeholder={t('lucky_money_2024.remark_holder')}
          maxLength={150}
          value={form.greeting}
          onChangeText={form.setGreeting}
        />
        <Text style={styles.count}>{form.greetingCount}</Text>
      </FormRow>
    </FormPage>
  );
}

/**
 * The large picture is square, with CARD_WIDTH for both sides. A suggested greeting has a minimum
 * height, not a fixed one, so a long wish can wrap and make its row taller.
 */
const styles = StyleSheet.create({
  choice: { gap: scaled(12), paddingTop: scaled(16) },
  large: { alignSelf: 'center', width: CARD_WIDTH, height: CARD_WIDTH, borderRadius: OwnCorners.greeting },
  strip: { flexDirection: 'row', gap: scaled(8), paddingHorizontal: scaled(16) },
  thumbnail: { width: 80, height: 80, borderRadius: Corners.card },
  suggest: { flexDirection: 'row', alignItems: 'center', gap: scaled(4) },
  suggestText: { fontSize: 12, fontWeight: '600', color: Colors.brand },
  count: { alignSelf: 'flex-end', fontSize: 12, color: Colors.quiet },
  greeting: {
    minHeight: 52,
    justifyContent: 'center',
    paddingHorizontal: scaled(16),
    paddingVertical: scaled(12),
    borderBottomWidth: 1,
    borderBottomColor: Colors.line,
  },
});
