import { useEffect, useState } from 'react';
import { Animated, Image, type ImageStyle, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { AppsflyerTracker } from '#/analytics/AppsflyerTracker';
import { glide } from '#/components/sheets/Popup';
import { resourceHttp } from '#/core/house';
import { push } from '#/core/navigation';
import { dispatch, useSelector } from '#/core/store';
import { t } from '#/core/translator';
import { Colors } from '#/themes/colors';
import { Images } from '#/themes/images';
import { Metrics } from '#/themes/metrics';
import { window } from '#/themes/scale';
import { Corners } from '#/themes/sizes';
import { Text } from './Text';
import { Touchable } from './Touchable';

type Props = {
  picture: keyof typeof Images;
  label: string;
  onPress: () => void;
  pictureStyle: StyleProp<ImageStyle>;
  style?: StyleProp<ViewStyle>;
  /** How many things wait behind it. */
  count?: number;
};

/** A picture at the right edge of a screen that leads to an offer. */
const FloatingPicture = ({ picture, label, onPress, pictureStyle, style, count = 0 }: Props) => (
  <Touchable onPress={onPress} accessibilityLabel={count ? `${label}: ${count}` : label} style={[styles.place, style]}>
    <Image source={Images[picture]} resizeMode="contain" style={pictureStyle} />
    {!!count && (
      <View style={styles.badge}>
        <Text style={styles.count}>{count}</Text>
      </View>
    )}
  </Touchable>
);

type OfferProps = Pick<Props, 'picture' | 'label' | 'onPress'> & {
  /** The picture is the name already. */
  isNamed?: boolean;
};

/** One of the offers that share a row of the home: floating there, they would cover its words. */
export const OfferTile = ({ picture, label, onPress, isNamed }: OfferProps) => (
  <Touchable onPress={onPress} accessibilityLabel={label} style={styles.tile}>
    <Image source={Images[picture]} resizeMode="contain" style={styles.offer} />
    {!isNamed && <Text style={styles.name}>{label}</Text>}
  </Touchable>
);

/** Leads to paying with the phone's own wallet. */
export const ModalApplePay = () => (
  <OfferTile isNamed picture="applePayImg" label="Apple Pay" onPress={() => push('IntroduceApplePay')} />
);

const narrow = window.width <= 375;
const LARGE = { width: 100, height: 121 };

/** The customer's cash-back vouchers, and how many there are. */
export function ModalEVoucher() {
  const isLocked = useSelector(({ application }) => application.isTimeout);
  const count = useSelector(({ evoucher }) => evoucher.listEvoucherCount.length);
  useEffect(() => {
    if (isLocked) return;
    dispatch({
      type: 'evoucher/GET_EVOUCHER_CASHBACK_COUNT',
      meta: { ...resourceHttp.getEvocuherCashback, hideError: true },
    });
  }, [isLocked]);
  return (
    <FloatingPicture
      picture="btn_evoucherVN"
      label="E-voucher"
      count={count}
      onPress={() => {
        AppsflyerTracker.logGestureEvent('EVOUCHER_HOME_TAP_BUTTON_CASHBACK');
        push('ListEVoucherScreen');
      }}
      style={narrow ? { marginRight: 8, marginBottom: Metrics.medium - 13 } : { marginRight: 10 }}
      pictureStyle={narrow && !count ? { width: 92, height: 111.32 } : LARGE}
    />
  );
}

const HIDDEN = 200;

/** Slides in when the app offers an account number of the customer's choice. */
export function ModalRegisterVA() {
  const isOffered = useSelector(({ application }) => application.showModalVA);
  const [shut] = useState(() => new Animated.Value(1));
  useEffect(() => {
    if (!isOffered) return shut.setValue(1);
    const motion = glide(shut, 0, 1000);
    motion.start();
    return () => motion.stop();
  }, [isOffered]);
  if (!isOffered) return null;
  const translateX = shut.interpolate({ inputRange: [0, 1], outputRange: [8, HIDDEN] });
  return (
    <Animated.View style={[styles.slide, { transform: [{ translateX }] }]}>
      <FloatingPicture
        picture="icnRegisterVA"
        label={t('virtual_account.title_virtual_account')}
        onPress={() => push('RegisterNewVirtualAccountScreen', { openVirtualAccBT: true })}
        pictureStyle={LARGE}
      />
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  place: { alignSelf: 'flex-end', alignItems: 'center', justifyContent: 'center', marginBottom: Metrics.medium },
  // As large as its picture: Android hears no touch outside the frame.
  slide: { position: 'absolute', right: 0, bottom: 0, zIndex: 100 },
  tile: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    minHeight: 64,
    marginTop: 16,
    paddingVertical: 8,
    paddingHorizontal: 4,
    borderRadius: Corners.card,
    backgroundColor: Colors.white,
  },
  offer: { width: 82, maxWidth: '88%', height: 48 },
  // It takes the room that a longer name beside it makes: all pictures stand at one height.
  name: { flexGrow: 1, fontSize: 12, lineHeight: 16, textAlign: 'center', color: Colors.text },
  badge: {
    position: 'absolute',
    top: 10,
    right: 0,
    minWidth: 24,
    height: 24,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: Corners.card,
    borderWidth: 1,
    borderColor: Colors.error,
    backgroundColor: Colors.white,
  },
  count: { fontSize: 14, fontWeight: 'bold', color: Colors.error },
});
