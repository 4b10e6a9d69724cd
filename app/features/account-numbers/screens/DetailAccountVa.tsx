import { useState } from 'react';
import { Image, ScrollView, StyleSheet, View } from 'react-native';
import { Icon } from '#/components/basics/Icon';
import { Text } from '#/components/basics/Text';
import { Touchable } from '#/components/basics/Touchable';
import { PillButton } from '#/components/buttons/Button';
import { Switch } from '#/components/fields/Switch';
import { Loaded } from '#/components/messages/Loaded';
import { MessageBox } from '#/components/messages/MessageBox';
import { Page } from '#/components/pages/Page';
import { useAsk } from '#/core/ask';
import { useLoad, useLookup } from '#/core/load';
import { push } from '#/core/navigation';
import type { ScreenProps } from '#/core/routes';
import { t } from '#/core/translator';
import { Colors } from '#/themes/colors';
import { Images } from '#/themes/images';
import { scaled } from '#/themes/scale';
import { Corners } from '#/themes/sizes';
import { CopyableNumber, FactRow } from '../components/FactRow';
import type { AccountNumbersRoutes } from '../routes';
import { fengshuiSelectors, MASTER, STATUS, TYPE_FENGSHUI } from '../rules';
import { type FengShuiVaInfo, fengshuiOperations } from '../state/fengshui';

const ZODIAC = '2';

function Commentary({ info }: { info: FengShuiVaInfo }) {
  const isZodiac = info.type === ZODIAC;
  const lucky = isZodiac ? info.soMayMan : info.soDep;
  return (
    <>
      <Text accessibilityRole="header" style={styles.band}>
        {t('manager_va.comentary')}
      </Text>
      <View style={styles.card}>
        <Image source={isZodiac ? Images.zodiac : Images.luangiai} style={styles.picture} resizeMode="cover" />
        <Text style={styles.text}>{isZodiac ? info.dacDiemTinhCach : info.tongQuan}</Text>
        {!!lucky && <Text style={styles.lucky}>{`${t('fengshui.lucky')}${lucky}`}</Text>}
      </View>
    </>
  );
}

/** One virtual account, and what can be done with it. */
export default function DetailAccountVa({ route }: ScreenProps<AccountNumbersRoutes['DetailAccountVa']>) {
  const { data, account } = route.params;
  const { vaNumber, vaType, status } = data;
  const isActive = status === STATUS.ACTIVE;
  const [isShown, setIsShown] = useState(data.isMaster === MASTER.YES);
  const [explains, setExplains] = useState(false);
  const [ask, busy] = useAsk();
  useLoad(fengshuiOperations.getAcountList);
  const reading = useLookup(vaType === TYPE_FENGSHUI ? vaNumber : undefined, (number) =>
    fengshuiOperations.getFengshuiInfoByVA({ vaNumber: number }),
  );
  const info = reading.data as FengShuiVaInfo | null | undefined;

  const show = async (on: boolean) => {
    // Two orders at once may reach the bank the other way round.
    if (busy) return;
    setIsShown(on);
    const body = { vaNumber, defaultVA: on ? MASTER.YES : MASTER.NO };
    const { ok } = await ask(fengshuiOperations.setDefaultVA(body), { repeatable: true });
    if (!ok) setIsShown(!on);
  };

  const change = () => {
    const isMaster = isShown ? MASTER.YES : MASTER.NO;
    push(isActive ? 'UnlinkVaScreen' : 'LinkVaScreen', { ...data, isMaster, account });
  };
  return (
    <Page ground title={t('manager_va.menu1')} subTitle={t('manager_va.info')}>
      <ScrollView contentContainerStyle={styles.content}>
        <View style={styles.card}>
          <FactRow label={t('manager_va.show_va')}>
            <Touchable
              onPress={() => setExplains(true)}
              accessibilityLabel={t('spoken.icon-interne')}
              style={styles.explain}
            >
              <Icon name="icon-interne" size={18} color={Colors.gray300} />
            </Touchable>
            <Switch isOn={isShown} disabled={!isActive} onToggle={show} accessibilityLabel={t('manager_va.show_va')} />
          </FactRow>
          <FactRow label={t('manager_va.title_acc')}>
            <CopyableNumber>{vaNumber}</CopyableNumber>
          </FactRow>
          <FactRow label={t('manager_va.type_acc')} value={fengshuiSelectors.getAccountTypeDetail(vaType)} />
          {info && (
            <FactRow
              label={t('manager_va.image_acc')}
              value={t('manager_va.detail_action')}
              onPress={() => push('FengshuiPicture', { dataFengshui: { ...info, vaNumber, vaType } })}
            />
          )}
          <FactRow
            label={t('manager_va.status')}
            value={fengshuiSelectors.getStatus(status)}
            color={fengshuiSelectors.getStatusColor(status)}
          />
          <View style={styles.actions}>
            <Touchable onPress={change} style={styles.change}>
              <Icon name={isActive ? 'virtual_account_cancel' : 'link'} size={20} color={Colors.brand} />
              <Text style={styles.changeText}>{t(isActive ? 'manager_va.unlink' : 'manager_va.relink')}</Text>
            </Touchable>
            {isActive && (
              <PillButton
                text="QR CODE"
                onPress={() => push('GenerateQRSuccess', { data: { rolloutAccountNo: vaNumber, vaType } })}
              />
            )}
          </View>
        </View>
        {info && <Commentary info={info} />}
        {!info && vaType === TYPE_FENGSHUI && <Loaded from={reading} />}
      </ScrollView>
      <MessageBox
        visible={explains}
        onDismiss={() => setExplains(false)}
        buttons={[{ text: t('transfer.understand'), look: 'plain', onPress: () => setExplains(false) }]}
      >
        <Text style={styles.note}>{t('manager_va.desc_show_va')}</Text>
      </MessageBox>
    </Page>
  );
}

const styles = StyleSheet.create({
  content: { padding: scaled(16), gap: scaled(12) },
  card: {
    paddingHorizontal: scaled(16),
    borderRadius: Corners.card,
    overflow: 'hidden',
    backgroundColor: Colors.white,
  },
  band: { fontWeight: 'bold', color: Colors.text },
  explain: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
  actions: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: scaled(12),
    paddingVertical: scaled(12),
  },
  change: { flexDirection: 'row', alignItems: 'center', gap: scaled(8), minHeight: 44 },
  changeText: { fontWeight: 'bold', color: Colors.brand },
  picture: { height: scaled(230), marginHorizontal: scaled(-16), width: 'auto' },
  text: { paddingVertical: scaled(12), lineHeight: 22, color: Colors.text },
  lucky: { paddingBottom: scaled(16), fontWeight: 'bold' },
  note: { lineHeight: 22, textAlign: 'center' },
});
