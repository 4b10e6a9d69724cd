import { StyleSheet, View } from 'react-native';
import { EventTracker } from '#/analytics/EventTracker';
import { useVisit } from '#/components/hooks/useVisit';
import { ResultMessage, ResultRow } from '#/components/results/ResultFrame';
import { popToScreen, push } from '#/core/navigation';
import type { ScreenProps } from '#/core/routes';
import { t } from '#/core/translator';
import { scaled } from '#/themes/scale';
import { Fact } from '../components/Facts';
import { MilesMember } from '../components/MilesMember';
import { SpendingResult } from '../components/SpendingResult';
import { milesText } from '../language';
import type { MilesExchangeResult } from '../records';
import type { Outcome, RewardsRoutes } from '../routes';
import { homeAction, toKernoHistory, toRewardsHome } from '../ways';

const TITLES = {
  success: 'lotusMiles.titleResultSucces',
  pending: 'lotusMiles.titleResultProcess',
  failed: 'lotusMiles.titleResultFail',
} as const;

const again = () => {
  popToScreen('QZBRewardsScreen');
  push('LotusMilesScreen');
};
const MAIN = {
  success: { text: 'lotusMiles.completed', onPress: toRewardsHome },
  pending: { text: 'loyalty_v2.KernoHistory', onPress: toKernoHistory },
  failed: { text: 'lotusMiles.try_again', onPress: again },
} as const;

/** Refusals that the airline's programme explains itself. */
const OWN_WORDS = ['LR-066', 'LR-068'];
const withReason = (outcome: Outcome<MilesExchangeResult>): Outcome<MilesExchangeResult> => {
  if (outcome.end === 'success' || !outcome.message || OWN_WORDS.includes(outcome.code ?? '')) return outcome;
  return { ...outcome, message: `${t('loyalty_v2.systerm_error')}. ${outcome.message}` };
};

/** How the exchange of Kerno for miles has ended. */
export default function ResultRedeemScreen({ route }: ScreenProps<RewardsRoutes['ResultRedeemScreen']>) {
  const { order, outcome } = route.params;
  const { end, answer } = outcome;
  const miles = answer?.exchangePoint || order.miles;
  const number = answer?.memberNo?.memberNumber || order.member.memberNumber;
  const spent = answer?.transactionAmount || order.Kernos;
  useVisit(route.key, () => {
    const data = { screen_name: 'ResultRedeemScreen', previous_screen_name: 'ConfirmRedeemScreen' };
    if (end === 'success')
      EventTracker.log('lotusmiles_exchange_success_screenview', {
        data,
        dataCustom: { spent_points: spent, redeemed_miles: miles },
      });
    else if (end === 'pending') EventTracker.log('lotusmiles_exchange_pending_screenview', { data });
    else EventTracker.log('lotusmiles_exchange_failed_screenview', { data });
  });
  return (
    <SpendingResult
      outcome={withReason(outcome)}
      titles={TITLES}
      spent={spent}
      main={MAIN[end]}
      actions={[homeAction()]}
    >
      {end === 'success' && <ResultMessage>{t('lotusMiles.msgSucces')}</ResultMessage>}
      {end !== 'failed' && (
        <>
          <ResultRow label={t('lotusMiles.numberMilesEx')} value={milesText(miles)} />
          <View style={styles.member}>
            <Fact label={t('lotusMiles.memberInfo')}>
              <MilesMember member={{ ...order.member, memberNumber: number }} />
            </Fact>
          </View>
        </>
      )}
      <ResultRow label={t('loyalty_v2.transaction_code')} value={answer?.transactionId} selectable />
    </SpendingResult>
  );
}

const styles = StyleSheet.create({ member: { paddingVertical: scaled(12), paddingHorizontal: scaled(24) } });
