import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { Loader } from '#/components/basics/Loading';
import { Text } from '#/components/basics/Text';
import { ConfirmButton } from '#/components/buttons/ConfirmButton';
import { TextInput } from '#/components/fields/TextInput';
import { ResultFrame } from '#/components/results/ResultFrame';
import { useAsk } from '#/core/ask';
import { popToPop } from '#/core/navigation';
import type { ScreenProps } from '#/core/routes';
import { t } from '#/core/translator';
import { Utils } from '#/core/utils';
import { Colors } from '#/themes/colors';
import { scaled } from '#/themes/scale';
import { Corners } from '#/themes/sizes';
import type { ChosenNumberRoutes } from '../chosenNumberRoutes';
import { accountBTOperations } from '../state/accountBT';

const SPECIAL = /[!@#$%^&*(),.?":{}|<>]/;

/** The new account, and who of the staff had advised it. */
export default function RegisterAccPerfectSuccess({
  route,
}: ScreenProps<ChosenNumberRoutes['RegisterAccPerfectSuccess']>) {
  const { tranSn, accountNumber } = route.params;
  const [saleCode, setSaleCode] = useState('');
  const [ask, waiting] = useAsk();

  const finish = async () => {
    if (SPECIAL.test(saleCode)) return Utils.toast(t('chosen_number.adviser_wrong'));
    const { ok } = await ask(accountBTOperations.saveCustomerSaleCode({ tranSn, saleCode }), { repeatable: true });
    if (ok) popToPop();
  };

  return (
    <>
      <ResultFrame
        disableLeftIcon
        picture="success"
        title={t('chosen_number.congratulations')}
        footer={<ConfirmButton text={t('chosen_number.finish')} onPress={finish} />}
      >
        <Text style={styles.text}>{t('chosen_number.opened')}</Text>
        <Text selectable style={styles.number}>
          {accountNumber}
        </Text>
        <TextInput
          accessibilityLabel={t('chosen_number.adviser')}
          placeholder={t('chosen_number.adviser')}
          value={saleCode}
          onChangeText={setSaleCode}
          returnKeyType="done"
          autoCapitalize="characters"
          autoCorrect={false}
          style={styles.field}
        />
      </ResultFrame>
      <Loader modalVisible={waiting} />
    </>
  );
}

const styles = StyleSheet.create({
  text: { paddingHorizontal: scaled(24), textAlign: 'center' },
  number: { margin: scaled(16), fontSize: 28, fontWeight: 'bold', color: Colors.brand, textAlign: 'center' },
  field: {
    height: 52,
    marginHorizontal: scaled(24),
    marginTop: scaled(12),
    paddingHorizontal: scaled(16),
    borderRadius: Corners.field,
    borderWidth: 1,
    borderColor: Colors.line,
    fontSize: 16,
  },
});
