export { Touchable as PressableArea } from './Touchable';
