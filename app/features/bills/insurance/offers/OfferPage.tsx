import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Topbar } from '#/components/pages/Topbar';
import { ApplicationStyles } from '#/themes/applicationStyles';
import { Colors } from '#/themes/colors';
import { scaled } from '#/themes/scale';
import { Corners } from '#/themes/sizes';

type Props = { title?: string; top?: ReactNode; footer?: ReactNode; children: ReactNode };

export const OfferPage = ({ title = '', top, footer, children }: Props) => (
  <View style={styles.page}>
    <Topbar title={title} />
    {top}
    <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
      {children}
    </ScrollView>
    {footer}
  </View>
);

/** The frame around a policy, an offer or a package. */
export const offerCard = [
  ApplicationStyles.shadow,
  {
    padding: scaled(16),
    gap: scaled(6),
    borderWidth: 1,
    borderColor: Colors.line,
    borderRadius: Corners.card,
    backgroundColor: Colors.white,
  },
];

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.white },
  content: { padding: scaled(16), gap: scaled(16) },
});
