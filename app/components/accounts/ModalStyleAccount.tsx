import { Image } from 'react-native';
import { Touchable } from '#/components/basics/Touchable';
import { push } from '#/core/navigation';
import { t } from '#/core/translator';
import { Images } from '#/themes/images';

/** Floats at the right edge and leads to the accounts with chosen numbers. */
export const ModalStyleAccount = () => (
  <Touchable
    onPress={() => push('StyleAccountsScreen')}
    accessibilityLabel={t('fengshui.title_style_account')}
    style={{ position: 'absolute', right: 0, zIndex: 10 }}
  >
    <Image source={Images.icStyleAccount} style={{ width: 108, height: 136 }} resizeMode="contain" />
  </Touchable>
);
