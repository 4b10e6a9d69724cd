import { ScrollView, StyleSheet, View } from 'react-native';
import { Text } from '#/components/basics/Text';
import { Page } from '#/components/pages/Page';
import { Config } from '#/core/config';
import { push } from '#/core/navigation';
import { t } from '#/core/translator';
import { Utils } from '#/core/utils';
import { Colors } from '#/themes/colors';
import { scaled } from '#/themes/scale';
import { Corners } from '#/themes/sizes';
import { LinkRow } from '../components/LinkRow';
import { Steps } from '../components/Steps';

/** What to do at the ATM. */
export default function TutorialCashByCode() {
  return (
    <Page ground title={t('cash_by_code.tutorial_cbc')}>
      <ScrollView contentContainerStyle={styles.content}>
        <View style={styles.card}>
          <Text style={styles.title}>{t('cash_by_code.tutorial_cbc_in_atm')}</Text>
          <Steps
            steps={[
              t('cash_by_code.txt_1'),
              t('cash_by_code.txt_2'),
              t('cash_by_code.txt_3'),
              t('cash_by_code.txt_4'),
              t('cash_by_code.txt_5'),
            ]}
          />
        </View>
        <LinkRow icon="map-marker" text={t('cash_by_code.atm')} onPress={() => push('ATMScreen')} />
        <LinkRow
          icon="icon-247"
          text={t('cash_by_code.support')}
          onPress={() => void Utils.phoneCall(Config.phoneNumber)}
        />
      </ScrollView>
    </Page>
  );
}

const styles = StyleSheet.create({
  content: { paddingBottom: scaled(32) },
  card: {
    gap: scaled(16),
    margin: scaled(16),
    marginBottom: 0,
    padding: scaled(16),
    borderRadius: Corners.card,
    backgroundColor: Colors.white,
  },
  title: { fontSize: 16, fontWeight: 'bold', color: Colors.brand },
});
