import { StyleSheet, View } from 'react-native';
import { NumberOffer } from '#/components/accounts/NumberOffer';
import { scaled } from '#/themes/scale';
import type { FengShuiNumberRecord } from '../state/fengshui';

type Props = {
  list: readonly FengShuiNumberRecord[];
  chosen?: FengShuiNumberRecord;
  /** Told nothing when the chosen one is pressed once more. */
  onChoose: (number?: FengShuiNumberRecord) => void;
};

export const NumberGrid = ({ list, chosen, onChoose }: Props) => (
  <View role="radiogroup" style={styles.grid}>
    {list.map((offer) => (
      <NumberOffer
        key={offer.accountNumber}
        number={offer.accountNumber}
        price={offer.price}
        listPrice={offer.originalPrice}
        chosen={offer === chosen}
        onPress={() => onChoose(offer === chosen ? undefined : offer)}
      />
    ))}
  </View>
);

const styles = StyleSheet.create({
  grid: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-between',
    rowGap: scaled(12),
    padding: scaled(12),
  },
});
