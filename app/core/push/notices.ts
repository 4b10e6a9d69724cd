import { deeplinkHandler } from '#/core/deepLinks/handler';
import { getScreenName, navigate, navigationRef, push, whenReady } from '#/core/navigation';
import { isBecomingCustomers, stage, whenJudged } from '#/core/session';
import { storeService } from '#/core/storage/storeService';
import { openPageForVisitor } from '#/core/webPage';
import { openLink } from '#/platform/links';
import type { Notice, SecondPushNotice } from '#/platform/push';
import { openInbox } from './inbox';
import { type Step, stepsOf } from './routing';
import { setDeeplinkFromNotification } from './support';

function take(step: Step) {
  if ('navigate' in step) {
    if (step.forSupport) setDeeplinkFromNotification(true);
    navigate(step.navigate, step.params);
  } else if ('push' in step) push(step.push, step.params);
  else if ('inbox' in step) setTimeout(() => openInbox(step.inbox), step.after ?? 0);
  else if ('pageForVisitor' in step) void openPageForVisitor(step.pageForVisitor);
  else if ('browser' in step) void openLink(step.browser);
  else deeplinkHandler.handleDeeplink(step.link);
}

const whenOpen = (follow: () => void) => whenReady(() => whenJudged(follow));

/** Follows a tapped notification, once. */
export function noticeTapped(notice: Notice) {
  const startedApp = !navigationRef.isReady();
  whenOpen(async () => {
    const isBusy = isBecomingCustomers();
    const isKnown = isBusy || stage() === 'customers' || Boolean(await storeService.getUserNameOrMobile());
    // A link waits by itself until the phone is the customer's own.
    for (const step of stepsOf(notice, { startedApp, isKnown, focused: getScreenName() }))
      if (!isBusy || 'link' in step) take(step);
  });
}

/** A message of the second push service opens in the inbox. */
export const secondPushOpened = (notification: SecondPushNotice) => whenOpen(() => openInbox({ notification }));
