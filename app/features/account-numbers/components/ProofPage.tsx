import { StyleSheet, View } from 'react-native';
import { Topbar } from '#/components/pages/Topbar';
import { t } from '#/core/translator';
import { resetSoftTokenPin } from '#/features/auth/softToken/resetPin';
import { Verify } from '#/features/auth/verification/Verify';
import { Colors } from '#/themes/colors';
import type { VaVerificationData } from '../state/fengshui';

type Props = { proof: VaVerificationData; busy: boolean; onProof: (code?: string) => unknown };

/** Where the customer proves a change that the bank has prepared. */
export const ProofPage = ({ proof, busy, onProof }: Props) => (
  <View style={styles.page}>
    <Topbar title={t('application.verify')} />
    <Verify data={proof} loading={busy} onComplete={onProof} resetPin={resetSoftTokenPin} />
  </View>
);

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: Colors.white } });
