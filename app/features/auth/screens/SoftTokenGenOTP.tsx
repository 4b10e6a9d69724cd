/*
 * Shows the one-time code that the soft token computes for the transaction number in the route.
 * The code is fetched when the screen opens and kept in local state, and the button swaps this
 * screen for the scanner to handle another transaction.
 */
import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { Secret } from '#/components/basics/Secret';
import { Text } from '#/components/basics/Text';
import { ConfirmButton } from '#/components/buttons/ConfirmButton';
import { Page } from '#/components/pages/Page';
import { replace } from '#/core/navigation';
import type { ScreenProps } from '#/core/routes';
import { t } from '#/core/translator';
import { softTokenSelectors } from '#/flows/softToken/engine';
import { Colors } from '#/themes/colors';
import { scaled } from '#/themes/scale';
import { OwnType } from '#/themes/sizes';
import { behindPin } from '../components/behindPin';
import type { AuthRoutes } from '../routes';

/** The code for a transaction that was started elsewhere. */
function SoftTokenGenOTP({ route }: ScreenProps<AuthRoutes['SoftTokenGenOTP']>) {
  const { tranId } = route.params;
  const [code, setCode] = useState('');
  // Runs again for another tranId; until the promise settles, the code shown is the empty string.
  // The void matters because React takes an effect's return value as its cleanup, and a promise is
  // not one.
  useEffect(() => void softTokenSelectors.getHOTP(tranId).then(setCode), [tranId]);
  return (
    <Page title="SoftToken OTP">
      <ScrollView contentContainerStyle={styles.content}>
        <Text style={styles.text}>{t('softtoken.OTPDesc') + tranId}</Text>
        <Text selectable adjustsFontSizeToFit numberOfLines={1} style={styles.code}>
          <Secret>{code}</Secret>
        </Text>
        <Text style={styles.warning}>{t('transfer_new.warning_provide_OTP')}</Text>
      </ScrollView>
      <ConfirmButton
        text={t('softtoken.AnotherTranID')}
        onPress={() => replace('SoftTokenScanQr', { isProven: true })}
      />
    </Page>
  );
}

/**
 * The plain component is not exported, so the route can reach it only through behindPin. The
 * isProven flag that the soft-token screens hand each other in their params is not read in this
 * component.
 */
export default behindPin(SoftTokenGenOTP);

const styles = StyleSheet.create({
  content: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', padding: scaled(24), gap: scaled(24) },
  text: { fontSize: 16, textAlign: 'center' },
  code: { fontSize: OwnType.token, lineHeight: 56, fontWeight: 'bold', color: Colors.brand },
  warning: { textAlign: 'center', color: Colors.quiet },
});
