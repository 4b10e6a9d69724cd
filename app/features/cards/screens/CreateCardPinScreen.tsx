/*
 * Takes a new card PIN in two passes on one keypad: the first entry is checked and kept in state,
 * the second must equal it. A matching PIN is encrypted first, then a card challenge is obtained,
 * and the verification screen receives the sealed text together with the challenge. Refused
 * entries are counted within a pass, and the count starts at zero again whenever a pass is
 * accepted or the entry starts over.
 */
import { useRef, useState } from 'react';
import { PinCode, type PinCodeHandle } from '#/components/codes/PinCode';
import { useBackKey } from '#/components/hooks/useNoWayBack';
import { usePause } from '#/components/hooks/usePause';
import { Page } from '#/components/pages/Page';
import { Config } from '#/core/config';
import { RSA } from '#/core/crypto';
import { navigate, pop, popDownTo, push } from '#/core/navigation';
import type { ScreenProps } from '#/core/routes';
import { type TextKey, t } from '#/core/translator';
import { Utils } from '#/core/utils';
import type { CardsRoutes } from '../routes';
import { useCardChallenge } from '../useCardChallenge';

/** The PIN as only the card service can read it; nothing when it cannot be sealed. */
const seal = (pin: string) =>
  RSA.encrypt(pin, Config.CARD_ENCRYPT_KEY).then(
    (sealed) => sealed.replace(/[\r\n]/g, ''),
    () => '',
  );

/** A new PIN for a card: chosen, and entered once more. It leaves this screen sealed. */
export default function CreateCardPinScreen({ route }: ScreenProps<CardsRoutes['CreateCardPinScreen']>) {
  const { creditItem } = route.params;
  const isCredit = creditItem.cardType === 'C';
  const isEasy = isCredit ? Utils.isInValidPinCodeV1 : Utils.isInValidPinCodeV2;
  // An empty string means the first pass; the title, the back action and enter() all tell the
  // passes apart by it.
  const [first, setFirst] = useState('');
  const [mistakes, setMistakes] = useState(0);
  const [confirmed, setConfirmed] = useState(false);
  const [challenge, busy] = useCardChallenge();
  const pad = useRef<PinCodeHandle>(null);
  const pause = usePause();

  const restart = (kept: string) => {
    setFirst(kept);
    setMistakes(0);
    return pad.current?.newAttempt();
  };
  // Once the PIN is on its way, going back gives up all of it.
  const goBack = first && !confirmed ? () => void restart('') : undefined;
  useBackKey(() => goBack?.(), !!goBack);
  const refuse = (reason: TextKey) => {
    // The state still holds the count before this refusal, hence the + 1: with a limit of 3, the
    // third refusal finds mistakes at 2 and is the last.
    const isLast = mistakes + 1 >= Config.CARDPINSTFailMaxCount;
    setMistakes(mistakes + 1);
    void pad.current?.newAttempt();
    if (!isLast) return Utils.showAlertClose(t(reason));
    Utils.showActionAlert({
      message: t('account.create_card_pin.popup_failed_all'),
      actionTex1: t('account.create_card_pin.popup_oke'),
      action1: () => {
        pop();
        navigate('SettingCard', { creditItem });
      },
      actionTex2: t('account.create_card_pin.popup_close'),
      action2: () => popDownTo('CreditAcountScreen'),
      disableTouchOutSide: true,
    });
  };
  const enter = async (pin: string) => {
    // In the first pass this compares with an empty string and stays false. A match takes goBack
    // away before the pause begins.
    setConfirmed(pin === first);
    await pause(300);
    if (!first) return isEasy(pin) ? refuse('account.create_card_pin.popup_invalid_pin_content') : restart(pin);
    if (pin !== first) return refuse('account.create_card_pin.popup_not_correct_content');
    // seal() turns a failed encryption into an empty string instead of rejecting, so the check
    // below is the only error path needed here.
    const newPin = await seal(pin);
    if (newPin) await challenge((verifyCard) => push('VerifyCreatePinCard', { creditItem, verifyCard, newPin }));
    else Utils.showAlertClose(t('account.create_card_pin.popup_failed_content'));
    // Runs after success and failure alike, so whoever comes back from the verification screen
    // begins with the first pass.
    await restart('');
    setConfirmed(false);
  };
  return (
    <Page title={t('account.create_card_pin.title')} onBack={goBack}>
      <PinCode
        ref={pad}
        status="enter"
        showSubTitle
        passwordLength={isCredit ? 4 : 6}
        sentenceTitle={t(first ? 'account.create_card_pin.sub_title_confirm' : 'account.create_card_pin.sub_title')}
        loading={busy}
        endProcess={enter}
      />
    </Page>
  );
}
