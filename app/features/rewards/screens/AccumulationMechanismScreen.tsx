import { t } from '#/core/translator';
import { DocumentPage } from '../components/DocumentPage';
import { loyaltyOperations } from '../state';
import { useLoad } from '../useLoad';

/** How Kerno are earned. */
export default function AccumulationMechanismScreen() {
  const page = useLoad(() => [loyaltyOperations.getPointMechanism('CMS_LOYALTY')]);
  const address = page.answers?.[0].data?.[0]?.criteria?.[0]?.content;
  return <DocumentPage title={t('loyalty_v2.accumulationMechanism')} from={page} address={address} />;
}
