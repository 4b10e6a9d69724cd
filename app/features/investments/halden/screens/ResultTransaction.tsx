/*
 * Draws a success page from its route params alone: a picture, a title, an optional text and one
 * or two buttons. It asks the bank nothing and decides nothing about where to go, since the
 * buttons run the functions that the opener has put into the params.
 */
import { Image, ScrollView, StyleSheet, View } from 'react-native';
import { Text } from '#/components/basics/Text';
import { Touchable } from '#/components/basics/Touchable';
import type { ScreenProps } from '#/core/routes';
import { Colors } from '#/themes/colors';
import { Images } from '#/themes/images';
import { scaled } from '#/themes/scale';
import { Corners } from '#/themes/sizes';
import type { InvestmentsRoutes } from '../../routes';
import { HaldenGoldButton, HaldenTopbar } from '../components/gold';

/** What the programme has done. Whoever opens it says where its buttons lead. */
export default function ResultTransaction({ route }: ScreenProps<InvestmentsRoutes['ResultTransaction']>) {
  // The rest object keeps the primary title and both actions together. An action may be missing,
  // and its button then does nothing when pressed.
  const { title, content, otherButtonTitle, ...buttons } = route.params;
  // The double negation turns an empty string into false, because React Native does not accept
  // bare text inside a View. The buttons stand outside the ScrollView, so a long text scrolls
  // while they stay in view.
  return (
    <View style={styles.page}>
      <HaldenTopbar isLogo disableLeftIcon background={Colors.white} />
      <ScrollView contentContainerStyle={styles.content}>
        <Image source={Images.success_orange} resizeMode="contain" style={styles.picture} />
        <Text accessibilityRole="header" accessibilityLiveRegion="assertive" style={styles.title}>
          {title}
        </Text>
        {!!content && <Text style={styles.text}>{content}</Text>}
      </ScrollView>
      <HaldenGoldButton text={buttons.primaryButtonTitle} onPress={() => buttons.primaryButtonAction?.()} />
      {!!otherButtonTitle && (
        <Touchable onPress={() => buttons.otherButtonAction?.()} style={styles.other}>
          <Text style={styles.otherText}>{otherButtonTitle}</Text>
        </Touchable>
      )}
    </View>
  );
}

/**
 * flexGrow lets short content fill the scroll area, and longer content can still grow beyond it.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.white },
  content: { flexGrow: 1, alignItems: 'center', padding: scaled(24), paddingTop: scaled(48), gap: scaled(16) },
  picture: { width: scaled(64), height: scaled(64) },
  title: { fontSize: 20, lineHeight: 28, fontWeight: 'bold', textAlign: 'center', color: Colors.orangeVIP },
  text: { lineHeight: 22, textAlign: 'center', color: Colors.quiet },
  other: {
    alignSelf: 'center',
    alignItems: 'center',
    justifyContent: 'center',
    minHeight: 48,
    width: '90%',
    marginBottom: scaled(24),
    borderWidth: 1,
    borderRadius: Corners.round,
    borderColor: Colors.orangeVIP,
  },
  otherText: { fontSize: 14, fontWeight: 'bold', color: Colors.orangeVIP },
});
