import { type ReactNode, type Ref, useImperativeHandle, useState } from 'react';
import { ScrollView, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Colors } from '#/themes/colors';
import { scaled } from '#/themes/scale';
import { Sheet } from './Sheet';

export type BottomSheetHandle = { show: () => void; hide: () => void };

type Props = {
  ref?: Ref<BottomSheetHandle>;
  title?: string;
  /** Height of the content. */
  snapPoint?: number;
  /** A plain white strip in place of title and cross. */
  isHeader?: boolean;
  /** In place of closing, when the cross is pressed. */
  onClose?: () => void;
  onBackdropPress?: () => void;
  onCloseEnd?: () => void;
  /** False for content that scrolls itself, such as a `PickList`. */
  enabledInnerScrolling?: boolean;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
};

const nothing = () => {};

/** A sheet that its screen opens and closes through `show` and `hide`. A tap beside it closes nothing by itself. */
export function BottomSheet({ ref, snapPoint = scaled(400), isHeader, onClose, style, children, ...props }: Props) {
  const { title, onBackdropPress = nothing, onCloseEnd, enabledInnerScrolling = true } = props;
  const [visible, setVisible] = useState(false);
  const hide = () => setVisible(false);
  useImperativeHandle(ref, () => ({ show: () => setVisible(true), hide }));
  return (
    <Sheet
      visible={visible}
      title={title}
      bare={isHeader}
      onClose={hide}
      onCross={onClose}
      onBackdrop={onBackdropPress}
      onHidden={onCloseEnd}
    >
      <View style={[styles.content, { height: snapPoint }, style]}>
        {enabledInnerScrolling ? (
          <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.scrolled}>
            {children}
          </ScrollView>
        ) : (
          children
        )}
      </View>
    </Sheet>
  );
}

const styles = StyleSheet.create({
  content: { flexShrink: 1, backgroundColor: Colors.white },
  scrolled: { flexGrow: 1, paddingBottom: scaled(50) },
});
