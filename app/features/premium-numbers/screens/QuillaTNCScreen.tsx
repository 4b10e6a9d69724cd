import { useEffect, useEffectEvent, useState } from 'react';
import { Loader } from '#/components/basics/Loading';
import { ReadTerms } from '#/components/documents/ReadTerms';
import type { TermsDocument } from '#/components/documents/TermsContentViewer';
import { Page } from '#/components/pages/Page';
import { reasonIn } from '#/core/answers';
import { useAsk } from '#/core/ask';
import { pop, replace } from '#/core/navigation';
import type { ScreenProps } from '#/core/routes';
import { Translator, t } from '#/core/translator';
import { Utils } from '#/core/utils';
import { ACCOUNT_TYPE } from '../codes';
import { tell } from '../notices';
import type { PremiumNumbersRoutes } from '../routes';
import { quillaOperations } from '../state';

/** Is read to its end before it can be accepted. */
const WARNING = 'QUILLA_EKYC_WARNING';
/** Known to every customer from their own opening. */
const OWN_PHONE = 'QUILLA_OWNER_PHONE_NUMBER';
const TERMS = [
  'QUILLA_EKYC_PROTECT_PERSONAL_DATA',
  OWN_PHONE,
  WARNING,
  'QUILLA_EKYC_ACCOUNT_CARD',
  'QUILLA_GENERAL_EBANK_SERVICE',
];

/** What the customer accepts before choosing a number. */
export default function QuillaTNCScreen({ route }: ScreenProps<PremiumNumbersRoutes['QuillaTNCScreen']>) {
  const { id, interpretationType } = route.params;
  const [terms, setTerms] = useState<TermsDocument[]>([]);
  const [ask, busy] = useAsk();

  const open = useEffectEvent(async () => {
    const language = Utils.convertLanguage(Translator.locale);
    const answer = await ask(quillaOperations.quillaTNCTermContent({ termCodes: TERMS, language }), {
      tellsTimeout: true,
      tellsRefusal: true,
    });
    const found = (answer.ok && answer.data?.termContents) || [];
    // Without the terms that have to be read there is nothing to accept.
    if (found.some(({ code }) => code === WARNING)) setTerms(found);
    else tell((!answer.ok && reasonIn(answer.failure)) || t('quilla.terms_not_loaded'), [['openAccount.close', pop]]);
  });
  useEffect(() => void open(), []);

  const goOn = async () => {
    const { ok } = await ask(quillaOperations.quillaTNCTermConfirm({}), { tellsTimeout: true });
    if (!ok) return tell(t('quilla.terms_not_accepted'), [['openAccount.close']]);
    if (id === ACCOUNT_TYPE.TK_TU_CHON) return replace('QuillaAccListScreen', { accType: id });
    if (id !== ACCOUNT_TYPE.TK_MIEN_PHI) return replace('QuillaConfirmInfoScreen', { interpretationType });
    const profile = await ask(quillaOperations.quillaInit(), { repeatable: true });
    if (profile.ok)
      replace('QuillaBirthDateAccountScreen', {
        quillaInit: profile.data ?? undefined,
        isEkyc: false,
        isNormalPayment: true,
      });
  };
  return (
    <Page title={t('quilla.quillaTNC')}>
      <ReadTerms
        main={terms.find(({ code }) => code === WARNING)}
        others={terms.filter(({ code }) => code !== WARNING && code !== OWN_PHONE)}
        busy={busy && !!terms.length}
        onAgree={goOn}
      />
      <Loader modalVisible={busy && !terms.length} />
    </Page>
  );
}
