import { StyleSheet } from 'react-native';
import { Text } from '#/components/basics/Text';
import { TermsConditionRow } from '#/components/fields/TermsRow';
import { t } from '#/core/translator';
import { Colors } from '#/themes/colors';
import { scaled } from '#/themes/scale';

type Props = {
  /** Nobody can agree to terms that have not come. */
  has: boolean;
  text: string;
  onAgree: (agrees: boolean) => void;
  /** Opens them, where they are not on the page. */
  onRead?: () => void;
};

/** What a customer agrees to before a card is ordered. */
export const CardTerms = ({ has, text, onAgree, onRead }: Props) => (
  <>
    {!has && <Text style={styles.none}>{t('card_credit.no_terms')}</Text>}
    <TermsConditionRow isMoveScreen text={text} onChecked={(ticked) => onAgree(has && ticked)} onTermPress={onRead} />
  </>
);

const styles = StyleSheet.create({ none: { paddingTop: scaled(12), color: Colors.errorInk } });
