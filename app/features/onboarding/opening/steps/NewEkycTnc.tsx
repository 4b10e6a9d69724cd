/*
 * Loads the terms for the opening and passes on the codes of those agreed to. The service first
 * gives the list of codes, then the documents for them, and ReadTerms shows the result. Agreeing
 * completes the step with tncCodes, whose presence in cacheData marks the terms as agreed on a
 * later visit.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { EventTracker } from '#/analytics/EventTracker';
import { locationPermissionOnce } from '#/analytics/locationPermissionOnce';
import { ReadTerms } from '#/components/documents/ReadTerms';
import type { TermsDocument } from '#/components/documents/TermsContentViewer';
import { Translator, t } from '#/core/translator';
import { NewEkycService } from '../service';
import type { NewEkycStepProps } from '../step';

/** The main terms, which are read to their end, and the others behind a link. */
export function NewEkycTnc({ cacheData, setLoading, onCompleted, onFailed }: NewEkycStepProps) {
  const [terms, setTerms] = useState<{ main?: TermsDocument; others: TermsDocument[] }>({ others: [] });
  const { main, others } = terms;

  const load = useEffectEvent(async () => {
    setLoading(true);
    try {
      const codes = (await NewEkycService.getCategory('TNC_CODES'))?.data?.value?.map((one) => one.optionValue) ?? [];
      const contents = (await NewEkycService.getTncByTermCodes(codes))?.data?.termContents ?? [];
      const isMain = ({ code }: TermsDocument) => code === codes[0];
      // The first code names the main document, whatever the order of the contents. With codes A,
      // B and contents B, A, main is A and others holds B.
      setTerms({ main: contents.find(isMain), others: contents.filter((one) => !isMain(one)) });
    } catch (error) {
      onFailed({ ...(error as object), isEndFlow: true });
    } finally {
      setLoading(false);
    }
    // Reached after success and failure alike; a rejection is swallowed because the opening does
    // not depend on it.
    locationPermissionOnce().catch(() => {});
  });
  useEffect(() => {
    EventTracker.log('onboarding_tnc_screenview', { data: { screen_name: 'NewEkycTnc' } });
    void load();
  }, []);

  const goOn = () => {
    EventTracker.log('onboarding_tnc_tap_button_continue', { data: { screen_name: 'NewEkycTnc' } });
    // Mapping a missing document or code to an empty array leaves it out of the list.
    onCompleted({ tncCodes: [main, ...others].flatMap((one) => one?.code ?? []) });
  };
  return (
    <ReadTerms
      main={main}
      others={others}
      agreed={!!cacheData.tncCodes}
      note={Translator.locale === 'en' && t('newEkyc.tnc.language')}
      button={t('newEkyc.tnc.submit')}
      onAgree={goOn}
    />
  );
}
