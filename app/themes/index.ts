export { ApplicationStyles } from './applicationStyles';
export { Colors } from './colors';
export { commonStyle } from './commonStyle';
export { Fonts } from './fonts';
export { Helpers } from './helpers';
export { Images } from './images';
export { Metrics } from './metrics';
export { Corners, Type } from './sizes';
export { utilStyle } from './utilStyle';
