/*
 * Asks whether the insurance is for the customer or for somebody else, under the name of the
 * offer. The offer arrives whole as the route params, and choosing oneself passes it on unchanged
 * to the list of packages. Nothing is stored here, so the next screen knows the offer only from
 * those params.
 */
import { StyleSheet } from 'react-native';
import { Icon } from '#/components/basics/Icon';
import { Text } from '#/components/basics/Text';
import { Touchable } from '#/components/basics/Touchable';
import { navigate } from '#/core/navigation';
import ROUTES from '#/core/routeNames';
import type { ScreenProps } from '#/core/routes';
import { Colors } from '#/themes/colors';
import { scaled, window } from '#/themes/scale';
import { Corners, Type } from '#/themes/sizes';
import { OfferPage } from './OfferPage';
import type { Offer } from './samples';

const ButtonCustom = ({ text, onPress }: { text: string; onPress?: () => void }) => (
  <Touchable onPress={onPress} style={styles.button}>
    <Icon name="icon-avatar" size={24} color={Colors.brand} />
    <Text>{text}</Text>
  </Touchable>
);

/** Whom the insurance is bought for. */
export default function GenderType({ route }: ScreenProps<Offer>) {
  return (
    <OfferPage title={route.params.insuranceName}>
      <Text style={styles.title}>Mua bảo hiểm cho</Text>
      <ButtonCustom text="Bản thân" onPress={() => navigate(ROUTES.INSURANCE_LIST, route.params)} />
      <ButtonCustom text="Người khác" />
      <Text style={styles.note}>Người thân là: Bố/mẹ(tứ thân phụ mẫu), Vợ/chồng, Con</Text>
    </OfferPage>
  );
}

/**
 * Sizes are worked out once, when the module loads. The button takes nine tenths of the window, so
 * 360 on a window 400 wide, and centres itself because the page content is otherwise stretched.
 */
const styles = StyleSheet.create({
  title: { fontSize: Type.strong, fontWeight: 'bold' },
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'center',
    gap: scaled(12),
    width: window.width * 0.9,
    minHeight: 56,
    paddingHorizontal: scaled(16),
    borderWidth: 1,
    borderColor: Colors.line,
    borderRadius: Corners.card,
  },
  note: { color: Colors.quiet, lineHeight: 20 },
});
