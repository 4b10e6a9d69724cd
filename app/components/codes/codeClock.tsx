import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet } from 'react-native';
import { Text } from '#/components/basics/Text';

/**
 * Counts the seconds of a code's life from when it was sent, also while the app is away. Without a code the clock stands
 * still.
 */
export function useCodeClock(life: number, onEnd?: () => void, since?: number) {
  const [sentAt, setSentAt] = useState(since);
  const [now, setNow] = useState(Date.now);
  const passed = sentAt === undefined ? 0 : Math.max(0, Math.floor((now - sentAt) / 1000));
  const left = Math.max(0, life - passed);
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
    onEnd?.();
  });
  useEffect(() => {
    if (!left) end();
  }, [left]);
  return { isRunning: sentAt !== undefined, passed, left, start, stop };
}

const two = (part: number) => String(part).padStart(2, '0');

/** How long a code can still be used. */
export const EkycCountDown = ({ text, left }: { text: string; left: number }) => (
  <Text style={styles.clock}>
    {text} <Text style={styles.time}>{`${two(Math.floor(left / 60))}:${two(left % 60)}`}</Text>
  </Text>
);

const styles = StyleSheet.create({
  clock: { textAlign: 'center' },
  time: { fontWeight: 'bold', fontVariant: ['tabular-nums'] },
});
