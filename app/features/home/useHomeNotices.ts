import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useAsk } from '#/core/ask';
import { storeService } from '#/core/storage/storeService';
import { dispatch, getState, useSelector } from '#/core/store';
import { userOperations } from '#/core/user/state';
import { Utils } from '#/core/utils';
import { needsIdentityUpdate } from '#/features/settings/identityBadge';
import { type HomeNotice, settingOperations } from '#/features/settings/state';
import { watchAppState } from '#/platform/appState';

const KINDS = ['identity', 'popup', 'advance'] as const;
type Kind = (typeof KINDS)[number];

/** Any of these is something to read or to see. What else an answer holds shows nothing. */
const SHOWN = ['title', 'content', 'shortContent', 'htmlContent', 'imageUrl', 'voucherCode'] as const;
const isNotice = (notice: HomeNotice | null) => SHOWN.some((field) => notice?.[field]);

/** Which pop-ups the customer has closed on that day; the phone remembers it over a restart. */
function useClosed(day: string) {
  const customer = useSelector(({ user }) => user.cifNo);
  /** Nothing until the phone has been asked. */
  const [kept, setKept] = useState<string>();
  useEffect(() => {
    storeService.getFistShowWarning().then(
      (text) => setKept(text ?? ''),
      () => setKept(''),
    );
  }, []);
  const own = `${customer} ${day}`;
  const closed = kept?.startsWith(own) ? kept.slice(own.length).trim().split(' ') : [];
  return {
    closed: kept === undefined ? undefined : (closed as Kind[]),
    close(kind: Kind) {
      const next = [own, ...closed, kind].join(' ');
      setKept(next);
      void storeService.setFistShowWarning(next);
    },
  };
}

/** The home draws them once it is in front. */
const QUIETLY = { tellsTimeout: true, anywhere: true };

const visitNow = () => ({ day: Utils.currentDateToStringServerDate() });

/** What the bank wants to say on the home, once a day each: its own pop-up, a notice, and that papers are out of date. */
export function useHomeNotices(isLocked: boolean) {
  const isFocused = useIsFocused();
  const popup = useSelector(({ setting }) => setting.dataPopupT24);
  const advance = useSelector(({ setting }) => setting.dataAdvance);
  const person = useSelector(({ user }) => user.dataPerson);
  /** Another one each time that the customer comes back to the app. */
  const [visit, setVisit] = useState(visitNow);
  const { closed, close } = useClosed(visit.day);
  const asked = useRef<object>(undefined);
  const [ask] = useAsk();
  useEffect(() => watchAppState({ onActive: () => setVisit(visitNow()) }), []);

  const load = useEffectEvent(async () => {
    const isSaid = isNotice(popup) || isNotice(advance) || closed?.includes('popup') || closed?.includes('advance');
    if (isSaid || asked.current === visit) return;
    asked.current = visit;
    const { activeCode, cifNo } = getState().user;
    const loginNumber = await Utils.getNumberOfLogin(cifNo);
    const quiet = { hideError: true };
    const answer = await ask(settingOperations.getPopupT24({ activeCode, loginNumber }, quiet), QUIETLY);
    if (!answer.ok || isNotice(getState().setting.dataPopupT24)) return;
    await ask(settingOperations.getDataAdvance({ activeCode }, quiet), QUIETLY);
  });
  const isReady = isFocused && !isLocked && !!closed;
  useEffect(() => {
    if (isReady) void load();
  }, [isReady, visit]);

  useEffect(() => {
    if (!isLocked) void ask(userOperations.getNewInfoUser(undefined, { hideError: true }), QUIETLY);
  }, [isLocked, ask]);
  useEffect(() => () => void dispatch(settingOperations.resetDataAdvance()), []);

  const waiting = {
    identity: !!person && needsIdentityUpdate(person),
    popup: isNotice(popup),
    advance: isNotice(advance),
  };
  /** One at a time. */
  const shown = isReady ? KINDS.find((kind) => waiting[kind] && !closed.includes(kind)) : undefined;
  return { shown, popup, advance, close };
}
