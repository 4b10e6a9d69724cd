import { useState } from 'react';
import { Image, ScrollView, StyleSheet, View } from 'react-native';
import { EventTracker } from '#/analytics/EventTracker';
import { Loader } from '#/components/basics/Loading';
import { PictureGround } from '#/components/basics/PictureGround';
import { Text } from '#/components/basics/Text';
import { TextLink } from '#/components/basics/TextLink';
import { useVisit } from '#/components/hooks/useVisit';
import { Loaded } from '#/components/messages/Loaded';
import { useGroundBelow } from '#/components/pages/ClearPage';
import { Topbar } from '#/components/pages/Topbar';
import { useAsk } from '#/core/ask';
import { together, useLookup } from '#/core/load';
import { push } from '#/core/navigation';
import type { ScreenProps } from '#/core/routes';
import { type TextKey, t } from '#/core/translator';
import { Colors } from '#/themes/colors';
import { Images } from '#/themes/images';
import { scaled } from '#/themes/scale';
import { OwnType } from '#/themes/sizes';
import { LinearGradientButton } from '../components/LinearGradientButton';
import { LoyaltyInputField } from '../components/LoyaltyInputField';
import { Card, Nothing } from '../components/RewardsFrame';
import { inLanguage, milesText } from '../language';
import type { LotusGuideItem, MilesExchangeConfig } from '../records';
import type { RewardsRoutes } from '../routes';
import { loyaltyOperations } from '../state';
import { useLoyalty } from '../useLoyalty';

const PARTNER = 'VNA';
const RATE = 3;
/** The member number is not one that the airline knows, or not one that may have miles. */
const ABOUT_THE_NUMBER = ['LR-069', 'LR-070'];

const broken = (text: string) => text.replaceAll('\\n', '\n');

function Introduction({ items, config }: { items: readonly LotusGuideItem[]; config?: MilesExchangeConfig }) {
  const worded = items.filter((item) => inLanguage(item.content, item.contentEn) || inLanguage(item.name, item.nameEn));
  if (!worded.length)
    return <Nothing title={t('lotusMiles.guideLotusEmptyTitle')} text={t('lotusMiles.guideLotusEmptyDes')} />;
  return worded.map((item, index) => (
    <View key={index} style={styles.item}>
      <Image source={{ uri: item.description }} style={styles.icon} />
      <View style={styles.fill}>
        <Text style={styles.strong}>{broken(inLanguage(item.name, item.nameEn))}</Text>
        {Number(item.priority) === RATE && config && (
          <Text>{t('lotusMiles.subGuide3', { miles: milesText(config.targetPoint), kerno: config.sourcePoint })}</Text>
        )}
        <Text style={styles.quiet}>{broken(inLanguage(item.content, item.contentEn))}</Text>
      </View>
    </View>
  ));
}

const tellTap = (text: TextKey) =>
  EventTracker.log('lotusmiles_exchange_now_tap', { data: { object_name: t(text), object_id: 'id_LotusMilesScreen' } });

/** Where Kerno become an airline's miles: for the member whose number the customer enters. */
export default function LotusMilesScreen({ route }: ScreenProps<RewardsRoutes['LotusMilesScreen']>) {
  const [number, setNumber] = useState('');
  const [error, setError] = useState('');
  const [ask, isAsking] = useAsk();
  const points = useLoyalty('myPointComplete', () => loyaltyOperations.getMyPoint());
  const rates = useLookup(points.data?.pointTypeId, (pointTypeId) => loyaltyOperations.pointType({ pointTypeId }));
  const guide = useLoyalty('faqLotusMilesComplete', () => loyaltyOperations.getFaqsLotusMiles());
  const config = rates.data?.find(({ partnerCode }) => partnerCode === PARTNER);
  useVisit(route.key, () => EventTracker.log('lotusmiles_apprb_enter_screenview'));

  const change = (text: string) => {
    setNumber(text.replace(/\D/g, ''));
    setError('');
  };
  const lookUp = async () => {
    tellTap('lotusMiles.redeemMilesNow');
    if (!number) return setError(t('lotusMiles.errorInlineNumberNull'));
    if (!config) return setError(t('lotusMiles.not_available'));
    const answer = await ask(loyaltyOperations.memberLotusInfo({ memberNo: number }), { repeatable: true });
    if (!answer.ok) {
      const { code, message } = answer.failure;
      return ABOUT_THE_NUMBER.includes(code) && message ? setError(message) : undefined;
    }
    const { data: member, message } = answer.data;
    // Miles for a stranger could not be called back.
    if (!member?.memberNumber) return setError(message || t('lotusMiles.no_member'));
    EventTracker.log('lotusmiles_exchange_now_success', { dataCustom: { vna_cardno: number } });
    push('FlightRedeemScreen', { member: { ...member, memberNumber: number }, VNAConfig: config });
  };
  return (
    <PictureGround source={Images.lotus_background} resizeMode="cover" style={[styles.page, useGroundBelow()]}>
      <Topbar tint={Colors.white} background={Colors.transparent} disableRightIcon />
      <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.content}>
        <Card style={styles.form}>
          <View style={styles.head}>
            <Text accessibilityRole="header" style={styles.heading}>
              {t('lotusMiles.memberInfo')}
            </Text>
            <Image source={Images.lotusmiles} resizeMode="contain" style={styles.logo} />
          </View>
          <Loaded from={together(points, rates)}>
            {() => (
              <>
                <LoyaltyInputField
                  accessibilityLabel={t('lotusMiles.inputMemPlaceholder')}
                  placeholder={t('lotusMiles.inputMemPlaceholder')}
                  keyboardType="number-pad"
                  returnKeyType="done"
                  maxLength={10}
                  value={number}
                  onChangeText={change}
                  error={error}
                />
                <LinearGradientButton title={t('lotusMiles.redeemMilesNow')} onClick={() => void lookUp()} />
              </>
            )}
          </Loaded>
          <TextLink
            text={t('lotusMiles.getCardNumberGuide')}
            onPress={() => {
              tellTap('lotusMiles.getCardNumberGuide');
              push('CardNumberGuide');
            }}
          />
        </Card>
        <Card style={styles.form}>
          <Text accessibilityRole="header" style={styles.heading}>
            {t('lotusMiles.introProgram')}
          </Text>
          <Loaded from={guide}>{(items) => <Introduction items={items} config={config} />}</Loaded>
        </Card>
      </ScrollView>
      <Loader modalVisible={isAsking} />
    </PictureGround>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.sky },
  fill: { flex: 1 },
  content: { gap: scaled(16), paddingTop: scaled(72), paddingBottom: scaled(32) },
  form: { gap: 16 },
  head: { flexDirection: 'row', alignItems: 'center' },
  heading: { flex: 1, fontSize: OwnType.rewardsTitle, lineHeight: 26, fontWeight: '600', color: Colors.title_blue },
  logo: { width: 40, height: 32 },
  item: { flexDirection: 'row', gap: 12 },
  icon: { width: 36, height: 36 },
  strong: { fontWeight: '600', lineHeight: 21, color: Colors.title_blue },
  quiet: { fontSize: 14, lineHeight: 19, color: Colors.quiet },
});
