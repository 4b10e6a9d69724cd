import { type Ref, useEffect, useEffectEvent, useImperativeHandle, useState } from 'react';
import { Animated, Easing, StyleSheet, View } from 'react-native';
import { AppsflyerTracker } from '#/analytics/AppsflyerTracker';
import { onNativeThread } from '#/components/basics/motion';
import { PillButton } from '#/components/buttons/Button';
import { usePause } from '#/components/hooks/usePause';
import { t } from '#/core/translator';
import { Utils } from '#/core/utils';
import { pickPhoto, QRreader } from '#/platform/photos';
import { Colors } from '#/themes/colors';
import { scaled } from '#/themes/scale';

export type PhotoHandle = { open: () => void };

type Props = {
  ref?: Ref<PhotoHandle>;
  onRead: (text: string) => void;
  /** The customer chose no photo. */
  onCancel: () => void;
};

const tellFailed = (error: unknown) =>
  AppsflyerTracker.logBizEvent('QR_PAYMENT_UPLOAD_FAIL', AppsflyerTracker.createErrorInfo(error));

/** Takes the code out of a photo that the customer has. */
export function ScanQrLibraryPicker({ ref, onRead, onCancel }: Props) {
  const [photo, setPhoto] = useState<string>();
  const [opacity] = useState(() => new Animated.Value(0));
  const pause = usePause();

  const choose = async () => {
    const chosen = await pickPhoto();
    if (!chosen) return onCancel();
    setPhoto(chosen);
    const text = await QRreader(chosen).catch((error) => void tellFailed(error));
    if (text) return onRead(text);
    Utils.showActionAlert({
      message: t('transfer.QRZaloInvalid'),
      actionTex1: t('transfer.understand'),
      action1: () => void pause(500).then(open),
      showAction2: false,
      disableTouchOutSide: true,
    });
  };
  const open = () => void choose().catch(tellFailed);
  useImperativeHandle(ref, () => ({ open }));
  const begin = useEffectEvent(() => {
    open();
    const motion = { toValue: 1, delay: 1000, duration: 3000, easing: Easing.inOut(Easing.quad) };
    Animated.timing(opacity, { ...motion, ...onNativeThread }).start();
  });
  useEffect(() => begin(), []);

  return (
    <View style={styles.page}>
      {photo && <Animated.Image source={{ uri: photo }} resizeMode="contain" style={[styles.photo, { opacity }]} />}
      <PillButton text={t(photo ? 'qrcode.other_photo' : 'qrcode.choose_photo')} onPress={open} />
    </View>
  );
}

const styles = StyleSheet.create({
  page: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: scaled(16),
    padding: scaled(16),
    backgroundColor: Colors.ground,
  },
  photo: { flex: 1, alignSelf: 'stretch' },
});
