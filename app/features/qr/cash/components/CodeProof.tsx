import { View } from 'react-native';
import { Topbar } from '#/components/pages/Topbar';
import { t } from '#/core/translator';
import { Verify } from '#/flows/verification/Verify';
import { Colors } from '#/themes/colors';
import type { CashCodeChallenge } from '../state';

type Props = {
  challenge: CashCodeChallenge;
  /** What the code is for. */
  text?: string;
  busy: boolean;
  onProof: (proof: string) => void;
};

/** Where the customer answers what the bank has asked for. */
export const CodeProof = ({ challenge, text, busy, onProof }: Props) => (
  <View style={{ flex: 1, backgroundColor: Colors.white }}>
    <Topbar title={t('application.verify')} />
    <Verify data={challenge} desOtp={text} loading={busy} onComplete={(proof) => proof && onProof(proof)} />
  </View>
);

/** An answer as the bank takes it. */
export const proofOf = ({ tokenTransaction, sessionId }: CashCodeChallenge, otpInput: string) => ({
  tokenTransaction,
  sessionId: sessionId || '0',
  otpInput,
});
