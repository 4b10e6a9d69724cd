import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Icon, type IconName } from '#/components/basics/Icon';
import { Text } from '#/components/basics/Text';
import { Touchable } from '#/components/basics/Touchable';
import { Page } from '#/components/pages/Page';
import { Colors } from '#/themes/colors';
import { scaled } from '#/themes/scale';
import { Corners } from '#/themes/sizes';

type Props = {
  icon: IconName;
  title: string;
  description?: string;
  /** It leads on within the app. */
  leadsOn?: boolean;
  onPress: () => unknown;
};

/** One way to help. */
export const SupportEntry = ({ icon, title, description, leadsOn, onPress }: Props) => (
  <Touchable onPress={onPress} style={styles.entry}>
    <Icon name={icon} size={28} color={Colors.brand} />
    <View style={styles.words}>
      <Text style={[styles.title, !!description && styles.strong]}>{title}</Text>
      {!!description && <Text style={styles.description}>{description}</Text>}
    </View>
    {leadsOn && <Icon name="icon-detail" size={20} color={Colors.brand} />}
  </Touchable>
);

export const SupportHeading = ({ children }: { children: string }) => (
  <Text accessibilityRole="header" style={styles.heading}>
    {children}
  </Text>
);

type PageProps = { title: string; background?: string; children: ReactNode };

export const SupportPage = ({ title, background, children }: PageProps) => (
  <Page ground title={title} background={background}>
    <ScrollView contentContainerStyle={styles.content}>{children}</ScrollView>
  </Page>
);

const styles = StyleSheet.create({
  content: { padding: scaled(16), gap: scaled(12), paddingBottom: scaled(32) },
  heading: { paddingTop: scaled(4), fontSize: 16, fontWeight: 'bold', color: Colors.grayBlack },
  entry: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: scaled(12),
    minHeight: 56,
    padding: scaled(16),
    borderRadius: Corners.card,
    backgroundColor: Colors.white,
  },
  words: { flex: 1, gap: 4 },
  title: { color: Colors.grayBlack },
  strong: { fontWeight: 'bold' },
  description: { fontSize: 14, lineHeight: 19, color: Colors.faint },
});
