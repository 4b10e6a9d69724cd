/*
 * Shows what a bill is paid from in a form row and lets the customer change it in a modal.
 * Accounts and cards travel through the same code and are told apart by whether the object has a
 * `content` key; that test decides the text, the picture and which callback runs. With cards, the
 * modal first asks for the kind of source and then lists that kind; without cards it goes straight
 * to the accounts. The choice is not stored here: a pick closes the modal and goes to the owner,
 * who hands it back as `chosen`.
 */
import { useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { Icon } from '#/components/basics/Icon';
import { Text } from '#/components/basics/Text';
import { AmountLabel } from '#/components/fields/AmountLabel';
import { FormRow } from '#/components/fields/FormRow';
import { ModalSelect } from '#/components/pickers/ModalSelect';
import { PickList } from '#/components/pickers/PickList';
import { t } from '#/core/translator';
import { cards } from '#/core/utils/cards';
import { Colors } from '#/themes/colors';
import { scaled } from '#/themes/scale';
import { AccountShimmer, type SelectableAccount } from './SelectAccount';

/**
 * `content` has to be present on a card even when the rest is missing, because its presence is
 * what marks a source as a card.
 */
type CreditCard = {
  cardType?: string;
  cardCode?: string;
  /** The card's number as it may be shown. */
  content: string;
  availableBalance?: number | string;
  currencyCode?: string;
};

type Props<Account, Card> = {
  data: readonly Account[];
  creditCard?: readonly Card[];
  /** What pays now; its owner keeps it. */
  chosen?: Account | Card;
  onSelectRolloutAccountNo: (account: Account) => void;
  onSelectItemCard: (card: Card) => void;
  title?: string;
};

/**
 * Empty parts are dropped before joining: number '123' with alias 'Home' gives '123 - Home', and
 * without an alias just '123'.
 */
const nameOf = (source: SelectableAccount | CreditCard) =>
  'content' in source ? source.content : [source.accountInString, source.alias].filter(Boolean).join(' - ');

function Source({ source }: { source: SelectableAccount | CreditCard }) {
  const scheme = 'content' in source && cards.getIconCardCredit(source.cardType, source.cardCode);
  return (
    <View style={styles.source}>
      {!!scheme && <Image source={scheme} style={styles.scheme} resizeMode="contain" />}
      <View style={styles.facts}>
        <Text numberOfLines={1} style={styles.name}>
          {nameOf(source)}
        </Text>
        <AmountLabel value={source.availableBalance} currency={source.currencyCode ?? 'VND'} />
      </View>
    </View>
  );
}

const ROW = scaled(64);
/**
 * An entry is the row picked, the level it leads to and the key of its words in `ways` and
 * `titles`, so a new one needs a text in both and a list of its own below.
 */
const WAYS = ['accounts', 'cards'] as const;
type Level = 'ways' | (typeof WAYS)[number];

/** Pays a bill from an account or with a credit card. */
export function SelectAcctBilling<Account extends SelectableAccount, Card extends CreditCard>({
  data,
  creditCard = [],
  chosen,
  title = t('transfer.rollout_account'),
  onSelectRolloutAccountNo,
  onSelectItemCard,
}: Props<Account, Card>) {
  const [open, setOpen] = useState(false);
  const [wanted, setLevel] = useState<Level>('ways');
  // Derived on each render, so cards that arrive later count at once: 'ways' is wanted from the
  // start, but with no cards the level is 'accounts', and with one card it is 'ways'.
  const level = creditCard.length ? wanted : 'accounts';

  // From a list this goes back to the kinds, and from there it closes. Without cards there is no
  // level to go back to, so it closes at once.
  const close = () => (level === 'ways' || !creditCard.length ? setOpen(false) : setLevel('ways'));
  const pick = (source: Account | Card) => {
    setOpen(false);
    if ('content' in source) onSelectItemCard(source);
    else onSelectRolloutAccountNo(source as Account);
  };
  const titles = {
    ways: t('transfer.payment_type'),
    accounts: t('transfer.choose_account'),
    cards: t('transfer.choose_credit_card'),
  };
  const ways = { accounts: t('transfer.account'), cards: t('transfer.credit_card') };
  // Counts both kinds, so a customer with cards but no account can still open the modal. With
  // neither, the row takes no press and shows no arrow.
  const hasChoice = data.length + creditCard.length > 0;
  return (
    <>
      <FormRow
        title={title}
        strong
        bottomline
        onPress={hasChoice ? () => setOpen(true) : undefined}
        right={hasChoice && <Icon name="icon-detail" size={22} color={Colors.brand} />}
      >
        {chosen ? <Source source={chosen} /> : !data.length && <AccountShimmer />}
      </FormRow>
      <ModalSelect visible={open} handleModal={close} title={titles[level]}>
        {level === 'ways' ? (
          <PickList data={WAYS} onPick={setLevel} marked={false}>
            {(way) => (
              <View style={styles.source}>
                <Text style={styles.way}>{ways[way]}</Text>
                <Icon name="icon-detail" size={20} color={Colors.brand} />
              </View>
            )}
          </PickList>
        ) : (
          <PickList<Account | Card>
            data={level === 'cards' ? creditCard : data}
            rowHeight={ROW}
            isChosen={(one) => one === chosen}
            onPick={pick}
          >
            {(source) => <Source source={source} />}
          </PickList>
        )}
      </ModalSelect>
    </>
  );
}

const styles = StyleSheet.create({
  source: { flexDirection: 'row', alignItems: 'center', gap: scaled(10) },
  scheme: { width: scaled(36), height: scaled(24) },
  facts: { flex: 1, gap: scaled(4) },
  name: { fontWeight: 'bold' },
  way: { flex: 1, fontSize: 16 },
});
