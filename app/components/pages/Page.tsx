import type { ReactNode } from 'react';
import { View } from 'react-native';
import { Colors } from '#/themes/colors';
import { useGroundBelow } from './ClearPage';
import { Topbar, type TopbarProps } from './Topbar';

type Props = TopbarProps & {
  /** Grey, for pages of cards; white without it. */ ground?: boolean;
  children?: ReactNode;
};

/** A whole screen below its header. */
export const Page = ({ ground, children, ...header }: Props) => (
  <View style={[{ flex: 1, backgroundColor: ground ? Colors.ground : Colors.white }, useGroundBelow()]}>
    <Topbar {...header} />
    {children}
  </View>
);
