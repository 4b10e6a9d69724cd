import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import { Text } from '#/components/basics/Text';
import { t } from '#/core/translator';
import { scaled } from '#/themes/scale';

const PATIENCE = 5000;

/** Says under the greeting why it stays: the phone has not given out yet what it keeps. */
export function SlowPhone() {
  const [isLate, setIsLate] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setIsLate(true), PATIENCE);
    return () => clearTimeout(timer);
  }, []);
  return (
    isLate && (
      <Text accessibilityLiveRegion="polite" style={styles.text}>
        {t('application.slow_phone')}
      </Text>
    )
  );
}

const styles = StyleSheet.create({
  text: {
    position: 'absolute',
    left: scaled(24),
    right: scaled(24),
    top: scaled(200),
    fontSize: 16,
    lineHeight: 24,
    textAlign: 'center',
  },
});
