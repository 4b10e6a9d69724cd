/*
 * Turns a table of tuples into a scrolling column of menu rows. Each entry gives a title to
 * translate, an icon or a picture, and either a route to open or a function to run.
 */
import { Image, type ImageSourcePropType, ScrollView, StyleSheet } from 'react-native';
import type { IconName } from '#/components/basics/Icon';
import { push, type RouteName } from '#/core/navigation';
import { type TextKey, t } from '#/core/translator';
import { MenuItem } from './MenuItem';

/**
 * Name and size of an icon.
 */
type Glyph = readonly [IconName, number];

/**
 * The title key also serves as the React key, so it may occur only once in a table.
 */
export type MenuRow = readonly [
  title: TextKey,
  /** An icon with its size, or a picture. */
  sign: Glyph | number,
  press: RouteName | (() => void),
  titleColor?: string,
];

type Props = { rows: readonly MenuRow[]; onPress?: (title: TextKey) => void; bottom?: number };

// A picture is a number only on phones.
const isGlyph = (sign: Glyph | number): sign is Glyph => Array.isArray(sign);
/**
 * Drawn at a fixed 30 by 30, as the iconSize of a row does not reach a picture.
 */
const drawing = (picture: ImageSourcePropType) => (
  <Image source={picture} style={styles.drawing} resizeMode="contain" />
);

/** The services of a tab, one below the other. */
export const MenuRows = ({ rows, onPress, bottom = 24 }: Props) => (
  <ScrollView contentContainerStyle={{ paddingBottom: bottom }} showsVerticalScrollIndicator={false}>
    {rows.map(([title, sign, press, color]) => (
      <MenuItem
        key={title}
        text={t(title)}
        {...(isGlyph(sign) ? { icon: sign[0], iconSize: sign[1] } : { iconSvg: drawing(sign) })}
        titleStyle={color ? { color } : undefined}
        onPress={() => {
          // The owner hears of the press before anything opens, and gets the untranslated key.
          onPress?.(title);
          // A string is taken as a route name; anything else is called.
          if (typeof press === 'string') push(press);
          else press();
        }}
      />
    ))}
  </ScrollView>
);

const styles = StyleSheet.create({ drawing: { width: 30, height: 30 } });
