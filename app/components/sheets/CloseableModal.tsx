import { type ReactNode, type Ref, useImperativeHandle, useState } from 'react';
import { Platform, ScrollView, View } from 'react-native';
import { useDelayed } from '#/components/hooks/useDelayed';
import { Colors } from '#/themes/colors';
import { scaled, window } from '#/themes/scale';
import { Sheet } from './Sheet';

const DELAY = 700;
const MARGIN = Platform.OS === 'android' ? 62 : scaled(52);

export type CloseableModalHandle = {
  open: (title?: string, body?: ReactNode, paddingDefault?: number, unused?: unknown, fixedBody?: boolean) => void;
  close: () => void;
};

type Content = { title?: string; body?: ReactNode; padding?: number; fixed?: boolean };

/** A sheet as high as its content, between a quarter and three quarters of the screen; beyond that it scrolls. */
export function CloseableModal({ ref }: { ref?: Ref<CloseableModalHandle> }) {
  const [{ title, body, padding = 16, fixed }, setContent] = useState<Content>({});
  const { visible, show, hide } = useDelayed();
  useImperativeHandle(ref, () => ({
    open: (title, body, padding, _, fixed = false) => {
      setContent({ title, body, padding, fixed });
      show(DELAY);
    },
    close: hide,
  }));
  return (
    <Sheet visible={visible} title={title} headColor={Colors.primary3} onClose={hide}>
      {fixed ? (
        <View style={{ height: 0.8 * window.height, flexShrink: 1 }}>{body}</View>
      ) : (
        <ScrollView
          keyboardShouldPersistTaps="handled"
          showsVerticalScrollIndicator={false}
          style={{ flexGrow: 0, minHeight: 0.25 * window.height, maxHeight: 0.75 * window.height }}
          contentContainerStyle={{ padding, paddingBottom: MARGIN }}
        >
          {body}
        </ScrollView>
      )}
    </Sheet>
  );
}
