/*
 * Lays out a page around a single card: its picture, name and number, then a heading and a
 * description, with the caller's button at the bottom. The button stands outside the scroll view,
 * so it stays in place while long text scrolls. No state is held here, and what the button does is
 * up to whoever passes it in.
 */
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Text } from '#/components/basics/Text';
import { Page } from '#/components/pages/Page';
import { Colors } from '#/themes/colors';
import { scaled } from '#/themes/scale';
import { Type } from '#/themes/sizes';
import type { WalletCard } from '../applePay';
import { CardImage } from './CardImage';

type Props = {
  title: string;
  onBack?: () => void;
  /**
   * Its picture is drawn with hideOverlay, so a locked card looks the same here as an active one.
   */
  card: WalletCard;
  heading: string;
  description: string;
  /** The one way on. */
  button: ReactNode;
};

/** One card, about to go into the phone's wallet. */
export const AddCard = ({ title, onBack, card, heading, description, button }: Props) => (
  <Page title={title} onBack={onBack}>
    <ScrollView contentContainerStyle={styles.content}>
      <View style={styles.card}>
        <CardImage hideOverlay card={card} />
      </View>
      <Text style={styles.name}>{card.productName}</Text>
      <Text style={styles.quiet}>{card.cardNumber}</Text>
      <Text accessibilityRole="header" style={styles.heading}>
        {heading}
      </Text>
      <Text style={styles.quiet}>{description}</Text>
    </ScrollView>
    {button}
  </Page>
);

/**
 * Text is centred line by line as well as by the container, since a name or description may wrap.
 */
const styles = StyleSheet.create({
  content: { alignItems: 'center', gap: scaled(4), paddingHorizontal: scaled(24), paddingVertical: scaled(24) },
  card: { width: scaled(270), marginBottom: scaled(12) },
  name: { fontSize: Type.strong, fontWeight: '600', textAlign: 'center' },
  heading: { marginTop: scaled(28), fontSize: Type.strong, fontWeight: 'bold', textAlign: 'center' },
  quiet: { lineHeight: 22, color: Colors.quiet, textAlign: 'center' },
});
