import { StyleSheet, View } from 'react-native';
import { Icon } from '#/components/basics/Icon';
import { Text } from '#/components/basics/Text';
import { Touchable } from '#/components/basics/Touchable';
import { ResultRow } from '#/components/results/ResultFrame';
import { Success } from '#/components/results/Success';
import { Config } from '#/core/config';
import type { ScreenProps } from '#/core/routes';
import { useSelector } from '#/core/store';
import { t } from '#/core/translator';
import { openLink } from '#/platform/links';
import { Colors } from '#/themes/colors';
import { scaled } from '#/themes/scale';
import { totalOf } from '../components/LimitPackages';

const SOURCE = '?utm_source=app&utm_campaign=video_call_eKYC&CIF=';

/** The limits that the customer has after the call. */
export default function EkycVideoCallResult({ route }: ScreenProps<undefined>) {
  const granted = useSelector(({ setting }) => setting.limitTransactionUpgraded);
  const cifNo = useSelector(({ user }) => user.cifNo);
  return (
    <Success
      route={route}
      disableLeftIcon
      message={t('setting.change_limit_success')}
      showButton={false}
      redoTransaction="TransferScreen"
    >
      <ResultRow label={t('setting.ekyc_package_name')} value={granted?.name} />
      <ResultRow label={t('setting.ekyc_total_limit')} value={granted && totalOf(granted)} />
      <View style={styles.review}>
        <Text style={styles.question}>{t('setting.ekyc_review_ques')}</Text>
        <Touchable onPress={() => openLink(Config.VIDEO_CALL_SURVEY_URL + SOURCE + cifNo)} style={styles.button}>
          <Icon name="icon-dv-the" size={22} color={Colors.brand} />
          <Text style={styles.link}>{t('setting.ekyc_review')}</Text>
        </Touchable>
      </View>
    </Success>
  );
}

const styles = StyleSheet.create({
  review: { alignItems: 'center', gap: scaled(4), margin: scaled(24) },
  question: { color: Colors.quiet, textAlign: 'center' },
  button: { flexDirection: 'row', alignItems: 'center', gap: scaled(8), minHeight: 44, paddingHorizontal: scaled(16) },
  link: { fontWeight: 'bold', color: Colors.brand },
});
