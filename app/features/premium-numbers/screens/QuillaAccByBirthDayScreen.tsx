import { usePreventRemove } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';
import { EventTracker } from '#/analytics/EventTracker';
import { useVisit } from '#/components/hooks/useVisit';
import { useAsk } from '#/core/ask';
import { pop, replace } from '#/core/navigation';
import type { ScreenProps } from '#/core/routes';
import { t } from '#/core/translator';
import { accountOperations } from '#/features/accounts/state/account';
import { uniqueId } from '#/platform/device';
import { BirthdayNumbers } from '../components/BirthdayNumbers';
import { showRefusedOpening } from '../openingEnds';
import type { PremiumNumberRecord } from '../records';
import type { PremiumNumbersRoutes } from '../routes';

const RETRIES = 3;

/** A newcomer's birthday as the number of a first account, which opens at once. */
export default function QuillaAccByBirthDayScreen({
  route,
}: ScreenProps<PremiumNumbersRoutes['QuillaAccByBirthDayScreen']>) {
  const { quillaInit, isEkyc } = route.params;
  const [ask, busy] = useAsk();
  const retries = useRef(RETRIES);
  // Whoever left now would not learn whether they have an account.
  usePreventRemove(busy, () => {});
  // The way on opens with the way back, when the screen is drawn anew.
  const [end, setEnd] = useState<{ follow: () => void }>();
  useEffect(() => {
    if (busy || !end) return;
    setEnd(undefined);
    end.follow();
  }, [busy, end]);
  useVisit(route.key, () =>
    EventTracker.log('quilla_birthday_account_apprb_enter_screenview', {
      data: { screen_id: `id_${route.name}`, screen_name: route.name },
    }),
  );

  const open = async ({ accountNo, fee, type }: PremiumNumberRecord, startAgain: () => void) => {
    const accountInfo = { accountNo, ...fee, type };
    const wish = { deviceId: uniqueId(), accountInfo };
    const answer = await ask(accountOperations.openBirthdayAccount(wish), { tellsTimeout: true });
    EventTracker.log('ekyc_select_nice_account', {
      data: {
        status: answer.ok ? 'SUCCESS' : 'FAIL',
        object_name: t('quilla.selectNumber'),
        object_id: answer.ok ? 'id_OpenAccountSuccess' : 'id_OpenAccountResult',
        previous_screen_name: 'OpenAccountSelect',
      },
    });
    if (answer.ok) {
      const opened = { openAccountCompleted: answer.data, isEkyc, isQuilla: true };
      return setEnd({ follow: () => replace('OpenAccountSuccess', opened) });
    }
    const again = () => {
      retries.current -= 1;
      void open({ accountNo, fee, type }, startAgain);
    };
    const ways = { isEkyc, retry: retries.current > 0 ? again : undefined, otherNumber: startAgain };
    setEnd({ follow: () => showRefusedOpening(answer.failure, ways) });
  };
  return (
    <BirthdayNumbers
      dob={quillaInit?.dob}
      texts={{
        none: 'quilla.listInterupt',
        notFound: 'quilla.accountEmpty',
        back: 'quilla.openNormalAccount',
        confirm: 'quilla.selectNumber',
      }}
      onBack={pop}
      onConfirm={open}
      busy={busy}
    />
  );
}
