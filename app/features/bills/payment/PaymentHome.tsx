import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { MenuItem } from '#/components/lists/MenuItem';
import { Topbar } from '#/components/pages/Topbar';
import { Colors } from '#/themes/colors';
import { Panel } from './Panel';

type Props = {
  title: string;
  rows: readonly (readonly [text: string, onPress: () => void])[];
  recentTitle: string;
  /** What was paid before. */
  children: ReactNode;
};

/** Where bills and top-ups begin: the ways to pay something new, and what was paid before. */
export const PaymentHome = ({ title, rows, recentTitle, children }: Props) => (
  <View style={styles.page}>
    <Topbar title={title} />
    {rows.map(([text, onPress]) => (
      <MenuItem key={text} text={text} leftColor={Colors.yellow} onPress={onPress} />
    ))}
    <Panel title={recentTitle}>{children}</Panel>
  </View>
);

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.ground },
});
