import type { ReactNode } from 'react';
import { Image, type ImageSourcePropType, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { PictureGround } from '#/components/basics/PictureGround';
import { Text } from '#/components/basics/Text';
import { Topbar } from '#/components/pages/Topbar';
import { Colors } from '#/themes/colors';
import { Images } from '#/themes/images';
import { scaled } from '#/themes/scale';
import { Corners, OwnType } from '#/themes/sizes';

type FrameProps = { title: string; onBack?: () => void; right?: ReactNode; children: ReactNode };

export const LoyaltyHeader = ({ title, onBack, right }: Omit<FrameProps, 'children'>) => (
  <Topbar
    title={title}
    titleStyle={styles.title}
    tint={Colors.title_blue}
    background={Colors.transparent}
    onBack={onBack}
    disableRightIcon
    customRightWidget={right ?? <View style={styles.margin} />}
  />
);

/** The warm ground on which the programme's pages lie. */
export const RewardsFrame = ({ children, ...header }: FrameProps) => (
  <PictureGround source={Images.loyalty_background} resizeMode="cover" style={styles.page}>
    <LoyaltyHeader {...header} />
    {children}
  </PictureGround>
);

export const Card = ({ style, children }: { style?: StyleProp<ViewStyle>; children: ReactNode }) => (
  <View style={[styles.card, style]}>{children}</View>
);

type NothingProps = { picture?: ImageSourcePropType; title: string; text: string; children?: ReactNode };

/** Says that a list is empty, and offers the way to fill it. */
export const Nothing = ({ picture = Images.img_list_empty_pref, title, text, children }: NothingProps) => (
  <View style={styles.nothing}>
    <Image source={picture} resizeMode="contain" style={styles.picture} />
    <Text style={styles.headline}>{title}</Text>
    <Text style={styles.text}>{text}</Text>
    {children}
  </View>
);

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.ground },
  title: { fontSize: OwnType.rewardsTitle, fontWeight: '600', textAlign: 'left' },
  margin: { width: scaled(16) },
  card: {
    marginHorizontal: scaled(16),
    borderRadius: Corners.card,
    padding: scaled(16),
    backgroundColor: Colors.white,
  },
  nothing: { alignItems: 'center', paddingVertical: scaled(48), paddingHorizontal: scaled(32) },
  picture: { width: scaled(160), height: scaled(120), marginBottom: scaled(16) },
  headline: {
    fontSize: OwnType.rewardsTitle,
    lineHeight: 26,
    fontWeight: '600',
    color: Colors.title_blue,
    textAlign: 'center',
  },
  text: { marginTop: scaled(4), marginBottom: scaled(20), lineHeight: 22, color: Colors.quiet, textAlign: 'center' },
});
