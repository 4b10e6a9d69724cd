import { StyleSheet, View } from 'react-native';
import { Topbar } from '#/components/pages/Topbar';
import type { ApiAction } from '#/core/api/types';
import { pop } from '#/core/navigation';
import { t } from '#/core/translator';
import type { Prepared } from '#/features/accounts/state/records';
import { resetSoftTokenPin } from '#/features/auth/softToken/resetPin';
import { type Ends, useEnding } from '#/features/auth/verification/useEnding';
import { Verify } from '#/features/auth/verification/Verify';
import { Colors } from '#/themes/colors';

type Proof = { sessionId?: string; tokenTransaction?: string; otpInput: string };
type Props = {
  verifyCard: Prepared;
  request: (proof: Proof) => ApiAction<unknown>;
  refused: string;
  done: () => void;
} & Pick<Ends<unknown>, 'changed'>;

/** Has the customer prove what is to be done with a card. It ends over the screen that asked for it. */
export function Confirmation({ verifyCard, request, refused, done, changed }: Props) {
  const { complete, busy } = useEnding();
  const { sessionId, tokenTransaction } = verifyCard;
  const prove = (otpInput = '') =>
    complete(
      { request: () => request({ sessionId, tokenTransaction, otpInput }) },
      { words: { refused }, result: done, changed, leave: pop },
    );
  return (
    <View style={styles.page}>
      <Topbar title={t('application.verify')} />
      <Verify data={verifyCard} loading={busy} onComplete={prove} resetPin={resetSoftTokenPin} />
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: Colors.white } });
