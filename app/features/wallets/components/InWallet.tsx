import { type ReactNode, useState } from 'react';
import { Image, type ImageSourcePropType, ScrollView, StyleSheet, View } from 'react-native';
import { Text } from '#/components/basics/Text';
import { Touchable } from '#/components/basics/Touchable';
import { ConfirmButton } from '#/components/buttons/ConfirmButton';
import { Page } from '#/components/pages/Page';
import { PageCarousel } from '#/components/pages/PageCarousel';
import { Sheet } from '#/components/sheets/Sheet';
import { t } from '#/core/translator';
import { Colors } from '#/themes/colors';
import { Images } from '#/themes/images';
import { scaled, window } from '#/themes/scale';
import { Corners, Type } from '#/themes/sizes';
import type { WalletCard } from '../applePay';
import { CardImage } from './CardImage';
import { HowToPay, HowToRemove, type Wallet } from './Steps';
import { WalletButton } from './WalletButton';

type Props = {
  wallet: Wallet;
  title: string;
  /** The one that the customer comes from, and others to turn to. */
  cards: readonly WalletCard[];
  /** Which of them the customer has turned to. */
  shown?: WalletCard;
  onTurn?: (card: WalletCard) => void;
  picture: ImageSourcePropType;
  onAddAnother: () => void;
  onOpenWallet: () => void;
  /** Who helps when the card does not leave the wallet. */
  help: { text: string; go: () => void };
  children?: ReactNode;
};

const PAGE = window.width - 2 * scaled(24);
const CARD = scaled(270);
/** Name and number stand below the picture. */
const PAGE_HEIGHT = CARD * (721 / 1147) + 84;

/** Cards that the phone pays with: how to pay, and how to take it out again. */
export function InWallet({ wallet, title, cards, shown = cards[0], onTurn, picture, children, ...props }: Props) {
  const { onAddAnother, onOpenWallet, help } = props;
  const [sheet, setSheet] = useState<'instruction' | 'delete_card'>();
  const close = () => setSheet(undefined);
  const leave = (go: () => void) => () => {
    close();
    go();
  };
  return (
    <Page title={title}>
      <ScrollView contentContainerStyle={styles.content}>
        <PageCarousel
          // Other cards begin with the one that the customer was looking at.
          key={cards.map(({ cardId }) => cardId).join()}
          loop={false}
          startAt={cards.findIndex(({ cardId }) => cardId === shown?.cardId)}
          width={PAGE}
          height={PAGE_HEIGHT}
          dots={cards.length > 1}
          onIndexChanged={(index) => onTurn?.(cards[index]!)}
        >
          {cards.map((card) => (
            <View key={card.cardId} style={styles.card}>
              <CardImage card={card} />
              <Text numberOfLines={1} style={styles.name}>
                {card.productName}
              </Text>
              <Text style={styles.number}>{card.cardNumber}</Text>
            </View>
          ))}
        </PageCarousel>
        <Instruction wallet={wallet} picture={picture} onPress={() => setSheet('instruction')} />
        {children}
        <Touchable onPress={() => setSheet('delete_card')} style={styles.link}>
          <Image source={Images.questionIcon} style={styles.arrow} />
          <Text style={styles.strong}>{t(`${wallet}.remove_card_from_wallet`)}</Text>
        </Touchable>
      </ScrollView>
      <ConfirmButton text={t(`${wallet}.btn_confirm`)} onPress={onAddAnother} style={styles.first} />
      <WalletButton light text={t(`${wallet}.btn_view_card`)} onPress={onOpenWallet} />
      <Sheet visible={sheet === 'instruction'} title={t(`${wallet}.modal_instruction_title`)} onClose={close}>
        <ScrollView contentContainerStyle={styles.sheet}>
          <HowToPay wallet={wallet} />
        </ScrollView>
        <ConfirmButton text={t(`${wallet}.got_it`)} onPress={close} />
      </Sheet>
      <Sheet visible={sheet === 'delete_card'} title={t(`${wallet}.remove_card_title`)} onClose={close}>
        <ScrollView contentContainerStyle={styles.sheet}>
          <HowToRemove wallet={wallet} />
        </ScrollView>
        <ConfirmButton text={help.text} onPress={leave(help.go)} style={styles.first} />
        <WalletButton light text={t(`${wallet}.open_wallet`)} onPress={leave(onOpenWallet)} />
      </Sheet>
    </Page>
  );
}

const Instruction = ({ wallet, picture, onPress }: Pick<Props, 'wallet' | 'picture'> & { onPress: () => void }) => (
  <View style={styles.ready}>
    <Image source={picture} resizeMode="contain" style={styles.picture} />
    <View style={styles.texts}>
      <Text style={styles.strong}>{t(`${wallet}.instruction_des`)}</Text>
      <Touchable onPress={onPress} style={styles.link}>
        <Text style={styles.linkText}>{t(`${wallet}.instruction_des_primary_text`)}</Text>
        <Image source={Images.discoverMore} style={styles.arrow} />
      </Touchable>
    </View>
  </View>
);

const styles = StyleSheet.create({
  content: { paddingHorizontal: scaled(24), paddingBottom: scaled(24) },
  card: { alignSelf: 'center', width: CARD, paddingTop: scaled(16) },
  name: { marginTop: scaled(12), fontSize: Type.strong, fontWeight: '600', textAlign: 'center' },
  number: { color: Colors.quiet, textAlign: 'center' },
  ready: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: scaled(16),
    marginVertical: scaled(20),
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
});
