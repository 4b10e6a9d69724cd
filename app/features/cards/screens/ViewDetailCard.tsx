import { useFocusEffect, useNavigation } from '@react-navigation/native';
import { useCallback, useEffect, useState } from 'react';
import { ScrollView } from 'react-native';
import { Page } from '#/components/pages/Page';
import { pop } from '#/core/navigation';
import type { ScreenProps } from '#/core/routes';
import { t } from '#/core/translator';
import { CardData } from '../components/CardInfoSheet';
import type { CardsRoutes } from '../routes';

/** All that is needed to pay with a card online, for as long as the customer looks at it. */
export default function ViewDetailCard({ route }: ScreenProps<CardsRoutes['ViewDetailCard']>) {
  const { data, infoCard } = route.params;
  const [shown, setShown] = useState(infoCard);
  const navigation = useNavigation<{ setParams: (params: object) => void }>();
  useEffect(() => {
    // A screen is drawn anew with its params after a lock, and a sign-in proves less than these took.
    if (shown) navigation.setParams({ infoCard: undefined });
  }, []);
  useFocusEffect(
    useCallback(() => {
      if (!shown) pop();
      return () => setShown(undefined);
    }, [shown]),
  );
  return (
    <Page title={t('view_account_card.viewCardInfo')}>
      <ScrollView>{shown && <CardData data={data} infoCard={shown} />}</ScrollView>
    </Page>
  );
}
