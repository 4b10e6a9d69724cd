import { useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { Icon } from '#/components/basics/Icon';
import { MarkedText } from '#/components/basics/MarkedText';
import { Text } from '#/components/basics/Text';
import { Touchable } from '#/components/basics/Touchable';
import { PillButton } from '#/components/buttons/Button';
import { dialogButtonStyle } from '#/components/messages/dialogStyles';
import { Sheet } from '#/components/sheets/Sheet';
import { t } from '#/core/translator';
import { Colors } from '#/themes/colors';
import { Images } from '#/themes/images';
import { scaled } from '#/themes/scale';

/** Long terms, cut to their first lines until the customer asks for the rest. */
export function ExpandableText({ content }: { content: string }) {
  const [expanded, setExpanded] = useState(false);
  return (
    <>
      <MarkedText numberOfLines={expanded ? 100 : 4} boldStyle={styles.strong} style={styles.terms}>
        {content}
      </MarkedText>
      {content.length > 50 && (
        <Touchable
          wait={0}
          accessibilityState={{ expanded }}
          onPress={() => setExpanded(!expanded)}
          style={styles.toggle}
        >
          <Text style={styles.toggleLabel}>{t(expanded ? 'application.collapse' : 'application.viewMore')}</Text>
          <Icon name={expanded ? 'chevron-up' : 'chevron-down'} size={20} color={Colors.brand} />
        </Touchable>
      )}
    </>
  );
}

type Props = { content: string; createZaloTerm: () => void; closeTerm: () => void };

/** Offers to send a transaction's result to the chat that it was started from. */
export function ShareResultModal({ content, createZaloTerm, closeTerm }: Props) {
  const { button, bgWhite, borderMain, textMain } = dialogButtonStyle;
  return (
    <Sheet visible headColor={Colors.primary3} onClose={closeTerm} onBackdrop={() => {}}>
      <View style={styles.body}>
        <View style={styles.logos}>
          <Image source={Images.icn_logo_qzb} style={{ width: 66, height: 16 }} resizeMode="contain" />
          <Text style={styles.separator}>|</Text>
          <Image source={Images.ico_zalo} style={{ width: 46, height: 16 }} resizeMode="contain" />
        </View>
        <ExpandableText content={content} />
        <View style={styles.buttons}>
          <PillButton
            text={t('application.share_result_zalo_skip')}
            onPress={closeTerm}
            style={[button, bgWhite, borderMain, styles.button]}
            textStyle={textMain}
          />
          <PillButton
            text={t('application.share_result_zalo')}
            onPress={createZaloTerm}
            style={[button, borderMain, styles.button]}
          />
        </View>
      </View>
    </Sheet>
  );
}

const styles = StyleSheet.create({
  body: { padding: scaled(16), gap: scaled(16) },
  logos: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: scaled(8) },
  separator: { fontSize: 16, fontWeight: 'bold', color: Colors.line },
  terms: { lineHeight: 22 },
  strong: { fontSize: 16, fontWeight: 'bold' },
  toggle: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    alignSelf: 'center',
    width: scaled(168),
    minHeight: 44,
  },
  toggleLabel: { fontWeight: '600', color: Colors.brand },
  buttons: { flexDirection: 'row', gap: scaled(12) },
  button: { flex: 1, paddingHorizontal: scaled(8) },
});
