import { useEffect, useEffectEvent, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useScreenView } from '#/analytics/useScreenView';
import { LoadingMark } from '#/components/basics/Loading';
import { MenuItem } from '#/components/lists/MenuItem';
import { RetryNotice } from '#/components/messages/RetryNotice';
import { Topbar } from '#/components/pages/Topbar';
import { useAsk } from '#/core/ask';
import { usePendingLink } from '#/core/deepLinks/usePendingLink';
import { push } from '#/core/navigation';
import type { ScreenProps } from '#/core/routes';
import { useSelector } from '#/core/store';
import { t } from '#/core/translator';
import { Colors } from '#/themes/colors';
import { scaled } from '#/themes/scale';
import type { SavingsRoutes } from '../routes';
import type { SavingCategory } from '../state/records';
import { saveOperations } from '../state/save';

const productOf = ({ catName, description, catCode }: SavingCategory) => ({
  title: catName,
  typeSave: description || catName,
  catCode,
});

/** The kinds of saving that can be opened here. */
export default function OpenSaveScreen({ route }: ScreenProps<SavingsRoutes['OpenSaveScreen']>) {
  const { previousScreenName } = route.params ?? {};
  const categories = useSelector(({ save }) => save.categories);
  const [ask, loading] = useAsk();
  const [failed, setFailed] = useState(false);

  const load = async () => setFailed(!(await ask(saveOperations.getCategory(), { repeatable: true })).ok);
  // The other ways here do not lead over the savings, which have the list.
  const opened = useEffectEvent(() => {
    if (!categories.length) void load();
  });
  useEffect(opened, []);

  usePendingLink(({ CODE, INDEX }) => {
    const category = INDEX !== -1 && categories.find(({ catCode }) => catCode === CODE);
    if (category)
      push('SubOpenSaveScreen', { ...productOf(category), index: INDEX, previousScreenName: 'passbook_list' });
  });
  useScreenView('FD_SCREENVIEW_PASSBOOK_LIST', 'passbook_list', previousScreenName);
  return (
    <View style={styles.page}>
      <Topbar title={t('account.open_save')} />
      <ScrollView contentContainerStyle={styles.rows}>
        {categories.map((category, index) => (
          <MenuItem
            key={category.catCode}
            text={category.catName}
            onPress={() => push('SubOpenSaveScreen', { ...productOf(category), index })}
          />
        ))}
        {!categories.length && loading && (
          <View style={styles.loading}>
            <LoadingMark />
          </View>
        )}
        {!categories.length && failed && !loading && <RetryNotice text={t('saving.kinds_not_loaded')} onRetry={load} />}
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.mainBg },
  rows: { paddingBottom: scaled(24) },
  loading: { paddingVertical: scaled(80), alignItems: 'center' },
});
