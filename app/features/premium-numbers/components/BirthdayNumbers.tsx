import { useEffect, useEffectEvent, useState } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { Icon } from '#/components/basics/Icon';
import { LoadingMark } from '#/components/basics/Loading';
import { Text } from '#/components/basics/Text';
import { ConfirmButton } from '#/components/buttons/ConfirmButton';
import { RetryNotice } from '#/components/messages/RetryNotice';
import { Topbar } from '#/components/pages/Topbar';
import type { Failure } from '#/core/api/types';
import { useAsk } from '#/core/ask';
import { type TextKey, t } from '#/core/translator';
import { Colors } from '#/themes/colors';
import { scaled } from '#/themes/scale';
import { ACCOUNT_TYPE } from '../codes';
import { reasonOf } from '../notices';
import type { PremiumNumberRecord } from '../records';
import { withoutRepeats } from '../rules';
import { quillaOperations } from '../state';
import { DigitSearch } from './DigitSearch';
import { EmptyAccountView } from './EmptyAccountView';
import { NumberRow } from './NumberRow';
import { NumberSkeleton } from './NumberSkeleton';

/** Digits before the birthday. */
const MOST_DIGITS = 2;
const LENGTH = 10;
/** The bank shows other numbers each time that it is asked, up to here. */
const MOST_PAGES = 3;

type Props = {
  dob?: string;
  texts: { none: TextKey; notFound: TextKey; back: TextKey; confirm: TextKey };
  /** From a list without a single number. */
  onBack: () => void;
  onConfirm: (chosen: PremiumNumberRecord, reload: () => void) => void;
  busy?: boolean;
};

/** Free numbers that end with the customer's birthday. */
export function BirthdayNumbers({ dob = '', texts, onBack, onConfirm, busy }: Props) {
  const birthday = dob.replaceAll('/', '');
  const [typed, setTyped] = useState('');
  const [all, setAll] = useState<PremiumNumberRecord[]>();
  const [pages, setPages] = useState(0);
  const [found, setFound] = useState<PremiumNumberRecord[]>();
  const [chosen, choose] = useState<PremiumNumberRecord>();
  const [failure, setFailure] = useState<{ why: Failure; again: () => void }>();
  const [ask, loading] = useAsk();
  const list = found ?? all;

  const request = async (digits: string, take: (numbers: PremiumNumberRecord[]) => void): Promise<void> => {
    setFailure(undefined);
    const wish = { keyword: digits + birthday, productType: ACCOUNT_TYPE.TK_MIEN_PHI, length: LENGTH };
    const answer = await ask(quillaOperations.quillaGetListAcc(wish), { tellsTimeout: true });
    if (answer.ok) take(answer.data ?? []);
    else setFailure({ why: answer.failure, again: () => request(digits, take) });
  };
  const load = () =>
    request('', (numbers) => {
      setPages((count) => count + 1);
      setAll((before = []) => withoutRepeats([...before, ...numbers]));
    });
  const open = useEffectEvent(() => birthday && load());
  useEffect(() => void open(), []);

  const type = (digits: string) => {
    setTyped(digits);
    if (!digits) setFound(undefined);
  };
  const search = () => {
    choose(undefined);
    setFound([]);
    void request(typed, setFound);
  };
  const more = () => {
    if (!loading && !found && !failure && (all?.length ?? 0) >= LENGTH && pages < MOST_PAGES) void load();
  };
  const startAgain = () => {
    type('');
    choose(undefined);
    setAll(undefined);
    setPages(0);
    void load();
  };

  if (!birthday || (all?.length === 0 && !found))
    return (
      <View style={styles.page}>
        <Topbar title={t('quilla.quillaAccount')} />
        <EmptyAccountView text={t(texts.none)} button={t(texts.back)} onPress={onBack} />
      </View>
    );
  return (
    <View style={styles.page}>
      <Topbar title={t('quilla.quillaAccount')} />
      <DigitSearch
        value={typed}
        onChange={type}
        onSearch={search}
        placeholder={t('quilla.searchInput')}
        least={1}
        most={MOST_DIGITS}
      />
      <FlatList
        data={list}
        keyExtractor={({ accountNo }) => accountNo}
        role="radiogroup"
        keyboardShouldPersistTaps="handled"
        ListHeaderComponent={
          found ? undefined : (
            <View style={styles.hint}>
              <Icon name="info" size={16} color={Colors.quiet} />
              <Text style={styles.hintText}>{t('quilla.searchInfo')}</Text>
            </View>
          )
        }
        ListEmptyComponent={
          loading ? <NumberSkeleton /> : failure ? undefined : <EmptyAccountView text={t(texts.notFound)} />
        }
        ListFooterComponent={
          <>
            {loading && !!list?.length && <LoadingMark style={styles.more} />}
            {failure && <RetryNotice text={reasonOf(failure.why)} onRetry={failure.again} />}
          </>
        }
        onEndReached={more}
        onEndReachedThreshold={0.1}
        contentContainerStyle={styles.rows}
        renderItem={({ item }) => (
          <NumberRow isFree offer={item} chosen={item.accountNo === chosen?.accountNo} onPress={() => choose(item)} />
        )}
      />
      <ConfirmButton
        text={t(texts.confirm)}
        loading={busy}
        disabled={!chosen}
        onPress={() => chosen && onConfirm(chosen, startAgain)}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.ground },
  hint: { flexDirection: 'row', alignItems: 'center', gap: scaled(6) },
  hintText: { flex: 1, fontSize: 12, color: Colors.quiet },
  rows: { flexGrow: 1, gap: scaled(10), paddingHorizontal: scaled(16), paddingBottom: scaled(16) },
  more: { alignSelf: 'center', padding: scaled(12) },
});
