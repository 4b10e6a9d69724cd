import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Icon, type IconName } from '#/components/basics/Icon';
import { Text } from '#/components/basics/Text';
import { Touchable } from '#/components/basics/Touchable';
import { Switch } from '#/components/fields/Switch';
import { Colors } from '#/themes/colors';
import { scaled } from '#/themes/scale';

type Props = {
  title: string;
  icon?: IconName;
  /** A picture in the icon's place. */
  iconSvg?: ReactNode;
  iconSize?: number;
  toggle?: boolean;
  isOn?: boolean;
  onSelectItem?: () => void;
  onSwitchChange?: (isOn: boolean) => void;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
};

/** One setting. Its switch shows what holds, and moves once the owner says so. */
export const SettingItem = ({ title, icon, iconSvg, iconSize = 26, toggle, isOn = false, ...props }: Props) => (
  <View style={styles.row}>
    <Touchable
      onPress={props.onSelectItem}
      accessibilityLabel={title}
      style={[styles.press, props.style]}
      // All of the row speaks for its switch: a finger that searches the screen finds it anywhere on it.
      {...(toggle && { accessibilityRole: 'switch', accessibilityState: { checked: isOn } })}
    >
      <View style={styles.icon}>{iconSvg ?? <Icon name={icon} size={iconSize} color={Colors.brand} />}</View>
      <Text style={styles.title}>{title}</Text>
    </Touchable>
    {toggle && <Switch isOn={isOn} isUnheard onToggle={(on) => props.onSwitchChange?.(on)} />}
    {props.children}
  </View>
);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingRight: scaled(16),
    backgroundColor: Colors.white,
  },
  press: { flex: 1, flexDirection: 'row', alignItems: 'center', minHeight: 52, paddingLeft: scaled(16) },
  icon: { width: scaled(30), alignItems: 'center' },
  title: { flex: 1, marginHorizontal: scaled(10), lineHeight: 20, color: Colors.setting },
});
