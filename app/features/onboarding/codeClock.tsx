import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Text } from '#/components/basics/Text';
import { t } from '#/core/translator';
import { scaled } from '#/themes/scale';

/** Seconds that a newcomer's code is valid. */
const LIFE = 180;

/** Counts from when a code was sent, also while the app is away. Without a code the clock stands still. */
export function useCodeClock(onEnd: () => void) {
  const [sentAt, setSentAt] = useState<number>();
  const [now, setNow] = useState(Date.now);
  const passed = sentAt === undefined ? 0 : Math.max(0, Math.floor((now - sentAt) / 1000));
  const left = Math.max(0, LIFE - passed);
  useEffect(() => {
    if (sentAt === undefined) return;
    const timer = setInterval(() => setNow(Date.now()), 1000);
    return () => clearInterval(timer);
  }, [sentAt]);
  const start = () => {
    setNow(Date.now());
    setSentAt(Date.now());
  };
  const stop = () => setSentAt(undefined);
  const end = useEffectEvent(() => {
    stop();
    onEnd();
  });
  useEffect(() => {
    if (!left) end();
  }, [left]);
  return { isRunning: sentAt !== undefined, passed, left, start, stop };
}

const two = (part: number) => String(part).padStart(2, '0');

/** How long the code can still be used. */
export const EkycCountDown = ({ left }: { left: number }) => (
  <View style={styles.clock}>
    <Text>{t('newEkyc.verifyOtp.countDown')}</Text>
    <Text style={styles.time}>{`${two(Math.floor(left / 60))}:${two(left % 60)}`}</Text>
  </View>
);

const styles = StyleSheet.create({
  clock: { flexDirection: 'row', justifyContent: 'center', gap: scaled(8) },
  time: { fontWeight: 'bold', fontVariant: ['tabular-nums'] },
});
