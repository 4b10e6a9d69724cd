import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { HeaderTop } from '#/components/pages/Topbar';
import { Colors } from '#/themes/colors';
import { Corners } from '#/themes/sizes';

/** The white sheet at the foot of a page, with a heading of its own. */
export const Panel = ({ title, children }: { title: string; children: ReactNode }) => (
  <View style={styles.panel}>
    <HeaderTop title={title} />
    {children}
  </View>
);

const styles = StyleSheet.create({
  panel: {
    flex: 1,
    marginTop: 8,
    borderTopLeftRadius: Corners.sheet,
    borderTopRightRadius: Corners.sheet,
    overflow: 'hidden',
    backgroundColor: Colors.white,
  },
});
