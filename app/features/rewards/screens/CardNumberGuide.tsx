import { useLoad } from '#/core/load';
import { t } from '#/core/translator';
import { DocumentPage } from '../components/DocumentPage';
import { loyaltyOperations } from '../state';

/** Where members of the airline's programme find their number. */
export default function CardNumberGuide() {
  const page = useLoad(() => loyaltyOperations.getParameterLotusMiles());
  return (
    <DocumentPage title={t('lotusMiles.getCardNumberGuide')} from={page} addressIn={([paper]) => paper?.content} />
  );
}
