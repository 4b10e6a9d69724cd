import { Image, ScrollView, StyleSheet, View } from 'react-native';
import { Loader } from '#/components/basics/Loading';
import { MarkedText } from '#/components/basics/MarkedText';
import { TextLink } from '#/components/basics/TextLink';
import { MenuItem } from '#/components/lists/MenuItem';
import { Page } from '#/components/pages/Page';
import { navigate, push } from '#/core/navigation';
import { t } from '#/core/translator';
import { useDebitCardPress } from '#/features/card-opening/useDebitCardPress';
import { useOpenCreditPress } from '#/features/card-opening/useOpenCreditPress';
import { Colors } from '#/themes/colors';
import { Images } from '#/themes/images';
import { scaled } from '#/themes/scale';
import { useNewCardRequest } from '../useNewCardRequest';

/** For customers without a card for Google Pay: the ways to one. */
export default function AlertOpenCreditCard() {
  const { isCheckingPreApproved, onOpenCreditPress } = useOpenCreditPress();
  const { onOpenDebitPress, isCheckingDebit, accountPicker } = useDebitCardPress();
  const [ask, asking] = useNewCardRequest('google_pay', () => navigate('RequestNewCardGooglePaySuccess'));
  const rows = [
    ['google_pay.open_credit', 'ic_card_credit_1', onOpenCreditPress],
    ['google_pay.open_card_debit', 'ic_card_credit_2', onOpenDebitPress],
    ['google_pay.open_card_staff', 'ic_card_credit_3', () => push('ListCardCredit')],
  ] as const;
  return (
    <Page ground title={t('google_pay.alert_open_credit_card_title')} background={Colors.ground}>
      <ScrollView contentContainerStyle={styles.content}>
        <Image source={Images.img_request_new_card} resizeMode="contain" style={styles.picture} />
        <MarkedText style={styles.text}>{t('google_pay.content_wranning_open_card')}</MarkedText>
        {rows.map(([title, icon, open]) => (
          <MenuItem
            key={title}
            text={t(title)}
            iconSvg={<Image source={Images[icon]} resizeMode="contain" style={styles.icon} />}
            onPress={open}
          />
        ))}
        <View style={styles.call}>
          <Image source={Images.ic_phone} resizeMode="contain" style={styles.phone} />
          <TextLink text={t('google_pay.advise_open_card')} onPress={ask} />
        </View>
      </ScrollView>
      {accountPicker}
      <Loader modalVisible={isCheckingPreApproved || isCheckingDebit || asking} />
    </Page>
  );
}

const styles = StyleSheet.create({
  content: { paddingHorizontal: scaled(16), paddingBottom: scaled(32) },
  picture: { alignSelf: 'center', width: scaled(218), height: scaled(200) },
  icon: { width: 32, height: 32 },
  call: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  phone: { width: 24, height: 24 },
  text: { marginBottom: scaled(20), lineHeight: 22, textAlign: 'center' },
});
