import { type ReactNode, useState } from 'react';
import { View } from 'react-native';
import { KindTabs } from '#/components/pages/KindTabs';

type Props<Key> = {
  tabs: readonly (readonly [key: Key, label: string, content: ReactNode])[];
  onLeave?: (tab: Key) => void;
};

/** What a tab holds is made when it is first opened, and stays as it was while another one shows. */
export function LazyTabs<Key extends string>({ tabs, onLeave }: Props<Key>) {
  const [shown, setShown] = useState(tabs[0]![0]);
  const [opened, setOpened] = useState<readonly Key[]>([shown]);
  const show = (tab: Key) => {
    onLeave?.(shown);
    setShown(tab);
    if (!opened.includes(tab)) setOpened([...opened, tab]);
  };
  return (
    <>
      <KindTabs tabs={tabs.map(([key, label]) => [key, label] as const)} value={shown} onChange={show} />
      {tabs.map(
        ([key, , content]) =>
          opened.includes(key) && (
            <View key={key} style={key === shown ? { flex: 1 } : { display: 'none' }}>
              {content}
            </View>
          ),
      )}
    </>
  );
}
