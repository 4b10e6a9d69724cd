import { Dimensions, Platform } from 'react-native';

/** Screens are drawn on this frame. */
const DESIGN = { width: 414, height: 896 } as const;
const WIDEST_PHONE = 480;

/** In a window wider than a phone's, such as a tablet's, the app is a column of a phone's width. */
export const columnIn = (room: number) => (room > WIDEST_PHONE ? DESIGN.width : room);

const { width: room, height } = Dimensions.get('window');
const width = columnIn(room);

/** The app's column as it was when the app loaded; designs are laid out once. */
export const SIZE = { width, height } as const;

export const isIPad = height / width < 1.6;
export const isIPhoneNotX = Platform.OS === 'ios' && height / width < 1.8;

export const shortDimension = Math.min(width, height);
export const longDimension = Math.max(width, height);
export const guidelineBaseWidth = 350;
export const guidelineBaseHeight = 680;

export const scale = (size: number) => (shortDimension / guidelineBaseWidth) * size;
export const verticalScale = (size: number) => (longDimension / guidelineBaseHeight) * size;
export const moderateScale = (size: number, factor = 0.5) => size + (scale(size) - size) * factor;

/** iPhones with a notch are taller than the old 16:9 frame. */
export const hasNotch = () =>
  Platform.OS === 'ios' && !Platform.isPad && !Platform.isTV && longDimension / shortDimension >= 1.8;

const widthRatio = width / DESIGN.width;
const heightRatio = height / DESIGN.height;

export const layout = {
  getRatioDimension: (size: number) => size * widthRatio,
  getSizeWidth: (size: number) => size * widthRatio,
  getSizeHeight: (size: number) => size * heightRatio,
  /** In half points, so that letters stay sharp. */
  getFontSize: (size: number) => Math.round(size * widthRatio * 2) / 2,
  getWindowWidth: () => width,
  getWindowHeight: () => height,
  getFontWeightBold: () => (Platform.OS === 'ios' ? '600' : 'bold') as '600' | 'bold',
  hasNotch,
  isIphoneX: hasNotch,
  checkTypeDevices: () => (width < 360 || height < 680 ? 'small' : width < 414 ? 'medium' : 'large'),
  black3: '#575A71',
} as const;
