import { useEffect, useEffectEvent, useState } from 'react';
import { Image, ScrollView, StyleSheet, View } from 'react-native';
import { AnimatedLoadingOverlay } from '#/components/basics/Loading';
import { Secret } from '#/components/basics/Secret';
import { Text } from '#/components/basics/Text';
import { ConfirmButton } from '#/components/buttons/ConfirmButton';
import { Page } from '#/components/pages/Page';
import { navigate, popN } from '#/core/navigation';
import { t } from '#/core/translator';
import { Colors } from '#/themes/colors';
import { Images } from '#/themes/images';
import { scaled, window } from '#/themes/scale';
import { OwnType } from '#/themes/sizes';
import { softTokenSelectors } from '../softToken/engine';
import { useCodePlace } from './codePlaces';

const clock = (seconds: number) =>
  [Math.floor(seconds / 60), seconds % 60].map((part) => String(part).padStart(2, '0')).join(':');

/** Counted against the clock: a phone that slept meanwhile has not stopped the time. */
function useSecondsLeft(seconds: number) {
  const [start] = useState(() => Date.now());
  const [left, setLeft] = useState(seconds);
  const over = left < 0;
  useEffect(() => {
    if (over) return;
    const timer = setInterval(() => setLeft(seconds - Math.round((Date.now() - start) / 1000)), 1000);
    return () => clearInterval(timer);
  }, [over, seconds, start]);
  return left;
}

const goHome = () => navigate('HomeScreen');

type PanelProps = {
  title?: string;
  /** The transaction's own text, which the code is computed from. */
  qrString?: string;
  /** How long the code may be confirmed. */
  seconds: number;
  /** What was confirmed is under way. */
  loading?: boolean;
  onConfirm: (code: string) => unknown;
  /** The code has run out and the customer gives up. */
  onCancel?: () => void;
  onExpired?: () => void;
  /** What stands in the code's place when there is none. */
  noCode?: string;
};

/** Shows the soft token's code for one transaction and counts its time down. */
export function AuthSoftOtpPanel({ title, qrString, seconds, loading, onConfirm, noCode = '', ...props }: PanelProps) {
  const { onCancel = goHome, onExpired } = props;
  const left = useSecondsLeft(seconds);
  const active = left >= 0;
  const [code, setCode] = useState<string>();
  useEffect(() => void softTokenSelectors.getQROtp(qrString).then(setCode), [qrString]);
  const expire = useEffectEvent(() => onExpired?.());
  useEffect(() => {
    if (!active) expire();
  }, [active]);
  return (
    <View style={styles.panel}>
      <ScrollView contentContainerStyle={styles.content}>
        {!!title && (
          <Text accessibilityRole="header" style={styles.title}>
            {title}
          </Text>
        )}
        <Image source={Images.icSoftOTP} style={styles.picture} resizeMode="contain" accessibilityIgnoresInvertColors />
        {active ? (
          <Text>{`${t('transfer_new.countdown_OTP')} ${clock(left)}`}</Text>
        ) : (
          <Text accessibilityRole="alert" style={styles.expired}>
            {t('transfer_new.inactive_otp')}
          </Text>
        )}
        <Text adjustsFontSizeToFit numberOfLines={1} style={[styles.code, !active && styles.old]}>
          {code !== undefined && <Secret>{(code || noCode).replace(/.{4}/g, '$& ').trim()}</Secret>}
        </Text>
        <Text style={styles.warning}>{t('transfer_new.warning_provide_OTP')}</Text>
      </ScrollView>
      {active || loading ? (
        <ConfirmButton
          text={t('transfer_new.transfer_confirm')}
          disabled={code === undefined}
          loading={loading}
          onPress={() => onConfirm(code ?? '')}
        />
      ) : (
        <ConfirmButton text={t('transfer_new.transfer_cancel')} onPress={onCancel} />
      )}
    </View>
  );
}

type PageProps = Pick<PanelProps, 'qrString' | 'loading' | 'onConfirm'> & {
  /** The way back, as long as the code is good: two screens without it, this one and what led to it. */
  onBack?: () => void;
};

/** The whole screen on which a payment's soft-token code is confirmed. Once it has run out, only the home is left. */
export function SoftOtpPage({ onBack = () => popN(2), loading, ...panel }: PageProps) {
  useCodePlace();
  const [expired, setExpired] = useState(false);
  return (
    <Page title={t('transfer_new.transfer_verify_softOTP')} disableLeftIcon={expired} onBack={onBack}>
      <AuthSoftOtpPanel
        {...panel}
        seconds={180}
        loading={loading}
        noCode="00000000"
        onExpired={() => setExpired(true)}
      />
      {loading && <AnimatedLoadingOverlay />}
    </Page>
  );
}

const picture = window.width / 4.3;

const styles = StyleSheet.create({
  panel: { flex: 1 },
  content: { flexGrow: 1, alignItems: 'center', padding: scaled(24), gap: scaled(20) },
  title: { fontSize: 16, fontWeight: 'bold', textAlign: 'center' },
  picture: { width: picture, height: picture },
  expired: { color: Colors.secondary.color600, textAlign: 'center' },
  code: { fontSize: OwnType.token, lineHeight: 56, fontWeight: 'bold', color: Colors.brand, textAlign: 'center' },
  old: { color: Colors.gray300 },
  warning: { textAlign: 'center', color: Colors.quiet },
});
