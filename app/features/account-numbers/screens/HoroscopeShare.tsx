import { type ComponentRef, useEffect, useEffectEvent, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { usePause } from '#/components/hooks/usePause';
import { Topbar } from '#/components/pages/Topbar';
import { pop } from '#/core/navigation';
import type { ScreenProps } from '#/core/routes';
import { useSelector } from '#/core/store';
import { t } from '#/core/translator';
import { sharePicture } from '#/platform/share';
import { snapshot } from '#/platform/snapshot';
import { Colors } from '#/themes/colors';
import { scaled } from '#/themes/scale';
import { NumberKeepsake } from '../components/NumberKeepsake';
import type { AccountNumbersRoutes } from '../routes';

/** The artwork has to be there before it is photographed. */
const DRAWN = 1000;

/** Shows the new number's picture and hands it to an app of the customer's choice. */
export default function HoroscopeShare({ route }: ScreenProps<AccountNumbersRoutes['HoroscopeShare']>) {
  const type = useSelector(({ fengshui }) => fengshui.type);
  const dob = useSelector(({ fengshui }) => fengshui.dob);
  const card = useRef<ComponentRef<typeof View>>(null);
  const pause = usePause();
  const share = useEffectEvent(async () => {
    await pause(DRAWN);
    const file = await snapshot(card.current).catch(() => undefined);
    if (!file) return;
    await sharePicture(file).catch(() => {});
    await pause(0);
    pop();
  });
  useEffect(() => void share(), []);
  return (
    <View style={styles.page}>
      <Topbar title={t('manager_va.title_photo')} />
      <NumberKeepsake ref={card} isHoros={type === 1} dob={dob} number={route.params.accountNumber} />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, gap: scaled(16), paddingBottom: scaled(24), backgroundColor: Colors.ground },
});
