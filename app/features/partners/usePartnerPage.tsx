import { useEffect, useRef } from 'react';
import type { Body } from '#/core/api/types';
import { useAsk } from '#/core/ask';
import { Config } from '#/core/config';
import { push } from '#/core/navigation';
import { useEvent } from '#/core/useEvent';
import { marketPlacePartnerInfo } from './marketPlace';
import { type ConsentHandle, MarketPlaceConsentModal, MarketPlaceOpenFailModal, type NoticeHandle } from './notices';

/** Time for the consent to go before the next notice comes. */
const CLOSING = 500;

type Target = { appName?: string; goHome?: boolean };

/** The way to a partner's page: the question to the bank, then the page or a word on why not. */
export function usePartnerPage() {
  const consent = useRef<ConsentHandle>(null);
  const failure = useRef<NoticeHandle>(null);
  const telling = useRef<ReturnType<typeof setTimeout>>(undefined);
  /** Which consent holds: an answer that comes after it was withdrawn opens nothing. */
  const given = useRef(0);
  const [ask, isLoading] = useAsk();
  useEffect(() => () => clearTimeout(telling.current), []);
  useEvent(Config.EVENT_NAMES.session_locked, () => consent.current?.hide());

  async function open(body: Body, target: Target = {}, delay = CLOSING) {
    const own = given.current;
    const answer = await ask(marketPlacePartnerInfo(body), { tellsTimeout: true, tellsRefusal: true, leadsOn: true });
    if (own !== given.current) return;
    consent.current?.hide();
    if (answer.ok && answer.data) return push('MarketPlacePartnerScreen', { partnerInfo: answer.data, ...target });
    const reason = !answer.ok && answer.failure.answered ? answer.failure.message : undefined;
    telling.current = setTimeout(() => failure.current?.show(reason), delay);
  }
  return {
    consent,
    failure,
    isLoading,
    open,
    askConsent: (partnerName?: string) => consent.current?.show(partnerName),
    closeConsent: () => consent.current?.hide(),
    withdraw() {
      given.current += 1;
    },
  };
}

type Props = {
  page: Pick<ReturnType<typeof usePartnerPage>, 'consent' | 'failure' | 'isLoading' | 'withdraw'>;
  /** What the consent says, where it does not name the partner. */
  content?: string;
  onAgree?: () => void;
};

/** The two notices that the way may show, for the screen that it starts from. */
export const PartnerNotices = ({ page, content, onAgree }: Props) => (
  <>
    <MarketPlaceConsentModal
      ref={page.consent}
      content={content}
      isLoading={page.isLoading}
      onConfirm={onAgree}
      onClose={page.withdraw}
      onBackdropPress
    />
    <MarketPlaceOpenFailModal ref={page.failure} onBackdropPress />
  </>
);
