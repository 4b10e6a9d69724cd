import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet } from 'react-native';
import { Icon } from '#/components/basics/Icon';
import { Text } from '#/components/basics/Text';
import { AmountLabel, amountText } from '#/components/fields/AmountLabel';
import { CheckOptions } from '#/components/fields/FeildItem';
import { FormRow } from '#/components/fields/FormRow';
import { t } from '#/core/translator';
import { Colors } from '#/themes/colors';
import { scaled } from '#/themes/scale';
import { ModalSelect } from './ModalSelect';
import { PickList } from './PickList';

export type SelectableCard = {
  cardName?: string;
  cardNo: string;
  availableBalance?: number;
  contractNumber?: string;
  cardId?: string;
  title?: string;
  value?: string | number;
};

type Props<Card> = {
  title?: string;
  dataCardList?: readonly Card[];
  /** The card to start from. `content` is its masked number, which two cards can share. */
  creditCard?: { cardId?: string; content?: string } | null;
  /** A change goes back to `creditCard`. */
  indexTab?: unknown;
  /** Only for picks of the customer's own. */
  onSelectCard?: (card: Pick<Card & SelectableCard, 'contractNumber' | 'cardId'>) => void;
  onSelectCardCallback?: (card: Card) => void;
  showIconArrow?: boolean;
  content?: string;
  isCheckBox?: boolean;
};

/** A long name takes a line of its own; the number is never torn apart. */
const nameOf = ({ cardName, cardNo }: SelectableCard) =>
  [cardName, cardNo.replaceAll(' ', '\u00a0')].filter(Boolean).join(' - ');

const idOf = ({ cardId, cardNo }: SelectableCard) => cardId ?? cardNo;

/** The card that the payment is for, and the sheet to pick another one from. */
export function SelectItemCard<Card extends SelectableCard>({ dataCardList = [], creditCard, ...props }: Props<Card>) {
  const [open, setOpen] = useState(false);
  const [chosenId, setChosenId] = useState<string>();
  const chosen = dataCardList.find((card) => idOf(card) === chosenId) ?? dataCardList[0];
  const { cardId: givenId, content: given } = creditCard ?? {};
  const start = dataCardList.find(({ cardId, cardNo }) => (givenId ? cardId === givenId : cardNo === given));

  const restart = useEffectEvent(() => {
    if (!start) return;
    setChosenId(idOf(start));
    props.onSelectCardCallback?.(start);
  });
  useEffect(restart, [start && idOf(start), props.indexTab]);

  const pick = (card: Card) => {
    setChosenId(idOf(card));
    setOpen(false);
    props.onSelectCardCallback?.(card);
    props.onSelectCard?.({ contractNumber: card.contractNumber, cardId: card.cardId });
  };
  return (
    <>
      <FormRow
        strong
        title={props.title}
        content={props.content}
        bottomline
        onPress={() => setOpen(true)}
        right={props.showIconArrow && <Icon name="icon-detail" size={22} color={Colors.brand} />}
      >
        {chosen && (
          <>
            <Text style={styles.name}>{nameOf(chosen)}</Text>
            <Text style={styles.available}>
              {t('account.card_available', { amount: amountText(chosen.availableBalance) })}
            </Text>
          </>
        )}
        {props.isCheckBox && <CheckOptions data={dataCardList} />}
      </FormRow>
      <ModalSelect visible={open} handleModal={setOpen} title={t('account.title_select_card')}>
        <PickList data={dataCardList} rowHeight={scaled(80)} isChosen={(card) => card === chosen} onPick={pick}>
          {(card) => (
            <>
              <Text numberOfLines={2} style={{ fontSize: 16 }}>
                {nameOf(card)}
              </Text>
              <AmountLabel value={card.availableBalance} currency="VND" style={{ color: Colors.gray2 }} />
            </>
          )}
        </PickList>
      </ModalSelect>
    </>
  );
}

const styles = StyleSheet.create({
  name: { fontSize: 14, fontWeight: 'bold' },
  available: { fontSize: 14, color: Colors.quiet },
});
