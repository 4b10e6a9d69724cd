import { StyleSheet, View } from 'react-native';
import { Topbar } from '#/components/pages/Topbar';
import { resetSoftTokenPin } from '#/features/auth/softToken/resetPin';
import { Verify } from '#/features/auth/verification/Verify';
import { Colors } from '#/themes/colors';
import type { VerifyChallenge } from '../state/records';

type Props = { title: string; challenge: VerifyChallenge; busy: boolean; onProof: (code?: string) => void };

/** Where the customer proves what is to happen with an overdraft. */
export const ProofPage = ({ title, challenge, busy, onProof }: Props) => (
  <View style={styles.page}>
    <Topbar title={title} isBottomSubLayout />
    <Verify data={challenge} loading={busy} onComplete={onProof} resetPin={resetSoftTokenPin} />
  </View>
);

/** What the bank knows a proof by. */
export const proofOf = ({ tokenTransaction, sessionId }: VerifyChallenge, otpInput?: string) => ({
  tokenTransaction,
  sessionId: sessionId || '0',
  otpInput,
});

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: Colors.white } });
