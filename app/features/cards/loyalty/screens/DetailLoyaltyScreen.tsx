/*
 * Joins the two tabs of a card's rewards, exchange and history. The state of the points is held
 * here, above the tabs, so that a change to the exchange tab can reload what ExchangePoint shows.
 */
import { LazyTabs } from '#/components/pages/LazyTabs';
import { Page } from '#/components/pages/Page';
import type { ScreenProps } from '#/core/routes';
import { t } from '#/core/translator';
import { CARD_STATUS } from '../../codes/cardDetail';
import { ExchangePoint } from '../components/ExchangePoint';
import { HistoryTab } from '../components/HistoryTab';
import { UnConditional } from '../components/UnConditional';
import type { CardLoyaltyRoutes } from '../routes';
import { usePoint } from '../usePoint';

/**
 * The type admits null and undefined so that a missing status can be looked up; it is simply not
 * found.
 */
const ELIGIBLE: readonly (string | null | undefined)[] = [CARD_STATUS.CARD_OK, CARD_STATUS.CUSTOMER_BLOCK];

/** The rewards of one credit card: its points for money, and where they came from. */
export default function DetailLoyaltyScreen({ route }: ScreenProps<CardLoyaltyRoutes['DetailLoyaltyScreen']>) {
  // Opened without a card, the screen starts at the history, and the exchange tab shows
  // UnConditional.
  const { creditItem } = route.params ?? {};
  const isEligible = ELIGIBLE.includes(creditItem?.status);
  // A hook has to run on every render, so without a card it gets an empty record, with isEligible
  // false.
  const state = usePoint(creditItem ?? {}, isEligible);
  return (
    <Page ground title={t('account.card_payment.detail_card')} subTitle={t('account.card_payment.Loyalty')}>
      <LazyTabs
        onChange={(tab) => tab === 'exchange-point' && state.reload()}
        startAt={creditItem ? 'exchange-point' : 'history'}
        tabs={[
          [
            'exchange-point',
            t('loyalty.exchange_point'),
            creditItem && isEligible ? (
              <ExchangePoint key="points" creditItem={creditItem} state={state} />
            ) : (
              <UnConditional key="points" />
            ),
          ],
          ['history', t('account.card_payment.history'), <HistoryTab key="history" cardId={creditItem?.cardId} />],
        ]}
      />
    </Page>
  );
}
