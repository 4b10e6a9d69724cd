import { useEffect, useEffectEvent, useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { LoadingMark } from '#/components/basics/Loading';
import { Text } from '#/components/basics/Text';
import { ConfirmButton } from '#/components/buttons/ConfirmButton';
import { PdfView } from '#/components/documents/PdfView';
import { Page } from '#/components/pages/Page';
import { pop } from '#/core/navigation';
import type { ScreenProps } from '#/core/routes';
import { t } from '#/core/translator';
import { Colors } from '#/themes/colors';
import { Images } from '#/themes/images';
import { scaled } from '#/themes/scale';
import { getMessageByCode, useAnswers } from '../answers';
import { certificatesOfDepositOperations } from '../operations';
import type { CertificatesRoutes } from '../routes';

const MISSING = 'certificatesOfDeposit.errorMessage.COD-Contract-Default-Message';

/** A contract of the customer's. */
export default function CDViewContract({ route }: ScreenProps<CertificatesRoutes['CDViewContract']>) {
  const { contract, title } = route.params;
  const [link, setLink] = useState('');
  const [error, setError] = useState('');
  const [answerTo, loading] = useAnswers();

  const load = async () => {
    const request = certificatesOfDepositOperations.termExtensionContract(contract);
    const found = await answerTo(request, undefined, (problem) => setError(getMessageByCode(problem, MISSING)));
    if (found?.presignedUrl) setLink(found.presignedUrl);
    else if (found) setError(t(MISSING));
  };
  const open = useEffectEvent(load);
  useEffect(() => void open(), []);

  return (
    <Page title={t('certificatesOfDeposit.title')} subTitle={t(title)}>
      <View style={styles.body}>
        {!!link && <PdfView uri={link} onRetry={load} />}
        {loading && <LoadingMark style={styles.waiting} />}
        {!!error && !loading && (
          <View style={styles.middle}>
            <Image source={Images.list_not_found} resizeMode="contain" style={styles.picture} />
            <Text accessibilityRole="alert" style={styles.error}>
              {error}
            </Text>
          </View>
        )}
      </View>
      <ConfirmButton text={t('certificatesOfDeposit.close')} onPress={pop} />
    </Page>
  );
}

const styles = StyleSheet.create({
  body: { flex: 1 },
  waiting: { alignSelf: 'center', marginTop: scaled(40) },
  middle: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: scaled(16), padding: scaled(24) },
  picture: { width: scaled(140), height: scaled(120) },
  error: { textAlign: 'center', color: Colors.quiet },
});
