import { useEffect, useEffectEvent, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { EventTracker } from '#/analytics/EventTracker';
import { Icon } from '#/components/basics/Icon';
import { Text } from '#/components/basics/Text';
import { Touchable } from '#/components/basics/Touchable';
import { RetryNotice } from '#/components/messages/RetryNotice';
import { Topbar } from '#/components/pages/Topbar';
import type { Failure } from '#/core/api/types';
import { useAsk } from '#/core/ask';
import { push } from '#/core/navigation';
import { useSelector } from '#/core/store';
import { t } from '#/core/translator';
import { Colors } from '#/themes/colors';
import { scaled } from '#/themes/scale';
import { Corners } from '#/themes/sizes';
import { NumberSkeleton } from '../components/NumberSkeleton';
import { reasonOf } from '../notices';
import { QuillaProductCard } from '../QuillaProductCard';
import { productCards } from '../rules';
import { quillaOperations } from '../state';

const TOLD = {
  TK_MIEN_PHI: 'quilla_birthday_account_tap_gesture',
  TK_TU_CHON: 'quilla_number_account_tap_gesture',
} as const;

/** The kinds of number that the bank offers, and the way to those that the customer has. */
export default function QuillaCategoriesScreen() {
  const products = useSelector(({ quilla }) => quilla.quillaProductList);
  const [failure, setFailure] = useState<Failure>();
  const [ask, busy] = useAsk();
  const load = async () => {
    setFailure(undefined);
    const answer = await ask(quillaOperations.quillaGetProductConfig(), { tellsTimeout: true });
    if (!answer.ok) setFailure(answer.failure);
  };
  const open = useEffectEvent(load);
  useEffect(() => {
    EventTracker.log('quilla_apprb_enter_screenview');
    void open();
  }, []);

  const manage = () => {
    EventTracker.log('quilla_manage_account_tap_gesture', {
      data: { object_name: t('quilla.titleManagerAccount'), object_id: 'id_QuillaManagementScreen' },
    });
    push('QuillaManagementScreen');
  };
  return (
    <View style={styles.page}>
      <Topbar title={t('quilla.quillaAccount')} />
      <ScrollView contentContainerStyle={styles.content}>
        <Touchable onPress={manage} style={styles.manage}>
          <Icon name="icon-search" size={22} color={Colors.brand} />
          <Text style={styles.manageText}>{t('quilla.titleManagerAccount')}</Text>
          <Icon name="icon-detail" size={22} color={Colors.brand} />
        </Touchable>
        {failure && <RetryNotice text={reasonOf(failure)} onRetry={load} />}
        {!products && busy && <NumberSkeleton count={2} height={320} />}
        {productCards(products ?? []).map((card) => (
          <QuillaProductCard
            key={card.id}
            item={card}
            onTap={(chosen) => {
              const event = TOLD[chosen.id as keyof typeof TOLD];
              if (event)
                EventTracker.log(event, {
                  data: { object_name: t('quilla.open_now'), object_id: 'id_QuillaTNCScreen' },
                });
              push('QuillaTNCScreen', chosen);
            }}
          />
        ))}
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.ground },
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
