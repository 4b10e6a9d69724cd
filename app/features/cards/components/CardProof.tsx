import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Topbar } from '#/components/pages/Topbar';
import type { ApiAction } from '#/core/api/types';
import { pop } from '#/core/navigation';
import { t } from '#/core/translator';
import { Utils } from '#/core/utils';
import type { Prepared } from '#/features/accounts/state/records';
import { resetSoftTokenPin } from '#/features/auth/softToken/resetPin';
import { usePayment } from '#/features/auth/verification/usePayment';
import { Verify } from '#/features/auth/verification/Verify';
import { Colors } from '#/themes/colors';
import { forgetCardAnswers, reloadCards } from '../card';

export type Proof = { sessionId?: string; tokenTransaction?: string; otpInput: string };

type Props<Answer> = {
  /** What the bank wants to be proved for this very change. */
  verifyCard: Prepared;
  request: (proof: Proof) => ApiAction<Answer>;
  /** Nothing changes that the list of cards shows. */
  listStays?: boolean;
  /** The screen underneath is on top again, and shows what the bank now says of the card. */
  onDone: (answer: Answer) => void;
  callbackNotSetupSoftToken?: () => void;
};

/** Has the customer prove a change of a card, and carries it out. A wrong code can be typed again. */
export function CardProof<Answer>({ verifyCard, request, listStays, onDone, ...told }: Props<Answer>) {
  const { pay, busy } = usePayment();
  const [leaving, setLeaving] = useState(false);
  const prove = async (otpInput = '') => {
    const { sessionId, tokenTransaction } = verifyCard;
    const ended = await pay({ request: () => request({ sessionId, tokenTransaction, otpInput }) });
    if (!ended || ended.end === 'refusedCode') return;
    setLeaving(true);
    if (!listStays) await reloadCards();
    pop();
    forgetCardAnswers();
    if (ended.end === 'unknown') Utils.showAlertClose(t('cards.outcome_unknown'));
    if (ended.end === 'done' || ended.end === 'accepted') onDone(ended.answer);
  };
  return (
    <View style={styles.page}>
      <Topbar title={t('application.verify')} />
      <Verify {...told} data={verifyCard} loading={busy || leaving} onComplete={prove} resetPin={resetSoftTokenPin} />
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: Colors.white } });
