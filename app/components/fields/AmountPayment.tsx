import { View } from 'react-native';
import { Text } from '#/components/basics/Text';
import { common } from '#/core/utils';
import { FormRow } from './FormRow';

type Props = { amount: number; height?: number };

/** An amount that is settled, in figures and in words. */
export const AmountPayment = ({ amount, height = 80 }: Props) => (
  <FormRow title="Số tiờn" bottomline>
    <View style={{ minHeight: height }}>
      {amount !== 0 && (
        <>
          <Text style={{ fontWeight: 'bold' }}>{`${common.numberWithCommas(amount)}\u00a0VND`}</Text>
          <Text>{common.numberToVietnameseText(amount)}</Text>
        </>
      )}
    </View>
  </FormRow>
);
