/*
 * Draws the line as SVG, in a strip just as high as the line is thick.
 */
import Svg, { Line } from 'react-native-svg';
import { Colors } from '#/themes/colors';

/**
 * Without a `dashGap` the gap equals the dash: a `dashLength` of 6 gives 6 on, 6 off.
 */
type Props = { dashLength?: number; dashThickness?: number; dashGap?: number; dashColor?: string };

/** A dashed line over the full width. */
export const DashedLine = ({
  dashLength = 4,
  dashThickness = 1,
  dashGap = dashLength,
  dashColor = Colors.gray10,
}: Props) => (
  <Svg width="100%" height={dashThickness}>
    <Line
      x1="0"
      x2="100%"
      y1={dashThickness / 2}
      y2={dashThickness / 2}
      stroke={dashColor}
      strokeWidth={dashThickness}
      strokeDasharray={[dashLength, dashGap]}
    />
  </Svg>
);
