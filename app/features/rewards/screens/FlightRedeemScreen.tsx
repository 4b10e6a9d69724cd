import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { EventTracker } from '#/analytics/EventTracker';
import { Text } from '#/components/basics/Text';
import { enteredAmount } from '#/components/fields/amount';
import { useVisit } from '#/components/hooks/useVisit';
import { push } from '#/core/navigation';
import type { ScreenProps } from '#/core/routes';
import { useSelector } from '#/core/store';
import { t } from '#/core/translator';
import { Colors } from '#/themes/colors';
import { scaled } from '#/themes/scale';
import { Corners } from '#/themes/sizes';
import { Kerno } from '../components/Kerno';
import { LinearGradientButton } from '../components/LinearGradientButton';
import { LoyaltyInputField } from '../components/LoyaltyInputField';
import { MilesMember } from '../components/MilesMember';
import { Card, RewardsFrame } from '../components/RewardsFrame';
import { milesText } from '../language';
import { costOf, faultOf, milesIn, typedMiles } from '../miles';
import type { RewardsRoutes } from '../routes';

/** How many miles, and what they cost. */
export default function FlightRedeemScreen({ route }: ScreenProps<RewardsRoutes['FlightRedeemScreen']>) {
  const { member, VNAConfig } = route.params;
  const balance = useSelector(({ loyalty_v2 }) => loyalty_v2.myPointComplete?.totalPoint);
  const [typed, setTyped] = useState('');
  const miles = milesIn(typed);
  const Kernos = costOf(miles, VNAConfig);
  const fault = faultOf(typed, VNAConfig);
  useVisit(route.key, () => EventTracker.log('lotusmiles_input_info_screenview'));
  return (
    <RewardsFrame title={t('lotusMiles.redeemMiles')}>
      <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.page}>
        <Card>
          <MilesMember member={member} />
        </Card>
        <Card style={styles.form}>
          <View style={styles.line}>
            <Text style={styles.label}>{t('lotusMiles.numberMilesToRedeem')}</Text>
            <Text style={styles.quiet}>
              {t('lotusMiles.max')}: {milesText(VNAConfig.exchangeablePoint)}
            </Text>
          </View>
          <LoyaltyInputField
            accessibilityLabel={t('lotusMiles.inputMilesPlaceholder')}
            placeholder={t('lotusMiles.inputMilesPlaceholder')}
            keyboardType="number-pad"
            returnKeyType="done"
            maxLength={11}
            value={typed}
            read={enteredAmount}
            onChangeText={(text) => setTyped(typedMiles(text))}
            onBlur={() => miles && setTyped(typedMiles(String(miles)))}
            error={fault && t(fault)}
          />
          <View style={styles.line}>
            <Text style={styles.label}>{t('lotusMiles.correspondingKerno')}</Text>
            <Text style={styles.quiet}>
              {t('lotusMiles.proportion', { miles: milesText(VNAConfig.targetPoint), kerno: VNAConfig.sourcePoint })}
            </Text>
          </View>
          <View style={styles.cost}>
            {Kernos && !fault ? <Kerno points={Kernos} size={24} style={styles.figure} /> : <Text>-</Text>}
          </View>
        </Card>
        <Card style={styles.line}>
          <Text style={styles.label}>{t('loyalty_v2.Kerno_available')}</Text>
          <Kerno points={balance} />
        </Card>
      </ScrollView>
      <View style={styles.foot}>
        <LinearGradientButton
          title={t('lotusMiles.action_continue')}
          isDisabled={!miles || Boolean(fault)}
          onClick={() => push('ConfirmRedeemScreen', { miles, Kernos, member, VNAConfig })}
        />
      </View>
    </RewardsFrame>
  );
}

const styles = StyleSheet.create({
  page: { gap: scaled(16), paddingTop: scaled(4), paddingBottom: scaled(16) },
  form: { gap: 10 },
  line: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 12 },
  label: { fontSize: 14, fontWeight: '600', color: Colors.title_blue },
  quiet: { fontSize: 14, color: Colors.quiet },
  cost: {
    minHeight: 56,
    justifyContent: 'center',
    paddingHorizontal: 14,
    borderRadius: Corners.card,
    backgroundColor: Colors.light6,
  },
  figure: { color: Colors.brand },
  foot: { padding: scaled(16), paddingBottom: scaled(24) },
});
