import { ScrollView, StyleSheet } from 'react-native';
import { useScreenView } from '#/analytics/useScreenView';
import { MenuItem } from '#/components/lists/MenuItem';
import { EmptyState } from '#/components/messages/EmptyState';
import { Loaded } from '#/components/messages/Loaded';
import { Page } from '#/components/pages/Page';
import { usePendingLink } from '#/core/deepLinks/usePendingLink';
import { keptIn, useLoad } from '#/core/load';
import { push } from '#/core/navigation';
import type { ScreenProps } from '#/core/routes';
import { useSelector } from '#/core/store';
import { t } from '#/core/translator';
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
  const listed = useLoad(saveOperations.getCategory);

  usePendingLink(({ CODE, INDEX }) => {
    const category = INDEX !== -1 && categories.find(({ catCode }) => catCode === CODE);
    if (category)
      push('SubOpenSaveScreen', { ...productOf(category), index: INDEX, previousScreenName: 'passbook_list' });
  });
  useScreenView('FD_SCREENVIEW_PASSBOOK_LIST', 'passbook_list', previousScreenName);
  return (
    <Page ground title={t('account.open_save')}>
      <ScrollView contentContainerStyle={styles.rows}>
        <Loaded
          from={keptIn(categories, listed)}
          failed={t('saving.kinds_not_loaded')}
          empty={<EmptyState text={t('saving.no_kinds')} />}
        >
          {(kinds) =>
            kinds.map((category, index) => (
              <MenuItem
                key={category.catCode}
                text={category.catName}
                onPress={() => push('SubOpenSaveScreen', { ...productOf(category), index })}
              />
            ))
          }
        </Loaded>
      </ScrollView>
    </Page>
  );
}

const styles = StyleSheet.create({
  rows: { paddingBottom: scaled(24) },
});
