import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import type { AppsflyerEvent } from '#/analytics/AppsflyerEventName';
import { AppsflyerTracker, type AttributionData } from '#/analytics/AppsflyerTracker';
import { Loader } from '#/components/basics/Loading';
import { reasonIn } from '#/core/answers';
import type { Failure } from '#/core/api/types';
import { callHotline } from '#/core/hotline';
import { push } from '#/core/navigation';
import { t } from '#/core/translator';
import { useHandedOn } from '#/core/useEvent';
import { Utils } from '#/core/utils';
import { openLink } from '#/platform/links';
import { type CreditItem, isLockedCard, isSwitchable } from './card';
import { CARD_STATUS, safeUseLink } from './codes/cardDetail';
import { CardInfoSheet } from './components/CardInfoSheet';
import { CardNoticeModal } from './components/CardNoticeModal';
import { type LockReason, LockReasonSheet } from './components/LockReasonSheet';
import type { SecretCardData } from './routes';
import { useActivation, useCardChallenge } from './useCardChallenge';

const GESTURES = {
  lock_card: 'CREDIT_PAYMENT_INFO_CREDITCARD_TAP_BUTTON_LOCK',
  unlock_card: 'CREDIT_PAYMENT_INFO_CREDITCARD_TAP_BUTTON_UNLOCK',
  history: 'CREDIT_PAYMENT_INFO_CREDITCARD_TAP_BUTTON_HISTORY',
  info_card: 'CREDIT_PAYMENT_INFO_CREDITCARD_TAP_BUTTON_CARD_INFO',
} as const satisfies Record<string, AppsflyerEvent>;
export const tellGesture = (name: keyof typeof GESTURES, data: AttributionData = {}) =>
  AppsflyerTracker.logGestureEvent(GESTURES[name], data);

/** Whoever has lost a card needs somebody now, whatever the app can do. */
const tellNotLocked = (failure?: Failure) =>
  Utils.showActionAlert({
    message: [reasonIn(failure), t('cards.not_locked')].filter(Boolean).join('\n\n'),
    actionTex1: t('card_debit.call_support'),
    action1: () => callHotline(),
  });

/**
 * Activating, locking, unlocking and reading a card: each is proved first. The screen draws `dialogs` somewhere; the
 * card's data shows there too, unless the screen has another place for it.
 */
export function useCardActions(card: CreditItem, onSeen?: (infoCard: SecretCardData) => void) {
  const [challenge, busy] = useCardChallenge();
  const [activate, activating] = useActivation();
  const [locking, setLocking] = useState(false);
  const [reason, setReason] = useState<LockReason>();
  const [warning, setWarning] = useState(false);
  const [seen, setSeen] = useState<{ data: CreditItem; infoCard: SecretCardData }>();
  // Whoever comes back later has not proved again who they are.
  useFocusEffect(useCallback(() => () => setSeen(undefined), []));
  const show = useHandedOn('card data', (infoCard: SecretCardData, data: CreditItem) =>
    onSeen ? onSeen(infoCard) : setSeen({ data, infoCard }),
  );

  const changeLock = (status: string) =>
    challenge(
      (verifyCard, again) => push('LockCardOTPScreen', { creditItem: card, verifyCard, again, status, reason: status }),
      status === CARD_STATUS.UNLOCK ? { unlocks: true } : { failed: tellNotLocked },
    );
  const switchLock = () => {
    const locked = isLockedCard(card);
    const gesture = locked ? 'unlock_card' : 'lock_card';
    if (!isSwitchable(card)) {
      const text = t('account.card_payment.not_allowed_open_credit');
      Utils.toast(text);
      return tellGesture(gesture, { error_info: { error_message: text, error_data: text } });
    }
    tellGesture(gesture);
    if (locked)
      return Utils.confirm(t('application.title_alert_notification'), t('cards.unlock_question'), () =>
        changeLock(CARD_STATUS.UNLOCK),
      );
    setReason(undefined);
    setLocking(true);
  };
  const lock = () => {
    setLocking(false);
    if (reason) void changeLock(reason);
  };

  const showData = () => {
    tellGesture('info_card');
    setWarning(true);
  };
  const readData = () => {
    setWarning(false);
    void challenge((verifyCard) =>
      push('VerifyViewCard', { creditItem: card, verifyCard, onSeen: (infoCard) => show(infoCard, card) }),
    );
  };

  const dialogs = (
    <>
      <LockReasonSheet
        isShowDialog={locking}
        type={card.type}
        lockedValue={reason}
        onChange={setReason}
        setIsShowDialog={setLocking}
        onConfirm={lock}
      />
      <CardNoticeModal
        visible={warning}
        title={t('view_card.view_info_detail')}
        onContinue={readData}
        onTermPress={() => void openLink(safeUseLink)}
        onClose={() => setWarning(false)}
      />
      <CardInfoSheet data={card} {...seen} onClose={() => setSeen(undefined)} />
      <Loader modalVisible={busy || activating} />
    </>
  );
  return { activate: () => activate(card), switchLock, showData, dialogs };
}
