import type { ViewStyle } from 'react-native';
import { Colors } from '#/themes/colors';
import { scaled } from '#/themes/scale';
import { Corners } from '#/themes/sizes';

/** A white row of the long lists: notices, movements of money, branches. */
export const rowStyle: ViewStyle = {
  flexDirection: 'row',
  alignItems: 'center',
  gap: scaled(12),
  marginHorizontal: scaled(16),
  marginBottom: scaled(8),
  padding: scaled(12),
  borderRadius: Corners.card,
  backgroundColor: Colors.white,
};
