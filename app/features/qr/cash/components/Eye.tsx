import { Icon } from '#/components/basics/Icon';
import { Touchable } from '#/components/basics/Touchable';
import { t } from '#/core/translator';
import { Colors } from '#/themes/colors';

type Props = { shown?: boolean; onPress: () => void };

export const Eye = ({ shown, onPress }: Props) => (
  <Touchable
    onPress={onPress}
    accessibilityLabel={t(shown ? 'cash_by_code.hide_code' : 'cash_by_code.show_code')}
    style={{ width: 44, height: 44, alignItems: 'center', justifyContent: 'center' }}
  >
    <Icon name={shown ? 'icon-show' : 'icon-visibiity'} size={22} color={Colors.brand} />
  </Touchable>
);
