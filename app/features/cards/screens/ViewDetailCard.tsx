import { useNavigation } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Topbar } from '#/components/pages/Topbar';
import { pop } from '#/core/navigation';
import type { ScreenProps } from '#/core/routes';
import { t } from '#/core/translator';
import { Colors } from '#/themes/colors';
import { CardData } from '../components/CardInfoSheet';
import type { CardsRoutes } from '../routes';

/** All that is needed to pay with a card online, for as long as the customer looks at it. */
export default function ViewDetailCard({ route }: ScreenProps<CardsRoutes['ViewDetailCard']>) {
  const { data, infoCard } = route.params;
  const [shown] = useState(infoCard);
  const navigation = useNavigation<{ setParams: (params: object) => void }>();
  useEffect(() => {
    // A screen is drawn anew with its params after a lock, and a sign-in proves less than these took.
    if (shown) navigation.setParams({ infoCard: undefined });
    else pop();
  }, []);
  return (
    <View style={styles.page}>
      <Topbar title={t('view_account_card.viewCardInfo')} />
      <ScrollView>{shown && <CardData data={data} infoCard={shown} />}</ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: Colors.white } });
