import { ScrollView, StyleSheet } from 'react-native';
import { EventTracker } from '#/analytics/EventTracker';
import { Icon } from '#/components/basics/Icon';
import { Text } from '#/components/basics/Text';
import { Touchable } from '#/components/basics/Touchable';
import { useVisit } from '#/components/hooks/useVisit';
import { Loaded } from '#/components/messages/Loaded';
import { Page } from '#/components/pages/Page';
import { keptIn, useLoad } from '#/core/load';
import { push } from '#/core/navigation';
import type { ScreenProps } from '#/core/routes';
import { useSelector } from '#/core/store';
import { t } from '#/core/translator';
import { Colors } from '#/themes/colors';
import { scaled } from '#/themes/scale';
import { Corners } from '#/themes/sizes';
import { AccListSkeleton } from '../components/AccListSkeleton';
import { QuillaProductCard } from '../QuillaProductCard';
import type { PremiumNumbersRoutes } from '../routes';
import { productCards } from '../rules';
import { quillaOperations } from '../state';

const TOLD = {
  TK_MIEN_PHI: 'quilla_birthday_account_tap_gesture',
  TK_TU_CHON: 'quilla_number_account_tap_gesture',
} as const;

/** The kinds of number that the bank offers, and the way to those that the customer has. */
export default function QuillaCategoriesScreen({ route }: ScreenProps<PremiumNumbersRoutes['QuillaCategoriesScreen']>) {
  const known = useSelector(({ quilla }) => quilla.quillaProductList);
  const products = keptIn(known, useLoad(quillaOperations.quillaGetProductConfig));
  useVisit(route.key, () => EventTracker.log('quilla_apprb_enter_screenview'));

  const manage = () => {
    EventTracker.log('quilla_manage_account_tap_gesture', {
      data: { object_name: t('quilla.titleManagerAccount'), object_id: 'id_QuillaManagementScreen' },
    });
    push('QuillaManagementScreen');
  };
  const onRegister = (chosen: PremiumNumbersRoutes['QuillaTNCScreen']) => {
    const event = TOLD[chosen.id as keyof typeof TOLD];
    if (event)
      EventTracker.log(event, { data: { object_name: t('quilla.open_now'), object_id: 'id_QuillaTNCScreen' } });
    push('QuillaTNCScreen', chosen);
  };
  return (
    <Page ground title={t('quilla.quillaAccount')}>
      <ScrollView contentContainerStyle={styles.content}>
        <Touchable onPress={manage} style={styles.manage}>
          <Icon name="icon-search" size={22} color={Colors.brand} />
          <Text style={styles.manageText}>{t('quilla.titleManagerAccount')}</Text>
          <Icon name="icon-detail" size={22} color={Colors.brand} />
        </Touchable>
        {!products.data && products.loading ? (
          <AccListSkeleton count={2} height={320} />
        ) : (
          <Loaded from={products} failed={t('quilla.api_fail')}>
            {(rows) =>
              productCards(rows).map((card) => <QuillaProductCard key={card.id} item={card} onTap={onRegister} />)
            }
          </Loaded>
        )}
      </ScrollView>
    </Page>
  );
}

const styles = StyleSheet.create({
  content: { gap: scaled(16), padding: scaled(16) },
  manage: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: scaled(12),
    minHeight: 56,
    paddingHorizontal: scaled(16),
    borderRadius: Corners.card,
    backgroundColor: Colors.white,
  },
  manageText: { flex: 1, fontWeight: '600' },
});
