import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { EventTracker } from '#/analytics/EventTracker';
import { useVisit } from '#/components/hooks/useVisit';
import { KindTabs } from '#/components/pages/KindTabs';
import { Topbar } from '#/components/pages/Topbar';
import type { ScreenProps } from '#/core/routes';
import { t } from '#/core/translator';
import { Colors } from '#/themes/colors';
import { activeTabWithInterpretationType } from '../codes';
import { ReadingPage } from '../components/ReadingPage';
import { programmeOf } from '../programme';
import { READINGS } from '../readings';
import type { PremiumNumbersRoutes } from '../routes';

/** A birthday read in three ways, each with numbers that suit it. */
export default function BirthReadings({ route }: ScreenProps<PremiumNumbersRoutes['FengshuiAccListScreen']>) {
  const { interpretationType, ...birth } = route.params;
  const programme = programmeOf(route.name);
  const [kind, setKind] = useState<string>(READINGS[activeTabWithInterpretationType(interpretationType)]!.accType);
  /** Pages that were opened stay as the customer left them. */
  const [opened, setOpened] = useState([kind]);
  useVisit(route.key, () =>
    EventTracker.log('quilla_select_phongthuy_screenview', {
      data: programme.isNewcomer
        ? { screen_id: `id_${route.name}` }
        : { screen_name: route.name, previous_screen_name: 'QuillaConfirmInfoScreen' },
    }),
  );
  const show = (next: string) => {
    setKind(next);
    if (!opened.includes(next)) setOpened([...opened, next]);
  };
  return (
    <View style={styles.page}>
      <Topbar title={t('quilla.quillaAccount')} {...programme.bar} />
      <KindTabs tabs={READINGS.map(({ accType, name }) => [accType, t(name)])} value={kind} onChange={show} />
      {READINGS.filter(({ accType }) => opened.includes(accType)).map((reading) => (
        <View key={reading.accType} style={reading.accType === kind ? styles.shown : styles.hidden}>
          <ReadingPage reading={reading} birth={birth} programme={programme} />
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.ground },
  shown: { flex: 1 },
  hidden: { display: 'none' },
});
