import type { UnderWayParams } from '#/components/results/UnderWay';
import { Config } from '#/core/config';
import type { Away } from '#/core/hold';
import { navigate } from '#/core/navigation';
import { type TextKey, t } from '#/core/translator';

export type Place = {
  /** As it stands on the page itself. */
  name: TextKey;
  /** On the button that leads there, where the name alone would not do. */
  see?: TextKey;
  open: () => void;
  /** Of an order that is found there: what the customer reads while nobody knows, and once it is done. */
  unknown?: TextKey;
  done?: TextKey;
};

/** Where an order stands from the very moment when the bank has it, also one that leaves tomorrow. */
const PLACES = {
  accounts: {
    name: 'account.title',
    see: 'outcome.see_accounts',
    open: () => navigate('AccountScreen'),
    unknown: 'application.mess_timeout',
  },
  schedules: {
    name: 'transfer.manager_transfer',
    see: 'saving.see_schedules',
    open: () => navigate('ManagerTransfer'),
    unknown: 'outcome.plan_open',
    done: 'application.message_schedule_success',
  },
  savings: { name: 'product.saving', see: 'saving.see_savings', open: () => navigate('SaveScreen') },
  cards: { name: 'account.title_credit_screen', see: 'card_credit.detail_card', open: () => navigate('CreditScreen') },
  cashCodes: {
    name: 'cash_by_code.manager',
    open: () => navigate('ManagerListCashByCode'),
    done: 'cash_by_code.create_success',
  },
  virtualAccounts: { name: 'manager_va.menu1', open: () => navigate('ManagerVaScreen', {}) },
  sharing: { name: 'share_noti.manage_share_noti', open: () => navigate('ShareNotiManager') },
  settings: { name: 'main.setting', see: 'setting.see_settings', open: () => navigate('SettingScreen') },
  requests: { name: 'optrans.tracing_management', open: () => navigate('MessageScreen') },
  messages: { name: 'investigate.inbox', open: () => navigate('InvestigateInboxScreen') },
} satisfies Record<string, Place>;

/** For as long as nobody knows how an order ended: what it was, and where the customer sees what has become of it. */
export type Open = Pick<UnderWayParams, 'facts' | 'hotline'> &
  (
    | {
        at: keyof typeof PLACES | Place;
        /** Says it better than the usual words of the place. The first sentence is the headline. */
        unknown?: string;
      }
    /** No page of the app shows it: the customer can only ask the bank. */
    | { at: 'nowhere'; unknown: string }
    /** Nothing is changed, only shown: it waits for the customer, and without an answer there is nothing to look for. */
    | { at: 'nothing'; unknown?: undefined }
  );

/** What the customer reads of a change that moves no money. */
export type Words = {
  refused: string;
  /** For a change without a receipt of its own. */
  done?: string;
};

function placeOf({ at }: Open): Place | undefined {
  if (typeof at !== 'string') return at;
  return at === 'nowhere' || at === 'nothing' ? undefined : PLACES[at];
}

/** At the next start there is no button that calls. */
export const withHotline = (text: string) =>
  text.includes(Config.phoneNumber) ? text : `${text} ${t('outcome.hotline', { phone: Config.phoneNumber })}`;

/** The same words on the page, after a lock and at the next start. */
export function awayFrom(open: Open, words?: Words): Away {
  const place = placeOf(open);
  const usual = place?.unknown ?? (words ? 'outcome.change_open' : 'outcome.payment_open');
  return {
    ...(words
      ? { done: words.done ?? t('outcome.changed'), refused: words.refused }
      : { done: t(place?.done ?? 'application.message_success'), refused: t('vefiry.not_paid') }),
    unknown:
      open.at === 'nowhere'
        ? withHotline(open.unknown)
        : (open.unknown ?? t(usual, { place: place ? t(place.name) : '' })),
    hotline: open.hotline ?? !place,
  };
}

/** `said` are the bank's own words of what it has only taken on. */
export function openPage(open: Open, words?: Words, said?: string): UnderWayParams {
  const place = placeOf(open);
  const { unknown, hotline } = awayFrom(open, words);
  return {
    title: unknown,
    message: said && unknown.includes(said) ? undefined : said,
    facts: open.facts,
    lookAt: place && { text: t(place.see ?? place.name), open: place.open },
    hotline,
  };
}
