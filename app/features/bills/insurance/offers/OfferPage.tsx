/*
 * Gives the offer screens a common frame: a titled page with scrolling content between two
 * optional fixed parts. What is passed as top or footer stands outside the scroll view, so it
 * stays in view while the children move. The card style is exported as an array, which React
 * Native flattens, so screens can use it alone or put their own styles after it to override it.
 */
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { Page } from '#/components/pages/Page';
import { ApplicationStyles } from '#/themes/applicationStyles';
import { Colors } from '#/themes/colors';
import { scaled } from '#/themes/scale';
import { Corners } from '#/themes/sizes';

type Props = { title?: string; top?: ReactNode; footer?: ReactNode; children: ReactNode };

export const OfferPage = ({ title = '', top, footer, children }: Props) => (
  <Page title={title}>
    {top}
    <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
      {children}
    </ScrollView>
    {footer}
  </Page>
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
  content: { padding: scaled(16), gap: scaled(16) },
});
