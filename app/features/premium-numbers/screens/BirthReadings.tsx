import { EventTracker } from '#/analytics/EventTracker';
import { useVisit } from '#/components/hooks/useVisit';
import { LazyTabs } from '#/components/pages/LazyTabs';
import { Page } from '#/components/pages/Page';
import type { ScreenProps } from '#/core/routes';
import { t } from '#/core/translator';
import { activeTabWithInterpretationType } from '../codes';
import { ReadingPage } from '../components/ReadingPage';
import { programmeOf } from '../programme';
import { READINGS } from '../readings';
import type { PremiumNumbersRoutes } from '../routes';

/** A birthday read in three ways, each with numbers that suit it. */
export default function BirthReadings({ route }: ScreenProps<PremiumNumbersRoutes['FengshuiAccListScreen']>) {
  const { interpretationType, ...birth } = route.params;
  const programme = programmeOf(route.name);
  const viewed = () =>
    EventTracker.log('quilla_select_phongthuy_screenview', {
      data: programme.isNewcomer
        ? { screen_id: `id_${route.name}` }
        : { screen_name: route.name, previous_screen_name: 'QuillaConfirmInfoScreen' },
    });
  useVisit(route.key, viewed);
  const turned = () => programme.isNewcomer || viewed();
  return (
    <Page ground title={t('quilla.quillaAccount')} {...programme.bar}>
      <LazyTabs
        startAt={READINGS[activeTabWithInterpretationType(interpretationType)]?.accType}
        tabs={READINGS.map((reading) => [
          reading.accType,
          t(reading.name),
          <ReadingPage
            key={reading.accType}
            reading={reading}
            birth={birth}
            programme={programme}
            onActiveTab={turned}
          />,
        ])}
        onChange={turned}
      />
    </Page>
  );
}
