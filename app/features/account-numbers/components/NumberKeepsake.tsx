import type { ComponentRef, Ref } from 'react';
import { StyleSheet, View } from 'react-native';
import { PictureGround } from '#/components/basics/PictureGround';
import { Text } from '#/components/basics/Text';
import { FONT } from '#/core/constants';
import { useSelector } from '#/core/store';
import { Colors } from '#/themes/colors';
import { Images } from '#/themes/images';
import { OwnCorners } from '#/themes/sizes';
import { getChi, zodiac_sign } from '../birth';

type Props = {
  ref?: Ref<ComponentRef<typeof View>>;
  isHoros: boolean;
  /** Without a date that can be read there is nothing to show. */
  dob: Date;
  number: string;
};

/** A picture to keep: the number and its owner's name over the star sign, or the year's animal. */
export function NumberKeepsake({ ref, isHoros, dob, number }: Props) {
  const fullName = useSelector(({ user }) => user.fullName);
  const art = !Number.isNaN(dob.getTime()) && (isHoros ? getChi(dob) : zodiac_sign(dob));
  return (
    <View ref={ref} collapsable={false} style={styles.card}>
      {art && (
        <PictureGround source={Images[art]} resizeMode="stretch" style={styles.art}>
          <Text style={[styles.ink, styles.number]}>{number}</Text>
          <Text style={[styles.ink, styles.name]}>{fullName}</Text>
        </PictureGround>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    flex: 1,
    aspectRatio: 4 / 7,
    maxWidth: '85%',
    alignSelf: 'center',
    overflow: 'hidden',
    borderRadius: OwnCorners.keepsake,
  },
  art: { flex: 1, alignItems: 'center', justifyContent: 'flex-end', paddingBottom: '20%' },
  ink: { color: Colors.gold, textAlign: 'center', fontFamily: FONT.GOTHAM_ROUNDED_BOLD },
  number: { fontSize: 28 },
  name: { fontSize: 16 },
});
