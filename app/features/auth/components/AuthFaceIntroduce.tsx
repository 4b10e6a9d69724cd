import { useEffect, useState } from 'react';
import { Animated, Image, ScrollView, StyleSheet, View } from 'react-native';
import { EventTracker } from '#/analytics/EventTracker';
import { Text } from '#/components/basics/Text';
import { ConfirmButton } from '#/components/buttons/ConfirmButton';
import { CheckBox } from '#/components/fields/CheckBox';
import { Topbar, TopbarSpacer } from '#/components/pages/Topbar';
import { Popup, useShut } from '#/components/sheets/Popup';
import { t } from '#/core/translator';
import { Colors } from '#/themes/colors';
import { Images } from '#/themes/images';
import { scaled, window } from '#/themes/scale';

type Props = {
  visible: boolean;
  hideHome?: boolean;
  onStart: (hideNextTime: boolean) => void;
  onBack: () => void;
};

/** Every flow's face check is filed under the place that it has in the opening of an account. */
const PLACE = { screen_name: 'NewEkycVerifyFaceAuth', previous_screen_name: 'NewEkycCustomerData' };

/** What a face check is, before the first one. */
export function AuthFaceIntroduce({ visible, hideHome, onStart, onBack }: Props) {
  const [hideNextTime, setHideNextTime] = useState(false);
  useEffect(() => {
    if (visible) EventTracker.log('onboarding_face_authen_screenview', { data: PLACE });
  }, [visible]);
  const start = () => {
    const object_name = t('common-authen.face-authen.introduce.confirm');
    const data = { ...PLACE, object_name, object_id: 'id_NewEkycAddDataInfo' };
    EventTracker.log('onboarding_face_authen_tap_button_start', { data });
    onStart(hideNextTime);
  };
  const shut = useShut();
  const translateX = shut.interpolate({ inputRange: [0, 1], outputRange: [0, window.width] });
  return (
    <Popup visible={visible} shut={shut} align="center" onBack={onBack}>
      <Animated.View style={[styles.page, { transform: [{ translateX }] }]}>
        <Topbar
          title={t('common-authen.face-authen.introduce.title')}
          onBack={onBack}
          disableRightIcon={hideHome}
          customRightWidget={hideHome && <TopbarSpacer />}
        />
        <ScrollView contentContainerStyle={styles.content}>
          <Image
            source={Images.faceAuthen}
            style={styles.picture}
            resizeMode="contain"
            accessibilityIgnoresInvertColors
          />
          <Text accessibilityRole="header" style={styles.title}>
            {t('common-authen.face-authen.introduce.make_face_authen')}
          </Text>
          <Text style={styles.text}>{t('common-authen.face-authen.introduce.make_face_authen_description')}</Text>
        </ScrollView>
        <View style={styles.choice}>
          <CheckBox
            isCheckNew
            checked={hideNextTime}
            onPress={() => setHideNextTime(!hideNextTime)}
            text={t('common-authen.face-authen.introduce.show_introduce_again')}
          />
        </View>
        <ConfirmButton text={t('common-authen.face-authen.introduce.confirm')} onPress={start} />
      </Animated.View>
    </Popup>
  );
}

const styles = StyleSheet.create({
  page: { ...StyleSheet.absoluteFill, backgroundColor: Colors.white },
  content: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', padding: scaled(24), gap: scaled(16) },
  picture: { width: scaled(200), height: scaled(200) },
  title: { fontSize: 16, fontWeight: 'bold', textAlign: 'center' },
  text: { textAlign: 'center', lineHeight: 21 },
  choice: { paddingHorizontal: scaled(20) },
});
