import { useEffect, useRef, useState } from 'react';
import { KeyboardAvoidingView, Platform, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Loader } from '#/components/basics/Loading';
import { useRaisedHere } from '#/components/hooks/useRaisedHere';
import { Toast, type ToastHandle } from '#/components/messages/Toast';
import { Config } from '#/core/config';
import { navigationRef } from '#/core/navigation';
import { useEvent } from '#/core/useEvent';

const SAID_BEFORE = 1000;

/** The short messages that any part of the app can show. */
export function Toasts() {
  const toast = useRef<ToastHandle>(null);
  const shownAt = useRef(0);
  const { bottom } = useSafeAreaInsets();
  useEvent(Config.EVENT_NAMES.user_toast, ({ message }: { message: string }) => {
    shownAt.current = Date.now();
    toast.current?.show(message, 3000);
  });
  // A refusal must not stand on the screen that follows the next, successful try. What leads to a screen and is said
  // of it comes at the same time and stays.
  useEffect(
    () =>
      navigationRef.addListener('state', () => {
        if (Date.now() - shownAt.current > SAID_BEFORE) toast.current?.hide();
      }),
    [],
  );
  return (
    // Above the same bar as the screens, and above the keyboard: whoever has typed a wrong code still has it open.
    <View
      pointerEvents="none"
      style={[StyleSheet.absoluteFill, { paddingBottom: Platform.OS === 'android' ? bottom : 0 }]}
    >
      <KeyboardAvoidingView behavior="padding" style={styles.fill}>
        <View style={styles.fill}>
          <Toast ref={toast} />
        </View>
      </KeyboardAvoidingView>
    </View>
  );
}

/** The waiting window that any part of the app can ask for. */
export function WaitingWindow() {
  const [isLoading, setIsLoading] = useState(false);
  useEvent<{ isLoading: boolean }>(Config.EVENT_NAMES.user_loading, (asked) => setIsLoading(asked.isLoading));
  return isLoading && <Waiting />;
}

function Waiting() {
  const isHere = useRaisedHere();
  return <Loader modalVisible={isHere} />;
}

/** The bank's demand for its new app, which may come while this one is still starting. It holds for the rest of the run. */
export function useNewAppDemand() {
  const [demand, setDemand] = useState<{ message: string; appLink: string }>();
  useEvent('SHOW_FORCE_NEW_APP', setDemand);
  return demand;
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
