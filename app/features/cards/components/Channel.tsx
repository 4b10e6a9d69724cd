/*
 * Shows one use of a card as a block with a switch, and beside it the notices about a card's
 * receipt. Channel keeps no state: onToggle reports the wish, and the switch moves once the owner
 * passes a new isOn. MoreInfoIcon does hold state, whether its picture is open. CallCenter fills
 * ReceiptNotice with the hotline text, and channelFoot is a style for what callers put below a
 * use.
 */
import { type ReactNode, useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { Icon } from '#/components/basics/Icon';
import { Text } from '#/components/basics/Text';
import { Touchable } from '#/components/basics/Touchable';
import { Switch } from '#/components/fields/Switch';
import { Sheet } from '#/components/sheets/Sheet';
import { Config } from '#/core/config';
import { callHotline } from '#/core/hotline';
import { t } from '#/core/translator';
import { Colors } from '#/themes/colors';
import { Images } from '#/themes/images';
import { scaled } from '#/themes/scale';
import { Corners } from '#/themes/sizes';
import type { MethodRow } from '../codes/limits';

/** The row under a use that is on. */
export const channelFoot = {
  flexDirection: 'row',
  alignItems: 'center',
  justifyContent: 'space-between',
  minHeight: 48,
  paddingHorizontal: scaled(16),
  borderTopWidth: 1,
  borderTopColor: Colors.line,
} as const;

type Props = {
  /**
   * A whole MethodRow fits here, and so does any object with these three fields. The texts are
   * keys, translated only when the block is drawn.
   */
  of: Pick<MethodRow, 'label' | 'subTitle' | 'help'>;
  /**
   * The owner's value decides both the switch and whether the children are there. Turning it off
   * unmounts them, so whatever they keep in state is lost; what must survive belongs to the owner.
   */
  isOn: boolean;
  onToggle: (on: boolean) => void;
  /** Below, while it is on. */
  children?: ReactNode;
};

/** One use of a card: what it is, and its switch. */
export const Channel = ({ of: { label, subTitle, help }, isOn, onToggle, children }: Props) => (
  <View style={styles.block}>
    <View style={styles.row}>
      <View style={styles.texts}>
        <View style={styles.title}>
          <Text style={styles.label}>{t(label)}</Text>
          {help && <MoreInfoIcon title={t(label)} help={help} />}
        </View>
        <Text style={styles.text}>{t(subTitle)}</Text>
      </View>
      <Switch isOn={isOn} onToggle={onToggle} accessibilityLabel={t(label)} />
    </View>
    {isOn && children}
  </View>
);

/** How a card is used so, with a picture. */
function MoreInfoIcon({ title, help }: { title: string; help: NonNullable<MethodRow['help']> }) {
  // Each icon has its own state, so opening one explanation leaves those of the other uses closed.
  const [open, setOpen] = useState(false);
  // The title is part of the spoken label because several such icons can stand on one screen and
  // would otherwise sound alike. The slop of 12 widens the 18-point icon to a touch area of 42.
  return (
    <>
      <Touchable onPress={() => setOpen(true)} accessibilityLabel={`${t('cards.explain')}: ${title}`} hitSlop={12}>
        <Icon name="icon-interne" size={18} color={Colors.gray300} />
      </Touchable>
      <Sheet visible={open} title={title} onClose={() => setOpen(false)}>
        <View style={styles.help}>
          <Image source={Images[help.picture]} resizeMode="contain" style={styles.picture} />
          <Text style={styles.helpText}>{t(help.text)}</Text>
        </View>
      </Sheet>
    </>
  );
}

/** Until the bank knows that the card has reached its holder. */
export const ReceiptNotice = ({ children }: { children: ReactNode }) => (
  <View style={styles.notice}>
    <Text style={styles.label}>{t('account.card_payment.notify_title')}</Text>
    {children}
  </View>
);

/**
 * The explicit spaces are needed because JSX drops the line breaks around the number. The number
 * shown is Config.phoneNumber, while the press goes through callHotline, called in an arrow
 * function so that it does not receive the press event.
 */
export const CallCenter = () => (
  <ReceiptNotice>
    <Text style={styles.text}>
      {t('account.card_payment.confirm_limit_transaction_phone_new')}{' '}
      <Text style={styles.link} onPress={() => callHotline()}>
        {Config.phoneNumber}
      </Text>{' '}
      {t('account.card_payment.confirm_limit_transaction_end_phone')}
    </Text>
  </ReceiptNotice>
);

/**
 * The clipping in block keeps the children's row within the rounded corners. In label, flexShrink
 * lets a long name wrap and leaves the icon its room.
 */
const styles = StyleSheet.create({
  notice: { gap: scaled(4), padding: scaled(16), borderRadius: Corners.card, backgroundColor: Colors.warningTint },
  link: { fontWeight: '600', color: Colors.brand },
  block: { borderRadius: Corners.card, backgroundColor: Colors.white, overflow: 'hidden' },
  row: { flexDirection: 'row', alignItems: 'center', gap: scaled(12), padding: scaled(16) },
  texts: { flex: 1, gap: scaled(2) },
  title: { flexDirection: 'row', alignItems: 'center', gap: scaled(8) },
  label: { flexShrink: 1, fontSize: 16, fontWeight: '600' },
  text: { fontSize: 14, lineHeight: scaled(19), color: Colors.quiet },
  help: { alignItems: 'center', gap: scaled(16), padding: scaled(24), backgroundColor: Colors.white },
  picture: { width: scaled(220), height: scaled(160) },
  helpText: { lineHeight: scaled(21), textAlign: 'center' },
});
