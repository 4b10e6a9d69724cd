import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewProps } from 'react-native';
import { Sheet } from '#/components/sheets/Sheet';
import { Colors } from '#/themes/colors';

type Props = {
  visible: boolean;
  /** Told false when the customer closes the sheet; it closes once `visible` is false. */
  handleModal?: (visible: boolean) => void;
  title?: string;
  titleStyle?: StyleProp<TextStyle>;
  colorHeader?: string;
  /** Height of the content, below a head of its own. */
  maxHeight?: number;
  animationHeight?: number;
  onLayout?: ViewProps['onLayout'];
  children?: ReactNode;
};

/** The sheet that pickers open. Its content has a fixed height, so a list within it scrolls. */
export function ModalSelect({ handleModal, colorHeader, maxHeight = 280, onLayout, children, ...props }: Props) {
  const { animationHeight = maxHeight, visible, title, titleStyle } = props;
  return (
    <Sheet {...{ visible, title, titleStyle }} headColor={colorHeader} onClose={() => handleModal?.(false)}>
      <View onLayout={onLayout} style={[styles.content, { height: animationHeight }]}>
        {children}
      </View>
    </Sheet>
  );
}

const styles = StyleSheet.create({ content: { flexShrink: 1, backgroundColor: Colors.white } });
