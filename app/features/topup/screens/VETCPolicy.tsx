import { StyleSheet } from 'react-native';
import { Text } from '#/components/basics/Text';
import { HtmlView } from '#/components/documents/HtmlView';
import { Page } from '#/components/pages/Page';
import { useSelector } from '#/core/store';
import { t } from '#/core/translator';
import { Colors } from '#/themes/colors';
import { scaled } from '#/themes/scale';

/** The terms of toll top-ups, as the bank has sent them. */
export default function VETCPolicy() {
  const terms = useSelector(({ vetc }) => vetc.initData.parameter?.TERMS?.[0]?.description);
  return (
    <Page title={t('ttr.term_condition_title')}>
      <Text accessibilityRole="header" style={styles.heading}>
        {t('vetc.terms_heading')}
      </Text>
      <HtmlView html={terms ?? ''} style={styles.terms} />
    </Page>
  );
}

const styles = StyleSheet.create({
  heading: {
    margin: scaled(16),
    paddingBottom: scaled(12),
    borderBottomWidth: 1,
    borderBottomColor: Colors.line,
    fontWeight: 'bold',
    lineHeight: 22,
    textAlign: 'center',
  },
  terms: { flex: 1 },
});
