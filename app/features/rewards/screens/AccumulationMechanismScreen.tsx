import { t } from '#/core/translator';
import { DocumentPage } from '../components/DocumentPage';
import { loyaltyOperations } from '../state';
import { useLoyalty } from '../useLoyalty';

/** How Kerno are earned. */
export default function AccumulationMechanismScreen() {
  const page = useLoyalty('rankMechanismComplete', () => loyaltyOperations.getPointMechanism('CMS_LOYALTY'));
  return (
    <DocumentPage
      title={t('loyalty_v2.accumulationMechanism')}
      from={page}
      addressIn={({ data }) => data?.[0]?.criteria?.[0]?.content}
    />
  );
}
