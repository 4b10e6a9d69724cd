import { Dimensions, type TextStyle } from 'react-native';
import { FONT } from '#/core/constants';
import { SIZE } from '#/core/scaling';
import { Colors } from './colors';

export const { width: WIDTH_SCREEN, height: HEIGHT_SCREEN } = Dimensions.get('screen');
export const { width: WIDTH_WINDOW, height: HEIGHT_WINDOW } = SIZE;

const center = { alignItems: 'center', justifyContent: 'center' } as const;
const row = { flexDirection: 'row', alignItems: 'center' } as const;

const FAMILIES: Record<string, string> = { '600': FONT.OPEN_SANS_SEMI_BOLD, '700': FONT.OPEN_SANS_BOLD };

/** A side that is not given follows the opposite one, and in the end the top. */
const sides = (top?: number, right?: number, bottom?: number, left?: number) => ({
  top,
  right: right ?? top,
  bottom: bottom ?? top,
  left: left ?? right ?? top,
});

export default {
  setSizeImgContainer: (size: number) => ({ width: size, height: size, ...center }),
  setSizeImg: (size: number) => ({ width: size, height: size }),
  setTxtStyles: (color?: string, fontSize = 16, lineHeight = 24, fontWeight: TextStyle['fontWeight'] = '400') => ({
    fontSize,
    lineHeight,
    fontWeight,
    color,
    fontFamily: FAMILIES[String(fontWeight)] ?? FONT.OPEN_SANS,
  }),
  setPaddingStyles(...given: Parameters<typeof sides>) {
    const { top, right, bottom, left } = sides(...given);
    return { paddingTop: top, paddingRight: right, paddingBottom: bottom, paddingLeft: left };
  },
  setMarginStyles(...given: Parameters<typeof sides>) {
    const { top, right, bottom, left } = sides(...given);
    return { marginTop: top, marginRight: right, marginBottom: bottom, marginLeft: left };
  },
  setBorderStyles: (width?: number, borderColor?: string, borderRadius = 0) => ({
    borderRadius,
    borderWidth: width || 1,
    borderColor,
  }),
  setViewCircle: (size: number) => ({ width: size, height: size, borderRadius: size }),
  setShadowColor: (shadowColor: string = Colors.shadowColor, shadowOpacity = 0.4, shadowRadius = 4, elevation = 8) => ({
    shadowColor,
    shadowOffset: { width: 0, height: 1 },
    shadowOpacity,
    shadowRadius,
    elevation,
  }),
  styleCenter: center,
  styleRowCenter: row,
  styleRowCenterBetween: { ...row, justifyContent: 'space-between' },
  styleColCenterBetween: { flexDirection: 'column', alignItems: 'center', justifyContent: 'space-between' },
} as const;
