import { ScrollView, StyleSheet, View } from 'react-native';
import { EventTracker } from '#/analytics/EventTracker';
import { Loader } from '#/components/basics/Loading';
import { Text } from '#/components/basics/Text';
import { useVisit } from '#/components/hooks/useVisit';
import { popToScreen, push } from '#/core/navigation';
import type { ScreenProps } from '#/core/routes';
import { t } from '#/core/translator';
import { Colors } from '#/themes/colors';
import { scaled } from '#/themes/scale';
import { Fact } from '../components/Facts';
import { Kerno } from '../components/Kerno';
import { LinearGradientButton } from '../components/LinearGradientButton';
import { MilesMember } from '../components/MilesMember';
import { Card, RewardsFrame } from '../components/RewardsFrame';
import { milesText } from '../language';
import type { RewardsRoutes } from '../routes';
import { loyaltyOperations } from '../state';
import { useSpending } from '../useSpending';

/** All that the customer agrees to, before Kerno become miles. */
export default function ConfirmRedeemScreen({ route }: ScreenProps<RewardsRoutes['ConfirmRedeemScreen']>) {
  const order = route.params;
  const { miles, Kernos, member, VNAConfig } = order;
  const { prepare, spend, busy, prompts } = useSpending();
  useVisit(route.key, () => EventTracker.log('lotusmiles_confirm_exchange_screenview'));

  const confirm = async () => {
    EventTracker.log('lotusmiles_confirm_exchange_tap', {
      data: { object_name: t('application.title_confirm'), object_id: 'id_ConfirmRedeemScreen' },
    });
    const prepared = await prepare(
      loyaltyOperations.getAuthLotusMiles({
        exchangeId: VNAConfig.exchangeId,
        partnerCode: VNAConfig.partnerCode,
        exchangePoint: String(miles),
        transactionAmount: String(Kernos),
        memberNo: { fullname: member.fullname ?? '', memberNumber: member.memberNumber },
      }),
    );
    if (!prepared) return;
    const { authVerificationId, exchangeMilesTxnId } = prepared;
    const outcome = await spend(authVerificationId, () => loyaltyOperations.exchangeMiles({ exchangeMilesTxnId }));
    if (!outcome) return;
    popToScreen('QZBRewardsScreen');
    push('ResultRedeemScreen', { order, outcome });
  };
  return (
    <RewardsFrame title={t('cash_by_code.cash_confirm')}>
      <ScrollView contentContainerStyle={styles.page}>
        <Card style={styles.main}>
          <Text style={styles.quiet}>{t('lotusMiles.redeemMilesTitle')}</Text>
          <Text numberOfLines={1} adjustsFontSizeToFit style={styles.miles}>
            {milesText(miles)}
          </Text>
        </Card>
        <Card style={styles.facts}>
          <Fact label={t('lotusMiles.correspondingKerno')}>
            <Kerno points={Kernos} size={20} />
          </Fact>
          <Fact label={t('lotusMiles.memberInfo')}>
            <View style={styles.member}>
              <MilesMember member={member} />
            </View>
          </Fact>
        </Card>
      </ScrollView>
      <View style={styles.foot}>
        <LinearGradientButton title={t('application.title_confirm')} onClick={() => void confirm()} />
      </View>
      {prompts}
      <Loader modalVisible={busy} />
    </RewardsFrame>
  );
}

const styles = StyleSheet.create({
  page: { gap: scaled(16), paddingTop: scaled(4), paddingBottom: scaled(16) },
  main: { alignItems: 'center', paddingVertical: scaled(24) },
  quiet: { fontSize: 14, color: Colors.quiet },
  miles: { fontSize: 28, lineHeight: 42, fontWeight: 'bold', color: Colors.brand },
  facts: { gap: scaled(16) },
  member: { paddingTop: 6 },
  foot: { padding: scaled(16), paddingBottom: scaled(24) },
});
