import { createContext, type ReactNode, use } from 'react';
import { KeyboardAvoidingView, Platform, StyleSheet, View } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { useUncoveredField } from '#/components/messages/uncovered';
import { Colors } from '#/themes/colors';

const Bar = createContext(0);

/** For a ground that goes on behind the phone's bar, while what stands on it stays above. */
export function useGroundBelow() {
  const bar = use(Bar);
  return { marginBottom: -bar, paddingBottom: bar };
}

/**
 * Keeps a screen clear of what the phone lays over it: the keyboard and, on Android, the navigation bar. The lower inset
 * that a screen reads is what is left for it to do: an iPhone's, behind whose thin line lists go on.
 */
export function ClearPage({ children }: { children: ReactNode }) {
  const insets = use(SafeAreaInsetsContext) ?? { top: 0, right: 0, bottom: 0, left: 0 };
  const bar = Platform.OS === 'android' ? insets.bottom : 0;
  return (
    <SafeAreaInsetsContext value={{ ...insets, bottom: insets.bottom - bar }}>
      <Bar value={bar}>
        <View onFocus={useUncoveredField()} style={[styles.page, { paddingBottom: bar }]}>
          <KeyboardAvoidingView behavior="padding" style={styles.fill}>
            {children}
          </KeyboardAvoidingView>
        </View>
      </Bar>
    </SafeAreaInsetsContext>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.white },
  fill: { flex: 1 },
});
