import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Icon } from '#/components/basics/Icon';
import { Text } from '#/components/basics/Text';
import { PillButton } from '#/components/buttons/Button';
import { ConfirmButton } from '#/components/buttons/ConfirmButton';
import { PagedRows } from '#/components/lists/PagedRows';
import { Loaded } from '#/components/messages/Loaded';
import { Page } from '#/components/pages/Page';
import { useLookup } from '#/core/load';
import { usePages } from '#/core/pages';
import { type TextKey, t } from '#/core/translator';
import { Colors } from '#/themes/colors';
import { scaled } from '#/themes/scale';
import { ACCOUNT_TYPE } from '../codes';
import type { PremiumNumberRecord } from '../records';
import { withoutRepeats } from '../rules';
import { quillaOperations } from '../state';
import { EmptyAccountView } from './EmptyAccountView';
import { NumberRow } from './NumberRow';
import { NumberSearchInput } from './NumberSearchInput';

/** Digits before the birthday. */
const MOST_DIGITS = 2;
/** Digits of the whole number. */
const LENGTH = 10;
/** So many numbers come at once. */
const PAGE = 10;
/** The bank shows other numbers each time that it is asked, up to here. */
const MOST_PAGES = 3;
/** So many numbers need no heading. */
const FEW = 6;

/** A search has all its numbers in one answer. */
const ONE_PAGE = { next: { data: undefined, loading: false, failure: undefined, retry() {} }, more() {} };

type Props = {
  dob?: string;
  texts: { none: TextKey; back: TextKey; confirm: TextKey };
  /** From a list without a single number. */
  onBack: () => void;
  onConfirm: (chosen: PremiumNumberRecord, reload: () => void) => void;
  busy?: boolean;
};

function Offers({ birthday, texts, onBack, onConfirm, busy }: Omit<Props, 'dob'> & { birthday: string }) {
  const [typed, setTyped] = useState('');
  const [sought, seek] = useState<string>();
  const [picked, pick] = useState<string>();
  const numbersWith = (digits: string) =>
    quillaOperations.quillaGetListAcc({
      keyword: digits + birthday,
      productType: ACCOUNT_TYPE.TK_MIEN_PHI,
      length: LENGTH,
    });
  const all = usePages('', {
    request: numbersWith,
    read: (found: PremiumNumberRecord[] | null, { page }) => ({
      items: found,
      isLast: page + 1 === MOST_PAGES || (found?.length ?? 0) < PAGE,
    }),
  });
  // The bank would show others by the time that the search is over.
  const found = useLookup(sought, numbersWith);
  const pages = sought ? { ...ONE_PAGE, list: { ...found, data: found.data === null ? [] : found.data } } : all;
  const { list } = pages;
  const offers = withoutRepeats(list.data ?? []);
  const chosen = offers.find(({ accountNo }) => accountNo === picked);

  const search = (digits?: string) => {
    pick(undefined);
    seek(digits);
  };
  const type = (digits: string) => {
    setTyped(digits);
    if (!digits) search();
  };
  const startAgain = () => {
    type('');
    all.list.retry();
  };

  if (!sought && list.data?.length === 0) return <NoNumbers texts={texts} onBack={onBack} />;
  if (!sought && list.failure)
    return (
      <View style={styles.failed}>
        <Loaded from={list} failed={t('quilla.not_loaded')} />
        <PillButton text={t(texts.back)} onPress={onBack} />
      </View>
    );
  return (
    <>
      <NumberSearchInput
        value={typed}
        onChangeText={type}
        onSearch={() => search(typed)}
        placeholder={t('quilla.searchInput')}
        least={1}
        maxLength={MOST_DIGITS}
      />
      <View role="radiogroup" style={styles.list}>
        <PagedRows
          pages={{ ...pages, list: { ...list, data: list.data && offers } }}
          failed={t('quilla.not_loaded')}
          header={
            <>
              {!sought && (
                <View style={styles.hint}>
                  <Icon name="info" size={16} color={Colors.quiet} />
                  <Text style={styles.hintText}>{t('quilla.searchInfo')}</Text>
                </View>
              )}
              {offers.length > FEW && (
                <Text accessibilityRole="header" style={styles.heading}>
                  {t('quilla.searchResult')}
                </Text>
              )}
            </>
          }
          empty={<EmptyAccountView text={t('quilla.accountEmpty')} />}
          contentContainerStyle={styles.rows}
        >
          {(offer) => (
            <NumberRow isFree offer={offer} chosen={offer.accountNo === picked} onPress={() => pick(offer.accountNo)} />
          )}
        </PagedRows>
      </View>
      <ConfirmButton
        text={t(texts.confirm)}
        loading={busy}
        disabled={!chosen}
        onPress={() => chosen && onConfirm(chosen, startAgain)}
      />
    </>
  );
}

const NoNumbers = ({ texts, onBack }: Pick<Props, 'texts' | 'onBack'>) => (
  <EmptyAccountView text={t(texts.none)} button={t(texts.back)} onPress={onBack} />
);

/** Free numbers that end with the customer's birthday. */
export const BirthdayNumbers = ({ dob = '', ...props }: Props) => {
  const birthday = dob.replaceAll('/', '');
  return (
    <Page ground title={t('quilla.quillaAccount')}>
      {birthday ? <Offers birthday={birthday} {...props} /> : <NoNumbers {...props} />}
    </Page>
  );
};

const styles = StyleSheet.create({
  failed: { alignItems: 'center' },
  list: { flex: 1 },
  hint: { flexDirection: 'row', alignItems: 'center', gap: scaled(6) },
  hintText: { flex: 1, fontSize: 12, color: Colors.quiet },
  heading: { paddingTop: scaled(12), fontSize: 16, fontWeight: 'bold', color: Colors.text },
  rows: { flexGrow: 1, gap: scaled(10), paddingHorizontal: scaled(16), paddingBottom: scaled(16) },
});
