/*
 * Puts received and sent gifts into two tabs of one page, received first. The screen reads no
 * route params, holds no state and passes the two list components nothing but their keys.
 */
import { LazyTabs } from '#/components/pages/LazyTabs';
import { Page } from '#/components/pages/Page';
import { t } from '#/core/translator';
import { LuckyMoneyHistoryReceived, LuckyMoneyHistorySent } from '../GiftHistory';

/** The gifts that the customer was given, and those that the customer gave. */
export default function LuckyMoneyHistory2024() {
  return (
    <Page
      ground
      title={t('lucky_money_2024.lucky_money_lowercase')}
      subTitle={t('lucky_money_2024.lucky_money_history')}
    >
      <LazyTabs
        tabs={[
          ['LuckyMoneyHistoryReceived', t('lucky_money_2024.received'), <LuckyMoneyHistoryReceived key="received" />],
          ['LuckyMoneyHistorySent', t('lucky_money_2024.sent'), <LuckyMoneyHistorySent key="sent" />],
        ]}
      />
    </Page>
  );
}
