import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Secret } from '#/components/basics/Secret';
import { Text } from '#/components/basics/Text';
import { ConfirmButton } from '#/components/buttons/ConfirmButton';
import { Topbar } from '#/components/pages/Topbar';
import { replace } from '#/core/navigation';
import type { ScreenProps } from '#/core/routes';
import { t } from '#/core/translator';
import { Colors } from '#/themes';
import { scaled } from '#/themes/scale';
import { OwnType } from '#/themes/sizes';
import type { AuthRoutes } from '../routes';
import { softTokenSelectors } from '../softToken/engine';

/** The code for a transaction that was started elsewhere. */
export default function SoftTokenGenOTP({ route }: ScreenProps<AuthRoutes['SoftTokenGenOTP']>) {
  const { tranId } = route.params;
  const [code, setCode] = useState('');
  useEffect(() => void softTokenSelectors.getHOTP(tranId).then(setCode), [tranId]);
  return (
    <View style={styles.page}>
      <Topbar title="SoftToken OTP" />
      <ScrollView contentContainerStyle={styles.content}>
        <Text style={styles.text}>{t('softtoken.OTPDesc') + tranId}</Text>
        <Text selectable adjustsFontSizeToFit numberOfLines={1} style={styles.code}>
          <Secret>{code}</Secret>
        </Text>
      </ScrollView>
      <ConfirmButton text={t('softtoken.AnotherTranID')} onPress={() => replace('SoftTokenScanQr')} />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.white },
  content: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', padding: scaled(24), gap: scaled(24) },
  text: { fontSize: 16, textAlign: 'center' },
  code: { fontSize: OwnType.token, lineHeight: 56, fontWeight: 'bold', color: Colors.brand },
});
