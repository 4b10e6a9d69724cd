import type { ComponentProps } from 'react';
import { View } from 'react-native';
import { MenuRows } from '#/components/lists/MenuRows';
import { Topbar } from '#/components/pages/Topbar';
import { Colors } from '#/themes/colors';
import { Helpers } from '#/themes/helpers';

/** Where one area of transfers abroad leads. */
export const MenuPage = ({ title, rows }: { title: string } & Pick<ComponentProps<typeof MenuRows>, 'rows'>) => (
  <View style={[Helpers.fill, { backgroundColor: Colors.ground }]}>
    <Topbar title={title} />
    <MenuRows rows={rows} />
  </View>
);
