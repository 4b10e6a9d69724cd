import { type Ref, useImperativeHandle, useRef } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { MarkedText } from '#/components/basics/MarkedText';
import { Text } from '#/components/basics/Text';
import { ConfirmButton } from '#/components/buttons/ConfirmButton';
import { BottomSheet, type BottomSheetHandle } from '#/components/sheets/BottomSheet';
import { t } from '#/core/translator';
import { Images } from '#/themes/images';
import { scaled, window } from '#/themes/scale';

type Props = { ref?: Ref<BottomSheetHandle>; isEkyc?: boolean };

const width = window.width - 32;

/** How much cash can be had by QR code. */
export function CashByQrLimitSheet({ ref, isEkyc }: Props) {
  const sheet = useRef<BottomSheetHandle>(null);
  const hide = () => sheet.current?.hide();
  useImperativeHandle(ref, () => ({ show: () => sheet.current?.show(), hide }));
  return (
    <BottomSheet ref={sheet} title={t('cash_by_qr.introduce')} snapPoint={window.height * 0.6} style={styles.sheet}>
      <Image source={Images.bg_ekyc_limit} resizeMode="contain" style={styles.picture} />
      {(isEkyc === false
        ? [t('cash_by_qr.not_ekyc_limit_description.des1'), t('cash_by_qr.not_ekyc_limit_description.des2')]
        : [
            t('cash_by_qr.ekyc_limit_description.des1'),
            t('cash_by_qr.ekyc_limit_description.des2'),
            t('cash_by_qr.ekyc_limit_description.des3'),
          ]
      ).map((line) => (
        <View key={line} style={styles.line}>
          <Text>•</Text>
          <MarkedText style={styles.text}>{line}</MarkedText>
        </View>
      ))}
      <ConfirmButton text={t('cash_by_qr.understood')} width={width} onPress={hide} />
    </BottomSheet>
  );
}

const styles = StyleSheet.create({
  sheet: { paddingHorizontal: 16, paddingTop: scaled(16) },
  picture: { width, height: (width * 663) / 1029, marginBottom: scaled(16) },
  line: { flexDirection: 'row', gap: scaled(8), marginBottom: scaled(8) },
  text: { flex: 1, lineHeight: scaled(20) },
});
