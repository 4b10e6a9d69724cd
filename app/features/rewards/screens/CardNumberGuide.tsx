import { t } from '#/core/translator';
import { DocumentPage } from '../components/DocumentPage';
import { loyaltyOperations } from '../state';
import { useLoyalty } from '../useLoyalty';

/** Where members of the airline's programme find their number. */
export default function CardNumberGuide() {
  const page = useLoyalty('parameterLotusComplete', () => loyaltyOperations.getParameterLotusMiles());
  return (
    <DocumentPage
      zoom={2}
      title={t('lotusMiles.getCardNumberGuide')}
      from={page}
      addressIn={([paper]) => paper?.content}
    />
  );
}
