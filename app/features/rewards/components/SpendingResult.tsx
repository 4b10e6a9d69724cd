import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { type ResultAction, ResultFrame, ResultMessage } from '#/components/results/ResultFrame';
import { popToPop } from '#/core/navigation';
import { type TextKey, t } from '#/core/translator';
import { Colors } from '#/themes/colors';
import { scaled } from '#/themes/scale';
import type { Outcome } from '../routes';
import { Kerno } from './Kerno';
import { LinearGradientButton } from './LinearGradientButton';

const PICTURES = { success: 'success', pending: 'timer', failed: 'failed' } as const;
const TINTS = { success: Colors.successResult, pending: Colors.pendingResult, failed: Colors.failResult } as const;
/** Where the bank gives no reason. */
const UNEXPLAINED = { pending: 'loyalty_v2.look_at_history', failed: 'loyalty_v2.error_point' } as const;

type Props = {
  outcome: Outcome<unknown>;
  titles: Record<Outcome<unknown>['end'], TextKey>;
  /** Kerno that went, or may have gone. */
  spent?: number;
  /** Where the customer goes on. */
  main: { text: TextKey; onPress: () => void };
  actions: readonly ResultAction[];
  /** What the exchange gave. */
  children?: ReactNode;
};

/** How everything ends that is paid in Kerno. */
export function SpendingResult({ outcome, titles, spent, main, actions, children }: Props) {
  const { end } = outcome;
  const reason = end !== 'success' && (outcome.message || t(UNEXPLAINED[end]));
  return (
    <ResultFrame
      picture={PICTURES[end]}
      title={t(titles[end])}
      tint={TINTS[end]}
      disableLeftIcon
      onRightPress={popToPop}
      actions={actions}
      footer={
        <View style={styles.foot}>
          <LinearGradientButton title={t(main.text)} onClick={main.onPress} />
        </View>
      }
    >
      {end !== 'failed' && !!spent && (
        <View style={styles.amount}>
          <Kerno points={spent} sign="-" size={28} style={styles.figure} />
        </View>
      )}
      {!!reason && <ResultMessage>{reason}</ResultMessage>}
      {children}
    </ResultFrame>
  );
}

const styles = StyleSheet.create({
  foot: { padding: scaled(16), paddingBottom: scaled(24) },
  amount: { alignItems: 'center', paddingBottom: scaled(12) },
  figure: { color: Colors.title_blue },
});
