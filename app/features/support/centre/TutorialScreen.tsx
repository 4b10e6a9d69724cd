import { ScrollView, StyleSheet } from 'react-native';
import { Text } from '#/components/basics/Text';
import { Touchable } from '#/components/basics/Touchable';
import { Page } from '#/components/pages/Page';
import { Config } from '#/core/config';
import { push } from '#/core/navigation';
import { Colors } from '#/themes/colors';
import { scaled } from '#/themes/scale';

const GUIDES = [
  ['1. HDSD Chuyển khoản liên ngân hàng', 'interbank-transfer'],
  ['2. HDSD Mua thẻ điện thoại', 'phone-card'],
  ['3. HDSD Nạp tiền điện thoại', 'phone-top-up'],
  ['4. HDSD Thanh toán hóa đơn', 'bills'],
  ['5. HDSD Mở sổ tiết kiệm', 'savings'],
  ['6.  HDSD Thanh toán Ovenk', 'qr-payment'],
  ['7.  HDSD Thanh toán thẻ tín dụng', 'credit-card'],
] as const;

/** The guides exist in Vietnamese only. */
export default function TutorialScreen() {
  const open = (label: string, file: string) =>
    push('TutorialDetailScreen', { item: { label, link: `${Config.URL_GUIDES}${file}.pdf` } });
  return (
    <Page title="Hướng dẫn sử dụng" subTitle="Cách sử dụng" rightIcon={null}>
      <ScrollView>
        {GUIDES.map(([label, file]) => (
          <Touchable key={file} onPress={() => open(label, file)} style={styles.row}>
            <Text>{label}</Text>
          </Touchable>
        ))}
      </ScrollView>
    </Page>
  );
}

const styles = StyleSheet.create({
  row: {
    justifyContent: 'center',
    minHeight: 56,
    paddingHorizontal: scaled(16),
    borderBottomWidth: 1,
    borderBottomColor: Colors.line,
  },
});
