import { HtmlView } from '#/components/documents/HtmlView';
import { asHtml, PERSONAL_DATA_TERMS } from '../constants/personalDataTerms';

const STYLE = `<style>
.title, .content { color: #575A71; font-size: 14px }
.title { font-weight: bold; padding: 10px 0 }
</style>`;

/** The terms for newcomers, who sign the Vietnamese text. */
export const Decree13TermsContent = () => (
  <HtmlView html={STYLE + asHtml(PERSONAL_DATA_TERMS.vi)} style={{ flex: 1 }} />
);
