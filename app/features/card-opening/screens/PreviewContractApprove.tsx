import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { EventTracker } from '#/analytics/EventTracker';
import { ConfirmButton } from '#/components/buttons/ConfirmButton';
import { PdfView } from '#/components/documents/PdfView';
import { TermsCheckRow } from '#/components/fields/TermsRow';
import { LookupNote } from '#/components/messages/Loaded';
import { Page } from '#/components/pages/Page';
import type { Failure, Outcome } from '#/core/api/types';
import { useAsk } from '#/core/ask';
import { callHotline } from '#/core/hotline';
import { useLookup } from '#/core/load';
import { navigate, pop, popToPop, push } from '#/core/navigation';
import type { ScreenProps } from '#/core/routes';
import { t } from '#/core/translator';
import { Utils } from '#/core/utils';
import { reloadCards } from '#/features/cards/card';
import { useEnding } from '#/flows/verification/useEnding';
import { Colors } from '#/themes/colors';
import { scaled } from '#/themes/scale';
import { FLOWS } from '../flows';
import { issuanceEvents } from '../issuanceEvents';
import { callBank, findBranch, openOf, reasonOf, tellWays, wordsOf } from '../notices';
import type { IssuedCard } from '../records';
import type { CardOpeningRoutes } from '../routes';
import { preApproveOperations } from '../state/preApprove';

const AGREED = { data: 'credit card', status: 'AGREED' };

/** The bank has refused the card: nothing here can be signed any more. */
const tellNotIssued = (failure: Failure) => {
  EventTracker.log('cardservice_cc_open_credit_card_fail_screenview');
  const leave = (text: string, leadsTo: string, go: () => void) => () => {
    issuanceEvents.tapped('cardservice_cc_open_credit_card_fail_tap', text, leadsTo);
    popToPop();
    go();
  };
  tellWays(
    t('pre_approve.open_card_online_menu.error_title'),
    reasonOf(failure),
    [
      { ...findBranch, go: leave(t(findBranch.text), 'ATMScreen', findBranch.go) },
      { ...callBank, go: leave(t(callBank.text), 'HomeScreen', callHotline) },
    ],
    leave(t('action.action_close'), 'HomeScreen', () => {}),
  );
  return true;
};

/** The contract of a card, to be read before it is signed with the customer's face. */
export default function PreviewContractApprove({ route }: ScreenProps<CardOpeningRoutes['PreviewContractApprove']>) {
  const { order, prepared } = route.params;
  const { contractContent = '', termMappingId = '', tranSn = '' } = prepared;
  const terms = useLookup(termMappingId, preApproveOperations.getTermMappingIdForPreApprove);
  const linkTerm = terms.data?.content;
  const [isShown, setShown] = useState(false);
  const [agrees, setAgrees] = useState(false);
  const [ask, asking] = useAsk();
  const { complete, busy } = useEnding();
  const isReadable = isShown && !!linkTerm;

  /** The application is worth nothing without its agreement: it is prepared anew from the summary. */
  const giveUp = (outcome: Outcome<unknown>) => {
    pop();
    // The bank's own reason has been told already.
    if (outcome.ok || !outcome.failure.message) Utils.toast(t('application.interrupted'));
  };
  const sign = async () => {
    const agreement = await ask(preApproveOperations.confirmTermTNC(termMappingId, AGREED), { repeatable: true });
    if (!agreement.ok || Number(agreement.data?.status) !== 200) return giveUp(agreement);
    const transaction = await ask(preApproveOperations.makeTransPreApprove({ tranSn }), { repeatable: true });
    const authVerificationId = transaction.ok && transaction.data?.authVerificationId;
    if (!authVerificationId) return giveUp(transaction);
    complete<IssuedCard>(
      {
        authVerificationId,
        provedFirst: true,
        request: () => FLOWS.preApproved.complete(order, { authVerificationId, tranSn }),
      },
      {
        proof: ({ data }) => data?.cardId,
        takesRefusal: tellNotIssued,
        // The contract is still there to be signed.
        notProved: () => {},
        left: () => navigate('HomeScreen'),
        changed: () => void reloadCards(),
        result: ({ data }) =>
          push(FLOWS.preApproved.result, {
            order,
            completeCard: { cardId: data?.cardId, isActivated: data?.active },
          }),
        open: openOf(order),
        words: wordsOf(order),
        away: { refused: t('pre_approve.preview_contract.not_signed') },
      },
    );
  };
  return (
    <Page
      title={t('pre_approve.preview_contract.term_title')}
      subTitle={t('pre_approve.preview_contract.term_sub_title')}
    >
      <PdfView uri={contractContent} onLoad={() => setShown(true)} />
      <View pointerEvents={busy || asking ? 'none' : 'auto'} style={styles.foot}>
        <LookupNote from={terms} />
        <TermsCheckRow
          termString="pre_approve.preview_contract.btn_confirm"
          output={setAgrees}
          disableCheckbox={!isReadable}
          clickRule={() => linkTerm && push('PreViewTermPreApprove', { linkTerm })}
        />
      </View>
      <ConfirmButton
        text={t('application.title_confirm')}
        loading={busy || asking}
        disabled={!isReadable || !agrees}
        onPress={sign}
      />
    </Page>
  );
}

const styles = StyleSheet.create({
  foot: { paddingHorizontal: scaled(20), borderTopWidth: 1, borderTopColor: Colors.line },
});
