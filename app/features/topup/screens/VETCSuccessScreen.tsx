import { View } from 'react-native';
import { ResultAmount, ResultMessage, ResultRow } from '#/components/results/ResultFrame';
import { Success } from '#/components/results/Success';
import { popToPop } from '#/core/navigation';
import type { ScreenProps } from '#/core/routes';
import { t } from '#/core/translator';
import { scaled } from '#/themes/scale';
import type { TopupRoutes } from '../routes';
import { offerSurvey, tollTracking } from '../tracking';

const leave = () => offerSurvey('id_VETCSuccess');

/** Where the top-up of a toll account ends: done, or still on its way. */
export default function VETCSuccessScreen({ route }: ScreenProps<TopupRoutes['VETCSuccessScreen']>) {
  const { message, amount, contractNo } = route.params;
  return (
    <Success
      route={route}
      picture={message ? 'timer' : 'success'}
      message={message ?? t('vetc.success')}
      showButton={false}
      onOpen={() => tollTracking.ended(route.params)}
      onCustomRedoTransaction={leave}
      onRightPress={() => {
        leave();
        popToPop();
      }}
    >
      {!!message && (
        <View style={{ marginBottom: scaled(12) }}>
          <ResultMessage>{t('vetc.mess_timeout')}</ResultMessage>
        </View>
      )}
      <ResultAmount label={t('vetc.amount')} value={amount} />
      <ResultRow label={t('vetc.plate_number')} value={contractNo} />
      <ResultRow label={t('vetc.service_type')} value={t('vetc.title')} />
    </Success>
  );
}
