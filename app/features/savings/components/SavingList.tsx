import { ScrollView, StyleSheet, View } from 'react-native';
import { Topbar } from '#/components/pages/Topbar';
import { t } from '#/core/translator';
import { Colors } from '#/themes/colors';
import { scaled, window } from '#/themes/scale';
import type { SavingAccount } from '../state/records';
import { SavingGroup } from './SavingGroup';

type Props = { title?: string; price?: number; savings: readonly SavingAccount[]; scrolls?: boolean };

/** A page for one group of savings. */
export const SavingList = ({ title, price, savings, scrolls }: Props) => (
  <View style={styles.page}>
    <Topbar title={t('product.saving')} />
    <ScrollView contentContainerStyle={styles.content}>
      <SavingGroup
        title={title}
        amount={price}
        savings={savings}
        styleScrollView={scrolls && { maxHeight: window.height / 1.4 }}
      />
    </ScrollView>
  </View>
);

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.mainBg },
  content: { padding: scaled(12) },
});
