import { type ReactNode, use, useEffect, useRef, useState } from 'react';
import { Animated, PanResponder, type StyleProp, StyleSheet, type TextStyle, View } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { Icon } from '#/components/basics/Icon';
import { Text } from '#/components/basics/Text';
import { Touchable } from '#/components/basics/Touchable';
import { Translator } from '#/core/translator';
import { Utils } from '#/core/utils';
import { Colors } from '#/themes/colors';
import { scaled, window } from '#/themes/scale';
import { Corners } from '#/themes/sizes';
import { glide, Popup, type PopupProps, useShut } from './Popup';

export type SheetProps = Omit<PopupProps, 'onBack'> & {
  title?: string;
  titleStyle?: StyleProp<TextStyle>;
  headColor?: string;
  /** A plain strip in place of title and cross, white without a colour. The title is only heard. */
  bare?: boolean;
  /** Asked for by the phone's back key and by dragging the head down; also by the cross and a tap beside the sheet, unless these have a meaning of their own. */
  onClose: () => void;
  onCross?: () => void;
  /** Where the sheet can rest while it is dragged: 0 is fully open, 1 gone. */
  rests?: readonly number[];
  children?: ReactNode;
};

const OPEN = [0] as const;

/** A sheet reaches down behind the phone's bar, unlike the screen that opens it. */
const Foot = () => <View style={{ height: use(SafeAreaInsetsContext)?.bottom }} />;

/** Comes up from the bottom edge. It is as high as its content, up to most of the screen. */
export function Sheet({
  title = '',
  bare,
  headColor = bare ? Colors.white : Colors.brand,
  onClose,
  rests = OPEN,
  ...props
}: SheetProps) {
  const { titleStyle, onCross = onClose, onBackdrop = onClose, onHidden, children, visible, ...popup } = props;
  // What was said about the screen underneath must not float over the sheet.
  useEffect(() => {
    if (visible) Utils.toast('');
  }, [visible]);
  const shut = useShut();
  const [height, setHeight] = useState<number>(window.height);

  const [held, setHeld] = useState(0);
  const close = useRef(onClose);
  useEffect(() => {
    close.current = onClose;
  });
  const letGo = (dy: number, speed: number) => {
    const aim = held + dy / height + speed / 4;
    const rest = [...rests, 1].reduce((best, next) => (Math.abs(next - aim) < Math.abs(best - aim) ? next : best));
    if (rest < 1) setHeld(rest);
    glide(shut, rest < 1 ? rest : held, 200).start();
    if (rest === 1) close.current();
  };
  const drag = PanResponder.create({
    onStartShouldSetPanResponder: () => true,
    onPanResponderMove: (_, { dy }) => shut.setValue(Math.min(1, Math.max(0, held + dy / height))),
    onPanResponderRelease: (_, { dy, vy }) => letGo(dy, vy),
    onPanResponderTerminate: (_, { dy }) => letGo(dy, 0),
  });
  const translateY = shut.interpolate({ inputRange: [0, 1], outputRange: [0, height] });
  return (
    <Popup
      {...popup}
      visible={visible}
      shut={shut}
      align="flex-end"
      onBackdrop={onBackdrop}
      onBack={onClose}
      onHidden={() => {
        setHeld(0);
        onHidden?.();
      }}
    >
      <Animated.View
        role="dialog"
        aria-modal
        aria-label={title || Translator.find('spoken.choices')}
        onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}
        style={[styles.sheet, { transform: [{ translateY }] }]}
      >
        <View {...drag.panHandlers} style={[styles.head, bare && styles.bare, { backgroundColor: headColor }]}>
          {!bare && (
            <>
              <Text accessibilityRole="header" numberOfLines={1} style={[styles.title, titleStyle]}>
                {title}
              </Text>
              <Touchable
                style={styles.cross}
                onPress={onCross}
                accessibilityLabel={Translator.find('spoken.icon-close')}
              >
                <Icon name="icon-close" size={14} color={Colors.white} />
              </Touchable>
            </>
          )}
        </View>
        {children}
        <Foot />
      </Animated.View>
    </Popup>
  );
}

const styles = StyleSheet.create({
  sheet: {
    width: '100%',
    maxHeight: '92%',
    borderTopLeftRadius: Corners.sheet,
    borderTopRightRadius: Corners.sheet,
    overflow: 'hidden',
    backgroundColor: Colors.white,
  },
  head: { flexDirection: 'row', alignItems: 'center', minHeight: 44, paddingLeft: scaled(16), userSelect: 'none' },
  bare: { minHeight: scaled(20) },
  title: { flex: 1, fontSize: 14, fontWeight: 'bold', color: Colors.white },
  cross: { width: 52, minHeight: 44, alignItems: 'center', justifyContent: 'center' },
});
