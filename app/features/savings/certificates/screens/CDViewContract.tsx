/*
 * Fetches the address of a contract document and shows the document as a PDF. The route brings the
 * contract's identifier and a translation key for the subtitle. The body shows one thing at a
 * time: the document, a loading mark, or a notice with a retry that runs the same `load` again.
 */
import { Image, StyleSheet, View } from 'react-native';
import { LoadingMark } from '#/components/basics/Loading';
import { ConfirmButton } from '#/components/buttons/ConfirmButton';
import { PdfView } from '#/components/documents/PdfView';
import { RetryNotice } from '#/components/messages/RetryNotice';
import { Page } from '#/components/pages/Page';
import { pop } from '#/core/navigation';
import type { ScreenProps } from '#/core/routes';
import { t } from '#/core/translator';
import { Images } from '#/themes/images';
import { scaled } from '#/themes/scale';
import { getMessageByCode } from '../answers';
import { certificatesOfDepositOperations } from '../operations';
import type { CertificatesRoutes } from '../routes';
import { useLoaded } from '../useLoaded';

/**
 * Handed to `getMessageByCode` next to the problem. It matters when the answer came without an
 * address, as there is then no problem to take a message from.
 */
const MISSING = 'certificatesOfDeposit.errorMessage.COD-Contract-Default-Message';

/** A contract of the customer's. */
export default function CDViewContract({ route }: ScreenProps<CertificatesRoutes['CDViewContract']>) {
  const { contract, title } = route.params;
  // `tell` does nothing because a problem is shown in the page itself, by the notice below.
  const { data, problem, loading, load } = useLoaded(
    () => certificatesOfDepositOperations.termExtensionContract(contract),
    { tell: () => {} },
  );
  // A problem outweighs data that may still be there, so the notice appears in place of an old
  // document. An answer lacking `presignedUrl` also ends in the notice, once loading is over.
  const link = problem ? undefined : data?.presignedUrl;

  return (
    <Page title={t('certificatesOfDeposit.title')} subTitle={t(title)}>
      <View style={styles.body}>
        {link && <PdfView uri={link} onRetry={load} />}
        {!link && loading && <LoadingMark style={styles.waiting} />}
        {!link && !loading && (problem || data) && (
          <View style={styles.middle}>
            <Image source={Images.list_not_found} resizeMode="contain" style={styles.picture} />
            <RetryNotice text={getMessageByCode(problem, MISSING)} onRetry={load} />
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
  middle: { flex: 1, alignItems: 'center', justifyContent: 'center', padding: scaled(24) },
  picture: { width: scaled(140), height: scaled(120) },
});
