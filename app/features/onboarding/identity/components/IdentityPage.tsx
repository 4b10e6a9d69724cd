import { StatusBar } from 'expo-status-bar';
import type { ReactNode } from 'react';
import { Image, ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Text } from '#/components/basics/Text';
import { PillButton, type PillButtonProps } from '#/components/buttons/Button';
import { ApplicationStyles } from '#/themes/applicationStyles';
import { Colors } from '#/themes/colors';
import type { ImageName } from '#/themes/images';
import { Images } from '#/themes/images';
import { scaled } from '#/themes/scale';

type Way = Pick<PillButtonProps, 'loading' | 'disabled'> & { text: string; onPress: () => void; quiet?: boolean };

type Props = {
  picture?: ImageName;
  title: string;
  titleColor?: string;
  text?: string;
  /** From the main one down. */
  ways: readonly Way[];
  /** In place of the bank's logo. */
  head?: ReactNode;
  /** Further things to read. */
  children?: ReactNode;
};

/** A page of an identity update that stands alone: one picture, what there is to know, and where to go from here. */
export function IdentityPage({ picture, title, titleColor = Colors.brand, text, ways, head, children }: Props) {
  const { top, bottom } = useSafeAreaInsets();
  return (
    <View style={styles.page}>
      <StatusBar style="dark" />
      {head ?? (
        <Image
          source={Images.logo}
          style={[styles.logo, { marginTop: top + scaled(24) }]}
          resizeMode="contain"
          accessibilityIgnoresInvertColors
        />
      )}
      <ScrollView contentContainerStyle={[styles.content, !children && styles.alone]}>
        {picture && (
          <Image source={Images[picture]} style={[styles.picture, !children && styles.large]} resizeMode="contain" />
        )}
        <Text
          accessibilityRole="header"
          accessibilityLiveRegion="assertive"
          style={[styles.title, { color: titleColor }]}
        >
          {title}
        </Text>
        {!!text && <Text style={styles.text}>{text}</Text>}
        {children}
      </ScrollView>
      <View style={[styles.ways, { paddingBottom: bottom + scaled(14) }]}>
        {ways.map(({ text: label, quiet, ...press }) => (
          <PillButton
            key={label}
            text={label}
            {...press}
            textColor={quiet ? Colors.brand : undefined}
            style={quiet && ApplicationStyles.btnSecondary}
          />
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.white },
  logo: { width: scaled(140), height: scaled(40), alignSelf: 'center' },
  content: { flexGrow: 1, paddingHorizontal: scaled(24), paddingVertical: scaled(16) },
  alone: { justifyContent: 'center' },
  picture: { alignSelf: 'center', width: scaled(190), height: scaled(140) },
  large: { width: scaled(240), height: scaled(184) },
  title: { marginTop: scaled(20), fontSize: 20, fontWeight: 'bold', lineHeight: 28, textAlign: 'center' },
  text: { marginTop: scaled(10), fontSize: 16, lineHeight: 23, color: Colors.quiet, textAlign: 'center' },
  ways: { paddingTop: scaled(12), paddingHorizontal: scaled(20), gap: scaled(12) },
});
