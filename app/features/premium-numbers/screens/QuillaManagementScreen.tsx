import { EventTracker } from '#/analytics/EventTracker';
import { useVisit } from '#/components/hooks/useVisit';
import { LazyTabs } from '#/components/pages/LazyTabs';
import { Page } from '#/components/pages/Page';
import { navigate, pop } from '#/core/navigation';
import type { ScreenProps } from '#/core/routes';
import { t } from '#/core/translator';
import { HeldNumbers } from '../components/HeldNumbers';
import type { PremiumNumbersRoutes } from '../routes';

const TABS = [
  ['PENDING', 'quilla.pending'],
  ['SUCCESS', 'quilla.open_success'],
  ['OVERDUE', 'quilla.overdue'],
] as const;

/** The customer's numbers: those that wait for their payment, those that are open, and those that were let go. */
export default function QuillaManagementScreen({ route }: ScreenProps<PremiumNumbersRoutes['QuillaManagementScreen']>) {
  const { backScreenName, kind: startAt } = route.params ?? {};
  const viewed = () =>
    EventTracker.log('quilla_manage_account_apprb_enter_screenview', {
      data: { screen_name: route.name, previous_screen_name: 'QuillaCategoriesScreen' },
    });
  useVisit(route.key, viewed);
  return (
    <Page ground title={t('quilla.manager')} onBack={() => (backScreenName ? navigate(backScreenName) : pop())}>
      <LazyTabs
        startAt={startAt}
        tabs={TABS.map(([kind, name]) => [kind, t(name), <HeldNumbers key={kind} status={kind} />])}
        onChange={viewed}
      />
    </Page>
  );
}
