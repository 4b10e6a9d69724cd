/*
 * Shows the transfer terms as HTML under a small style block of its own. The text is read from the
 * store, so terms fetched earlier are shown without asking again, and a fetched answer also
 * reaches the page by way of the store rather than from the lookup's result.
 */
import { HtmlView } from '#/components/documents/HtmlView';
import { Loaded } from '#/components/messages/Loaded';
import { Page } from '#/components/pages/Page';
import { useLookup } from '#/core/load';
import { useSelector } from '#/core/store';
import { t } from '#/core/translator';
import { Colors } from '#/themes/colors';
import { Helpers } from '#/themes/helpers';
import { font } from '#/themes/scale';
import { ttrOperations } from '../state';

const style = `<style>
  body { font-size: ${font(14)}px; }
  .title { font-weight: 700; color: ${Colors.brand}; }
  .content { text-align: justify !important; }
</style>`;

/** The bank's terms for transfers abroad. */
export default function TTRTermConditionView() {
  const terms = useSelector(({ ttr }) => ttr.termCondition);
  // Only the first entry counts. A null field or an empty list gives undefined here.
  const text = terms?.[0]?.value;
  const asked = useLookup(text ? undefined : '', () => ttrOperations.getTermCondition());
  return (
    <Page title={t('ttr.term_condition_title')}>
      <Loaded from={{ ...asked, data: text || undefined }} failed={t('ttr.terms_not_loaded')}>
        {(html) => <HtmlView html={`${style}${html}`} style={Helpers.fill} />}
      </Loaded>
    </Page>
  );
}
