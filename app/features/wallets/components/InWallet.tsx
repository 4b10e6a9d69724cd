/*
 * Shows a card that is already in the phone's wallet, with two buttons below it and two sheets
 * that explain paying and removing. The `sheet` state decides which sheet is open; links in the
 * page set it, and `close` clears it. Removal isn't done here: the second sheet gives the steps
 * and leads to the wallet or to whoever can help. The screens for the two wallets share this
 * layout and differ in the pictures, texts and handlers they pass in.
 */
import { type ReactNode, useState } from 'react';
import { Image, type ImageSourcePropType, ScrollView, StyleSheet, View } from 'react-native';
import { Text } from '#/components/basics/Text';
import { Touchable } from '#/components/basics/Touchable';
import { ConfirmButton } from '#/components/buttons/ConfirmButton';
import { Page } from '#/components/pages/Page';
import { Sheet } from '#/components/sheets/Sheet';
import { t } from '#/core/translator';
import { Colors } from '#/themes/colors';
import { Images } from '#/themes/images';
import { scaled } from '#/themes/scale';
import { Corners, Type } from '#/themes/sizes';
import type { WalletCard } from '../applePay';
import { isActiveCard } from '../cardList';
import { CardImage } from './CardImage';
import { HowToPay, HowToRemove, type Wallet } from './Steps';
import { WalletButton } from './WalletButton';

type Props = {
  /**
   * Doubles as the prefix of nearly all text keys here, so a wallet needs the full set of them:
   * 'google_pay' makes the main button read google_pay.btn_confirm. The line for a sleeping card
   * is the exception and is shared by both.
   */
  wallet: Wallet;
  title: string;
  card: WalletCard;
  /**
   * Stands above the card and scrolls away with it.
   */
  logo?: ReactNode;
  /** Right under the card. */
  note?: ReactNode;
  /** A phone that is ready to pay, and one that pays. */
  pictures: { ready: ImageSourcePropType; paying: ImageSourcePropType };
  /**
   * Called straight from the page's main button, with no sheet to close first.
   */
  onAddAnother: () => void;
  /**
   * Reached from two places: directly from the page, and from the removal sheet through `leave`,
   * which closes that sheet beforehand.
   */
  onOpenWallet: () => void;
  /** Who helps when the card does not leave the wallet. */
  help: { text: string; go: () => void };
  /**
   * Placed inside the scroll view, between the box about paying and the link about removal.
   */
  children?: ReactNode;
};

/** A card that this phone holds: how to pay with it, and how to take it out again. */
export function InWallet({ wallet, title, card, logo, note, pictures, children, ...props }: Props) {
  const { onAddAnother, onOpenWallet, help } = props;
  // One value for both sheets, so they can't be open together; undefined means that neither is.
  const [sheet, setSheet] = useState<'instruction' | 'delete_card'>();
  const close = () => setSheet(undefined);
  // Builds a press handler and runs nothing while rendering. On the press it clears the sheet
  // first and then calls `go`, so the sheet doesn't still stand open when the customer comes back
  // to this page.
  const leave = (go: () => void) => () => {
    close();
    go();
  };
  // The card's status picks the words beside the phone: '14' gets the wallet's own instruction,
  // any other status the text 'wallets.card_sleeps'. CardImage is used without hideOverlay here,
  // so cards with '176' or '64' carry their sign as well.
  return (
    <Page title={title}>
      <ScrollView contentContainerStyle={styles.content}>
        {logo}
        <View style={styles.card}>
          <CardImage card={card} />
          <Text numberOfLines={1} style={styles.name}>
            {card.productName}
          </Text>
          <Text style={styles.number}>{card.cardNumber}</Text>
        </View>
        {note}
        <View style={styles.ready}>
          <Image source={pictures.ready} resizeMode="contain" style={styles.picture} />
          <View style={styles.texts}>
            <Text style={styles.strong}>
              {t(isActiveCard(card) ? `${wallet}.instruction_des` : 'wallets.card_sleeps')}
            </Text>
            <Touchable onPress={() => setSheet('instruction')} style={styles.link}>
              <Text style={styles.linkText}>{t(`${wallet}.instruction_des_primary_text`)}</Text>
              <Image source={Images.discoverMore} style={styles.arrow} />
            </Touchable>
          </View>
        </View>
        {children}
        <Touchable onPress={() => setSheet('delete_card')} style={styles.link}>
          <Image source={Images.questionIcon} style={styles.arrow} />
          <Text style={styles.strong}>{t(`${wallet}.remove_card_from_wallet`)}</Text>
        </Touchable>
      </ScrollView>
      <ConfirmButton text={t(`${wallet}.btn_confirm`)} onPress={onAddAnother} style={styles.first} />
      <WalletButton light wallet={wallet} text={t(`${wallet}.btn_view_card`)} onPress={onOpenWallet} />
      <Sheet visible={sheet === 'instruction'} title={t(`${wallet}.modal_instruction_title`)} onClose={close}>
        <ScrollView contentContainerStyle={styles.sheet}>
          <View style={styles.banner}>
            <Image source={pictures.paying} resizeMode="contain" style={styles.paying} />
          </View>
          <HowToPay wallet={wallet} heading={t(`${wallet}.title_instruction_modal`)} />
        </ScrollView>
        <ConfirmButton text={t(`${wallet}.got_it`)} onPress={close} />
      </Sheet>
      <Sheet visible={sheet === 'delete_card'} title={t(`${wallet}.remove_card_title`)} onClose={close}>
        <ScrollView contentContainerStyle={styles.sheet}>
          <Text accessibilityRole="header" style={styles.strong}>
            {t(`${wallet}.heading_modal_remove`)}
          </Text>
          <HowToRemove wallet={wallet} />
        </ScrollView>
        <ConfirmButton text={help.text} onPress={leave(help.go)} style={styles.first} />
        <WalletButton light wallet={wallet} text={t(`${wallet}.open_wallet`)} onPress={leave(onOpenWallet)} />
      </Sheet>
    </Page>
  );
}

/**
 * Several styles serve more than one place: `arrow` also sizes the question mark, and `strong` is
 * used in the page and in the removal sheet. `first` takes the bottom padding from the upper of
 * two stacked buttons so that they stand close together.
 */
const styles = StyleSheet.create({
  content: { paddingHorizontal: scaled(24), paddingBottom: scaled(24) },
  card: { alignSelf: 'center', width: scaled(270), paddingVertical: scaled(16) },
  name: { marginTop: scaled(12), fontSize: Type.strong, fontWeight: '600', textAlign: 'center' },
  number: { color: Colors.quiet, textAlign: 'center' },
  ready: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: scaled(16),
    marginVertical: scaled(12),
    padding: scaled(16),
    borderRadius: Corners.card,
    backgroundColor: Colors.ground,
  },
  picture: { width: scaled(84), height: scaled(84) },
  texts: { flex: 1 },
  strong: { fontSize: Type.body, fontWeight: '600' },
  link: { flexDirection: 'row', alignItems: 'center', gap: scaled(8), minHeight: 44 },
  linkText: { fontSize: Type.body, fontWeight: '600', color: Colors.brand },
  arrow: { width: 16, height: 16 },
  first: { paddingBottom: 0 },
  sheet: { padding: scaled(16) },
  banner: { alignItems: 'center', paddingTop: 12, borderRadius: Corners.card, backgroundColor: Colors.ground },
  paying: { width: 126, height: 146 },
});
