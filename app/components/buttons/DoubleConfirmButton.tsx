import { View } from 'react-native';
import { scaled } from '#/themes/scale';
import { PillButton } from './Button';

type Props = { textLeft: string; textRight: string; onClickBtnLeft?: () => void; onClickBtnRight?: () => void };

const row = { flexDirection: 'row', justifyContent: 'space-around', width: '100%', marginTop: scaled(16) } as const;
const button = { width: scaled(160), style: { paddingHorizontal: scaled(12) }, textStyle: { fontSize: 14 } };

/** Two actions of equal weight. */
export function DoubleConfirmButton({ textLeft, textRight, onClickBtnLeft, onClickBtnRight }: Props) {
  return (
    <View style={row}>
      <PillButton {...button} text={textLeft} onPress={onClickBtnLeft} />
      <PillButton {...button} text={textRight} onPress={onClickBtnRight} />
    </View>
  );
}
