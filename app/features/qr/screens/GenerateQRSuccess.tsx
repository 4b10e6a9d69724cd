import { useRef, useState } from 'react';
import { Image, ScrollView, StyleSheet, View } from 'react-native';
import { AppsflyerTracker } from '#/analytics/AppsflyerTracker';
import type { IconName } from '#/components/basics/Icon';
import { ActionTiles } from '#/components/buttons/ActionTiles';
import { QrCode } from '#/components/codes/QrCode';
import { AmountLabel } from '#/components/fields/AmountLabel';
import { useSavedPicture } from '#/components/hooks/useSavedPicture';
import { useVisit } from '#/components/hooks/useVisit';
import { Page } from '#/components/pages/Page';
import { ResultRow } from '#/components/results/ResultFrame';
import type { BottomSheetHandle } from '#/components/sheets/BottomSheet';
import type { ScreenProps } from '#/core/routes';
import { useSelector } from '#/core/store';
import { t } from '#/core/translator';
import { accountText } from '#/core/utils/figures';
import { Colors } from '#/themes/colors';
import { Images } from '#/themes/images';
import { scaled } from '#/themes/scale';
import { QrEditSheet } from '../components/QrEditSheet';
import type { QrRoutes } from '../routes';
import { generateQR } from '../state/accountCode';
import { fullKind } from '../virtualAccounts';

/** The code that others pay into one of the customer's accounts with. */
export default function GenerateQRSuccess({ route }: ScreenProps<QrRoutes['GenerateQRSuccess']>) {
  const { data, onSwitchTransaction } = route.params;
  const { rolloutAccountNo = '', accountName, vaType } = data;
  const fullName = useSelector(({ user }) => user.fullName);
  const [amount, setAmount] = useState(data.amount ?? '');
  const [content, setContent] = useState(data.content ?? '');
  const card = useSavedPicture();
  const sheet = useRef<BottomSheetHandle>(null);
  useVisit(route.key, undefined, onSwitchTransaction);
  /** A code for nothing could not be paid. */
  const asked = Number(amount) > 0 ? amount : '';
  const code = generateQR(rolloutAccountNo, content, asked);

  const save = () => {
    AppsflyerTracker.logGestureEvent('QR_PAYMENT_QRCODE_GENERATED_TAP_BUTTON_SAVE');
    void card.save();
  };
  const share = () => {
    AppsflyerTracker.logGestureEvent('QR_PAYMENT_QRCODE_GENERATED_TAP_BUTTON_SHARE');
    void card.share();
  };
  const edit = () => {
    AppsflyerTracker.logGestureEvent('QR_PAYMENT_QRCODE_GENERATED_TAP_BUTTON_UPDATE_TXN');
    sheet.current?.show();
  };
  const actions: [IconName, string, () => void][] = [
    ['qr_save', t('qzbplus.save'), save],
    ['edit', t('manager_va.edit'), edit],
    ['qr_share', t('qrnapas.share'), share],
  ];

  return (
    <Page>
      <ScrollView contentContainerStyle={styles.content}>
        <View ref={card.ref} collapsable={false} style={styles.card}>
          <Image source={Images.vietqr} resizeMode="contain" style={styles.brand} />
          {!!code && (
            <QrCode
              text={code}
              size={scaled(200)}
              accessibilityLabel={t('qrnapas.my_code', { account: rolloutAccountNo })}
            />
          )}
          <View style={styles.logos}>
            <Image source={Images.napas_247} resizeMode="contain" style={styles.logo} />
            <Image source={Images.qr_logo_qzb} resizeMode="contain" style={styles.logo} />
          </View>
          <View style={styles.rows}>
            <ResultRow label={t('qrnapas.accName')} value={accountName || fullName} />
            <ResultRow
              label={vaType ? t('qrnapas.secondary_short') : t('employee.actNo')}
              value={accountText(rolloutAccountNo)}
            />
            {!!vaType && <ResultRow label={t('fengshui.type_account')} value={t(fullKind(vaType))} />}
            {!!asked && <ResultRow label={t('transfer.amount')} value={<AmountLabel value={asked} currency="VND" />} />}
            <ResultRow label={t('transfer.content')} value={content} />
          </View>
        </View>
        <ActionTiles actions={actions} />
      </ScrollView>
      <QrEditSheet
        ref={sheet}
        onChange={(changed) => {
          setContent(changed.content);
          setAmount(changed.amount === null ? '' : String(changed.amount));
        }}
      />
    </Page>
  );
}

const styles = StyleSheet.create({
  content: { paddingBottom: scaled(32) },
  card: { alignItems: 'center', gap: scaled(12), paddingVertical: scaled(20), backgroundColor: Colors.white },
  brand: { width: scaled(120), height: scaled(36) },
  logos: { flexDirection: 'row', alignItems: 'center', gap: scaled(24) },
  logo: { width: scaled(92), height: scaled(28) },
  rows: { alignSelf: 'stretch' },
});
