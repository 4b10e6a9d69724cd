import { StyleSheet } from 'react-native';
import { Text } from '#/components/basics/Text';
import { TextLink } from '#/components/basics/TextLink';
import { ConfirmButton } from '#/components/buttons/ConfirmButton';
import { ResultFrame } from '#/components/results/ResultFrame';
import { Config } from '#/core/config';
import { popToPop } from '#/core/navigation';
import { t } from '#/core/translator';
import { Utils } from '#/core/utils';
import { Colors } from '#/themes/colors';
import { scaled } from '#/themes/scale';

export default function CreateFailCashByCode() {
  return (
    <ResultFrame
      picture="failed"
      title={t('cash_by_code.create_fail')}
      footer={<ConfirmButton text={t('action.action_close')} onPress={popToPop} />}
    >
      <Text style={styles.message}>{t('cash_by_code.create_fail_des')}</Text>
      <TextLink text={t('login.247')} onPress={() => void Utils.phoneCall(Config.phoneNumber)} />
    </ResultFrame>
  );
}

const styles = StyleSheet.create({
  message: { marginHorizontal: scaled(24), lineHeight: scaled(22), color: Colors.gray400, textAlign: 'center' },
});
