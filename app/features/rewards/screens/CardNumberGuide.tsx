import { t } from '#/core/translator';
import { DocumentPage } from '../components/DocumentPage';
import { loyaltyOperations } from '../state';
import { useLoad } from '../useLoad';

/** Where members of the airline's programme find their number. */
export default function CardNumberGuide() {
  const page = useLoad(() => [loyaltyOperations.getParameterLotusMiles()]);
  return (
    <DocumentPage title={t('lotusMiles.getCardNumberGuide')} from={page} address={page.answers?.[0][0]?.content} />
  );
}
