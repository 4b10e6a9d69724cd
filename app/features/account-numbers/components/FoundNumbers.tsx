import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { Icon } from '#/components/basics/Icon';
import { Text } from '#/components/basics/Text';
import { Touchable } from '#/components/basics/Touchable';
import { Loaded } from '#/components/messages/Loaded';
import type { BottomSheetHandle } from '#/components/sheets/BottomSheet';
import { t } from '#/core/translator';
import { Colors } from '#/themes/colors';
import { scaled } from '#/themes/scale';
import type { useNumberChoice } from '../useNumberChoice';
import type { useNumberSearch } from '../useNumberSearch';
import { FengShuiEmptyList } from './FengShuiEmptyList';
import { FengShuiFilterSheet } from './FengShuiFilterSheet';
import { NumberGrid } from './NumberGrid';

type Props = {
  isHoros: boolean;
  search: ReturnType<typeof useNumberSearch>;
  /** The digits that are asked for together with another order or length. */
  keyword: string;
  choice: ReturnType<typeof useNumberChoice>;
};

/** The free numbers, and how they are ordered. */
export function FoundNumbers({ isHoros, search, keyword, choice }: Props) {
  const { list, load, question } = search;
  const sheet = useRef<BottomSheetHandle>(null);
  return (
    <>
      <View style={styles.head}>
        <Text accessibilityRole="header" style={styles.title}>
          {question.keyword ? t('fengshui.list_acc_with', { digits: question.keyword }) : t('fengshui.list_acc')}
        </Text>
        <Touchable
          onPress={() => sheet.current?.show()}
          accessibilityLabel={t('fengshui.filter_title')}
          style={styles.filter}
        >
          <Icon name="filter" size={22} color={Colors.brand} />
        </Touchable>
      </View>
      <Loaded
        from={{ ...load, data: list }}
        failed={t('fengshui.not_loaded')}
        empty={<FengShuiEmptyList isHoros={isHoros} />}
      >
        {(found) => <NumberGrid list={found} chosen={choice.chosen} onChoose={choice.choose} />}
      </Loaded>
      <FengShuiFilterSheet ref={sheet} filter={question} onSelect={(filter) => search.search({ ...filter, keyword })} />
    </>
  );
}

const styles = StyleSheet.create({
  head: { flexDirection: 'row', alignItems: 'center', paddingLeft: scaled(16), paddingRight: scaled(4) },
  title: { flex: 1, fontSize: 16, fontWeight: 'bold', color: Colors.text },
  filter: { width: 48, height: 48, alignItems: 'center', justifyContent: 'center' },
});
