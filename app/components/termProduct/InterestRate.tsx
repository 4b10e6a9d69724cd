import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';
import { Spinner } from '#/components/basics/Spinner';
import { Text } from '#/components/basics/Text';
import { FormRow } from '#/components/fields/FormRow';
import { useSelector } from '#/core/store';
import { t } from '#/core/translator';
import { rateText } from '#/core/utils/figures';
import { scaled } from '#/themes/scale';

const ABOVE_ORDINARY = 'FSRM006DB';

type Props = {
  productCode: string;
  /** Told the rate, without what it is made of, each time that one has come. */
  interestCallback?: (rate: string) => void;
};

/** The rate that the bank offers for what stands in the form. */
export function InterestRate({ productCode, interestCallback }: Props) {
  const rate = useSelector(({ save }) => save.rate ?? 0);
  const spread = useSelector(({ save }) => save.spread ?? 0);
  const reason = useSelector(({ save }) => save.spreadDefinition ?? '');
  const loadingRate = useSelector(({ save }) => save.loadingRate);
  const special = productCode === ABOVE_ORDINARY ? t('saving.above_ordinary') : '';
  const text = `${rateText(rate)}${special}`;
  const extra = t('saving.extra_rate', { reason, spread });

  const report = useEffectEvent(() => {
    if (!loadingRate) interestCallback?.(text);
  });
  useEffect(report, [loadingRate]);

  return (
    <FormRow title={t('account.interest_rate')} bottomline>
      <View style={styles.line}>
        {!!rate && <Text style={styles.rate}>{spread ? `${text} (${extra})` : text}</Text>}
        {loadingRate && <Spinner />}
      </View>
    </FormRow>
  );
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', gap: scaled(8), minHeight: scaled(22) },
  rate: { flexShrink: 1, fontWeight: 'bold' },
});
