import { useState } from 'react';
import { Text } from '#/components/basics/Text';
import { SearchInput } from '#/components/fields/SearchInput';
import { useSettled } from '#/components/hooks/useSettled';
import { EmptyState } from '#/components/messages/EmptyState';
import { Loaded } from '#/components/messages/Loaded';
import { Page } from '#/components/pages/Page';
import { PickList } from '#/components/pickers/PickList';
import type { Load } from '#/core/load';
import { pop } from '#/core/navigation';
import { t } from '#/core/translator';
import { Utils } from '#/core/utils';
import { Colors } from '#/themes/colors';
import { scaled } from '#/themes/scale';
import { Type } from '#/themes/sizes';

const plain = (text = '') => Utils.getUnicode(text).toLowerCase().trim();

type Props<Item> = {
  purposeCode?: string;
  subTitle: string;
  from: Load<readonly Item[]>;
  keyOf: (item: Item) => string | undefined;
  /** What a row says, and a second line below it. */
  textOf: (item: Item) => [string, string?];
  onPick?: (item: Item) => void;
};

/** Entries that the customer has used before; one of them goes back into the form. */
export function SavedList<Item>({ purposeCode, subTitle, from, keyOf, textOf, onPick }: Props<Item>) {
  const [typed, setTyped] = useState('');
  const settled = useSettled(typed);
  const sought = typed && plain(settled);
  const pick = (item: Item) => {
    if (!onPick) return;
    pop();
    onPick(item);
  };
  return (
    <Page title={Utils.getTTRPurpose('', '', purposeCode)} subTitle={subTitle}>
      <Loaded
        from={from}
        failed={t('application.list_not_loaded')}
        empty={<EmptyState text={`${t('ttr.empty')}\n${t('ttr.listEmptyContent')}`} />}
      >
        {(all) => (
          <>
            <SearchInput value={typed} onChangeText={setTyped} maxLength={34} />
            <PickList
              data={sought ? all.filter((item) => plain(keyOf(item)).includes(sought)) : all}
              marked={false}
              rowHeight={scaled(72)}
              labelOf={(item) => textOf(item).join(', ')}
              onPick={pick}
            >
              {(item) => {
                const [first, second] = textOf(item);
                return (
                  <>
                    <Text numberOfLines={1} style={{ fontWeight: '600' }}>
                      {first}
                    </Text>
                    {!!second && (
                      <Text numberOfLines={2} style={{ fontSize: Type.caption, color: Colors.quiet }}>
                        {second}
                      </Text>
                    )}
                  </>
                );
              }}
            </PickList>
          </>
        )}
      </Loaded>
    </Page>
  );
}
