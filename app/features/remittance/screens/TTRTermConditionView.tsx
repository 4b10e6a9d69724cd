import { View } from 'react-native';
import { HtmlView } from '#/components/documents/HtmlView';
import { Topbar } from '#/components/pages/Topbar';
import { useSelector } from '#/core/store';
import { t } from '#/core/translator';
import { Colors } from '#/themes/colors';
import { Helpers } from '#/themes/helpers';
import { Loaded } from '../components/Loaded';
import { ttrOperations } from '../state';
import { useSaved } from '../useSaved';

const style = `<style>.title { font-weight: 700; color: ${Colors.primary2}; } .content { text-align: justify; }</style>`;

/** The bank's terms for transfers abroad. */
export default function TTRTermConditionView() {
  const terms = useSelector(({ ttr }) => ttr.termCondition);
  const { state, onRetry } = useSaved(terms, () => ttrOperations.getTermCondition());
  const text = terms?.[0]?.value;
  return (
    <View style={[Helpers.fill, { backgroundColor: Colors.white }]}>
      <Topbar title={t('ttr.term_condition_title')} />
      <Loaded state={state} failure={t('ttr.terms_not_loaded')} onRetry={onRetry} empty={!text}>
        <HtmlView html={`${style}${text}`} style={Helpers.fill} />
      </Loaded>
    </View>
  );
}
