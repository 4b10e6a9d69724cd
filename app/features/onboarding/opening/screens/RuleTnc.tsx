import { useRef } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Icon } from '#/components/basics/Icon';
import { Text } from '#/components/basics/Text';
import { Touchable } from '#/components/basics/Touchable';
import { TermsContentViewer, type TermsDocument } from '#/components/documents/TermsContentViewer';
import { Page } from '#/components/pages/Page';
import { TopbarSpacer } from '#/components/pages/Topbar';
import { CloseableModal, type CloseableModalHandle } from '#/components/sheets/CloseableModal';
import type { ScreenProps } from '#/core/routes';
import { t } from '#/core/translator';
import { Colors } from '#/themes/colors';
import { scaled, window } from '#/themes/scale';

export type RuleTncParams = { data?: { termList?: TermsDocument[] } } | undefined;

/** Terms by their titles; each opens over the list. */
export default function RuleTnc({ route }: ScreenProps<RuleTncParams>) {
  const sheet = useRef<CloseableModalHandle>(null);
  const read = (terms: TermsDocument) =>
    sheet.current?.open(
      t('newEkyc.tnc.topBar'),
      <View style={styles.terms}>
        <TermsContentViewer data={terms} />
      </View>,
      16,
      undefined,
      terms.type === 'FILE',
    );
  return (
    <Page title={t('tnc.topBar')} disableRightIcon customRightWidget={<TopbarSpacer />}>
      <ScrollView>
        {route.params?.data?.termList?.map((terms, place) => (
          <Touchable key={place} onPress={() => read(terms)} style={styles.row}>
            <Text style={styles.title}>{terms.title}</Text>
            <Icon name="icon-detail" size={22} color={Colors.brand} />
          </Touchable>
        ))}
      </ScrollView>
      <CloseableModal ref={sheet} />
    </Page>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: scaled(12),
    minHeight: scaled(60),
    marginHorizontal: scaled(20),
    borderBottomWidth: 1,
    borderBottomColor: Colors.line,
  },
  title: { flex: 1, fontSize: 16, fontWeight: 'bold', lineHeight: 22 },
  terms: { flex: 1, minHeight: 0.5 * window.height },
});
