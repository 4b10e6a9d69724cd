import { type ComponentRef, type ReactNode, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { EventTracker } from '#/analytics/EventTracker';
import { Icon, type IconName } from '#/components/basics/Icon';
import { Text } from '#/components/basics/Text';
import { Touchable } from '#/components/basics/Touchable';
import { QrCode } from '#/components/codes/QrCode';
import { getPreviousScreenName } from '#/core/navigation';
import { type TextKey, t } from '#/core/translator';
import { Utils } from '#/core/utils';
import { copyText } from '#/platform/clipboard';
import { savePhoto } from '#/platform/savePhoto';
import { snapshot } from '#/platform/snapshot';
import { Colors } from '#/themes/colors';
import { scaled, window } from '#/themes/scale';
import { Corners } from '#/themes/sizes';
import { dealCodeOf } from '../dealCode';
import { Barcode } from './Barcode';

type ActionProps = { icon: IconName; text: TextKey; disabled?: boolean; onPress: () => void };
const Action = ({ icon, text, disabled, onPress }: ActionProps) => (
  <Touchable disabled={disabled} onPress={onPress} style={[styles.action, disabled && styles.off]}>
    <Icon name={icon} size={22} color={Colors.brand} />
    <Text style={styles.caption}>{t(text)}</Text>
  </Touchable>
);

const tellCopied = (text: TextKey) =>
  EventTracker.log('apprb_loyalty_used_voucher_copy_tap', {
    data: { screen_name: 'VoucherDetailScreen', previous_screen_name: getPreviousScreenName(), object_name: t(text) },
  });
const copy = (value: string, done: TextKey) => void copyText(value).then(() => Utils.toast(t(done)));

const Value = ({ label, children }: { label: TextKey; children: string }) => (
  <View style={styles.value}>
    <Text style={styles.label}>{t(label)}</Text>
    <Text selectable style={styles.code}>
      {children}
    </Text>
  </View>
);

const SECRET_FORMS = {
  card: {
    code: 'loyalty_v2.voucher_code',
    secret: 'loyalty_v2.voucher_serial',
    copyCode: ['loyalty_v2.copy_card_code', 'loyalty_v2.copy_card_success'],
    copySecret: ['loyalty_v2.copy_serial', 'loyalty_v2.copy_serial_success'],
  },
  ticket: {
    code: 'loyalty_v2.ticket_code',
    secret: 'loyalty_v2.ticket_password',
    copyCode: ['loyalty_v2.copy_ticket', 'loyalty_v2.copy_ticket_success'],
    copySecret: ['loyalty_v2.copy_password', 'loyalty_v2.copy_password_success'],
  },
} as const;

const Frame = ({ box, actions }: { box: ReactNode; actions: ReactNode }) => (
  <View style={styles.frame}>
    {box}
    <View style={styles.actions}>{actions}</View>
  </View>
);

/** The code of a used voucher, for whoever stands at the till. */
export function ShowCodeVoucher({ code: text }: { code: string }) {
  const box = useRef<ComponentRef<typeof View>>(null);
  const deal = dealCodeOf(text);
  const copyCode = () => {
    tellCopied('loyalty_v2.copy_code');
    copy(deal.code, 'loyalty_v2.copy_code_success');
  };
  const save = () => {
    tellCopied('loyalty_v2.voucher_download');
    snapshot(box.current)
      .then(savePhoto)
      .then(
        () => Utils.toast(t('loyalty_v2.save_voucher_success')),
        () => Utils.toast(t('loyalty_v2.save_voucher_failed')),
      );
  };
  if (deal.form === 'card' || deal.form === 'ticket') {
    const says = SECRET_FORMS[deal.form];
    return (
      <Frame
        box={
          <View style={styles.box}>
            <Value label={says.code}>{deal.code}</Value>
            <Value label={says.secret}>{deal.secret}</Value>
          </View>
        }
        actions={
          <>
            <Action
              icon="copy"
              text={says.copyCode[0]}
              disabled={!deal.code}
              onPress={() => copy(deal.code, says.copyCode[1])}
            />
            <Action
              icon="copy"
              text={says.copySecret[0]}
              disabled={!deal.secret}
              onPress={() => copy(deal.secret, says.copySecret[1])}
            />
          </>
        }
      />
    );
  }
  const isScanned = deal.form === 'QR';
  return (
    <Frame
      box={
        <View ref={box} collapsable={false} style={styles.box}>
          <Text selectable style={styles.code}>
            {deal.code}
          </Text>
          {isScanned && (
            <>
              <QrCode text={deal.code} size={scaled(150)} accessibilityLabel={deal.code} />
              <Barcode text={deal.code} width={Math.min(scaled(260), window.width - 96)} height={56} />
            </>
          )}
        </View>
      }
      actions={
        <>
          <Action icon="copy" text="loyalty_v2.copy_code" onPress={copyCode} />
          {isScanned && <Action icon="lixi-download" text="loyalty_v2.voucher_download" onPress={save} />}
        </>
      }
    />
  );
}

const styles = StyleSheet.create({
  frame: { gap: 4 },
  box: {
    alignItems: 'center',
    gap: 12,
    padding: scaled(16),
    borderRadius: Corners.card,
    borderWidth: 1,
    borderColor: Colors.brand,
    backgroundColor: Colors.white,
  },
  value: { alignItems: 'center' },
  label: { fontSize: 14, lineHeight: 19, color: Colors.quiet },
  code: { fontSize: 20, lineHeight: 28, fontWeight: '600', textAlign: 'center', color: Colors.title_blue },
  actions: { flexDirection: 'row' },
  action: { flex: 1, minHeight: 56, alignItems: 'center', justifyContent: 'center', gap: 4 },
  off: { opacity: 0.4 },
  caption: { fontSize: 14, textAlign: 'center' },
});
