import { StyleSheet } from 'react-native';
import { ConfirmButton } from '#/components/ConfirmButton';
import { ResultFrame } from '#/components/ResultFrame';
import { Text } from '#/components/Text';
import { TextLink } from '#/components/TextLink';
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
