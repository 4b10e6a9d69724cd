import type { StyleProp, TextStyle } from 'react-native';
import { Text } from '#/components/basics/Text';
import { t } from '#/core/translator';
import { Colors } from '#/themes/colors';
import { isFinished } from '../codes';

type Props = { status?: string | null; style?: StyleProp<TextStyle> };

/** Whether the bank has finished with a request. */
export function StatusText({ status, style }: Props) {
  const finished = isFinished(status);
  return (
    <Text style={[{ fontWeight: 'bold', color: finished ? Colors.brand : Colors.second }, style]}>
      {t(finished ? 'optrans.complete' : 'optrans.pending')}
    </Text>
  );
}
