import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Icon } from '#/components/basics/Icon';
import { Shimmer, ShimmerBlock } from '#/components/basics/Shimmer';
import { Text } from '#/components/basics/Text';
import { TextLink } from '#/components/basics/TextLink';
import { Touchable } from '#/components/basics/Touchable';
import { t } from '#/core/translator';
import { Colors } from '#/themes/colors';
import { Corners } from '#/themes/sizes';
import type { HomeBalance } from '../homeBalance';

type Props = HomeBalance & { isLocked: boolean; onToggle: () => void; onRetry: () => void };

/** Letters of an amount that fits beside its currency on a narrow phone. */
const LONG = 13;

export function BalanceCard({ text, currency, isShown, state, isLocked, onToggle, onRetry }: Props) {
  const [isAskedFor, setIsAskedFor] = useState(false);
  const toggle = () => {
    setIsAskedFor(!isShown);
    onToggle();
  };
  const amount = (
    <Text
      numberOfLines={1}
      adjustsFontSizeToFit
      // Said to whoever has just asked for it, and not at every look at the home.
      accessibilityLiveRegion={isShown && isAskedFor ? 'polite' : undefined}
      style={[styles.amount, text.length > LONG && styles.long]}
    >
      {`${text} `}
      <Text style={styles.currency}>{currency}</Text>
    </Text>
  );
  return (
    <View style={styles.card}>
      <View style={styles.head}>
        <Text style={styles.caption}>{t('homeNew.account_balance')}</Text>
        <Touchable
          wait={0}
          onPress={toggle}
          accessibilityLabel={t(isShown ? 'homeNew.hide_balance' : 'homeNew.show_balance')}
          style={styles.eye}
        >
          <Icon name={isShown ? 'icon-show' : 'icon-visibiity'} size={22} color={Colors.brand} />
        </Touchable>
      </View>
      <View style={styles.line}>
        {isShown && state === 'loading' && (
          <Shimmer>
            <ShimmerBlock style={styles.waiting} />
          </Shimmer>
        )}
        {isShown && state === 'failed' && (
          <>
            <Text numberOfLines={1} style={styles.failed}>
              {t('homeNew.balance_failed')}
            </Text>
            <TextLink text={t('action.action_retry')} onPress={onRetry} />
          </>
        )}
        {(!isShown || state === 'known') && amount}
        {isLocked && <TextLink text={t('action.action_login')} onPress={onToggle} />}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    flex: 1,
    paddingLeft: 16,
    paddingTop: 4,
    paddingBottom: 14,
    borderRadius: Corners.card,
    backgroundColor: Colors.white,
  },
  head: { flexDirection: 'row', alignItems: 'center' },
  caption: { flex: 1, fontSize: 14, color: Colors.neutral.color500 },
  eye: { width: 48, height: 44, alignItems: 'center', justifyContent: 'center' },
  line: { flexDirection: 'row', alignItems: 'center', gap: 8, height: 34, paddingRight: 12 },
  amount: { flexShrink: 1, fontSize: 20, fontWeight: 'bold', lineHeight: 34, color: Colors.text },
  long: { fontSize: 16 },
  currency: { fontSize: 14, fontWeight: '600', color: Colors.neutral.color500 },
  waiting: { width: 150, height: 22, borderRadius: Corners.mark },
  failed: { flexShrink: 1, fontSize: 14, color: Colors.neutral.color500 },
});
