/*
 * Builds two looks of a menu row on one shared frame. The frame owns the press, the arrow, the
 * unfolding and the sub-items; each look passes its props through whole and adds only the contents
 * and the style of the head. A press on the head runs the caller's handlers and may then fold or
 * unfold the sub-items. A press on a sub-item reports its screen and params to the owner, and no
 * navigation happens here.
 */
import { type ReactNode, useState } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { Collapsible } from '#/components/basics/Collapsible';
import { Icon, type IconName } from '#/components/basics/Icon';
import { Text } from '#/components/basics/Text';
import { Touchable } from '#/components/basics/Touchable';
import { Colors } from '#/themes/colors';
import { scaled } from '#/themes/scale';
import { Corners, OwnCorners } from '#/themes/sizes';

/**
 * The screen and its params are not looked at, only handed back. Item carries the caller's own
 * types through to onItemPress.
 */
type SubItem = { title: string; screen: unknown; params?: unknown };

type Props<Item extends SubItem> = {
  text?: string;
  icon?: IconName;
  /** A drawing of its own in place of `icon`. */
  iconSvg?: ReactNode;
  /**
   * Applies to `icon` only; a drawing in `iconSvg` brings its own size.
   */
  iconSize?: number;
  iconDetail?: IconName;
  iconSizeDetail?: number;
  onPress?: () => void;
  disabled?: boolean;
  /** Whether the sub-items show at first. */
  expand?: boolean;
  /** With it a press also opens or closes the sub-items. */
  onPressDetail?: () => void;
  /**
   * Without entries nothing can unfold, and the row is not announced as expandable.
   */
  data?: readonly Item[];
  onItemPress?: (screen: Item['screen'], params: Item['params']) => void;
  containerStyle?: StyleProp<ViewStyle>;
  titleStyle?: StyleProp<TextStyle>;
  /** Of a mark at the left edge. */
  leftColor?: string;
};

/**
 * What a look must add to the common props: the style that gives the head its height or padding,
 * and what stands before the arrow.
 */
type FrameProps<Item extends SubItem> = Props<Item> & { headStyle: ViewStyle; children: ReactNode };

/**
 * containerStyle belongs to the lower end of the item, such as rounded bottom corners. It sits on
 * the head while the item is closed and moves to the last sub-item when it is open, so the end of
 * the visible block always carries it.
 */
function Frame<Item extends SubItem>({ data = [], containerStyle, children, headStyle, ...props }: FrameProps<Item>) {
  const { iconDetail = 'icon-detail', iconSizeDetail = 26 } = props;
  // Read once, at mounting. A later change of `expand` neither opens nor closes the row.
  const [expanded, setExpanded] = useState(!!props.expand);
  // Both handlers run when both are given, onPress first, and the fold changes last. Without
  // onPressDetail the sub-items stay as `expand` set them at first.
  const press = () => {
    props.onPress?.();
    if (!props.onPressDetail) return;
    props.onPressDetail();
    setExpanded(!expanded);
  };
  // Sub-items are keyed by position, so two with the same title or screen do no harm. The dividing
  // line is drawn above each one but the first.
  return (
    <View style={styles.item}>
      <Touchable
        onPress={press}
        // A list may be opened and closed as fast as one likes.
        wait={props.onPressDetail ? 0 : undefined}
        disabled={props.disabled}
        accessibilityState={{ disabled: !!props.disabled, expanded: data.length ? expanded : undefined }}
        style={[styles.head, headStyle, !expanded && containerStyle]}
      >
        {children}
        <Icon name={iconDetail} size={iconSizeDetail} color={Colors.brand} />
      </Touchable>
      {!!data.length && (
        <Collapsible open={expanded}>
          {data.map(({ title, screen, params }, index) => (
            <View key={index} style={[styles.sub, expanded && index === data.length - 1 && containerStyle]}>
              <Touchable
                onPress={() => props.onItemPress?.(screen, params)}
                style={[styles.subRow, index > 0 && styles.subLine]}
              >
                <Text style={styles.fill}>{title}</Text>
              </Touchable>
            </View>
          ))}
        </Collapsible>
      )}
    </View>
  );
}

/** A row of a menu, with a list of its own where it leads to several screens. */
export function MenuItem<Item extends SubItem = SubItem>(props: Props<Item>) {
  // The drawing wins when both it and an icon are given. With neither, a narrow spacer keeps the
  // title off the edge.
  const { text = '', icon, iconSvg, iconSize = 34, titleStyle, leftColor } = props;
  // The colored mark is positioned absolutely, so it takes no room and the title stands in the
  // same place with or without it.
  return (
    <Frame {...props} headStyle={styles.tall}>
      {!!leftColor && <View style={[styles.mark, { backgroundColor: leftColor }]} />}
      {icon || iconSvg ? (
        <View style={styles.icon}>{iconSvg || <Icon name={icon} size={iconSize} color={Colors.brand} />}</View>
      ) : (
        <View style={styles.noIcon} />
      )}
      <Text style={[styles.title, titleStyle]}>{text}</Text>
    </Frame>
  );
}

type CustomProps<Item extends SubItem> = Props<Item> & { subTitle?: string; subTitleStyle?: StyleProp<TextStyle> };

/** The same row with a second line and without an icon. */
export function MenuItemCustom<Item extends SubItem = SubItem>({
  subTitle,
  subTitleStyle,
  ...props
}: CustomProps<Item>) {
  // The title must not stretch here: it shares a column with the second line, so its flex is set
  // back to 0. titleStyle comes after that and can override both flex and color.
  return (
    <Frame {...props} headStyle={styles.custom}>
      <View style={styles.fill}>
        <Text style={[styles.title, { flex: 0, color: Colors.black }, props.titleStyle]}>{props.text}</Text>
        {!!subTitle && <Text style={subTitleStyle}>{subTitle}</Text>}
      </View>
    </Frame>
  );
}

/**
 * With an icon the title starts at scaled(15) + 36 + scaled(50) - 36. The box of 36 cancels out,
 * which leaves scaled(15) + scaled(50) on every screen. Change the 36 in both places or the titles
 * shift.
 */
const styles = StyleSheet.create({
  item: { marginBottom: scaled(5) },
  head: {
    flexDirection: 'row',
    alignItems: 'center',
    width: '100%',
    paddingRight: scaled(22),
    backgroundColor: Colors.white,
    borderTopLeftRadius: scaled(OwnCorners.menuLeft),
    borderTopRightRadius: scaled(OwnCorners.menuRight),
  },
  tall: { minHeight: scaled(64) },
  custom: { paddingVertical: 18, paddingLeft: 16 },
  mark: {
    position: 'absolute',
    width: 4,
    height: scaled(24),
    borderTopRightRadius: Corners.mark,
    borderBottomRightRadius: Corners.mark,
  },
  // Icons of any size stand in one line, and so do the titles.
  icon: { width: 36, marginLeft: scaled(15), marginRight: scaled(50) - 36, alignItems: 'center' },
  noIcon: { width: scaled(15) },
  title: { flex: 1, fontSize: 14, fontWeight: 'bold', lineHeight: scaled(20), color: Colors.grayBlack },
  fill: { flex: 1 },
  sub: { paddingHorizontal: scaled(16), backgroundColor: Colors.white },
  subRow: { flexDirection: 'row', justifyContent: 'space-between', paddingVertical: scaled(16) },
  subLine: { borderTopWidth: 1, borderTopColor: Colors.line },
});
