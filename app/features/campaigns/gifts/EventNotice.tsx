/*
 * Centres a picture, a title and, where given, a text and further content such as a button; an
 * empty text is left out together with its margin.
 */
import type { ReactNode } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { Text } from '#/components/basics/Text';
import { Colors } from '#/themes/colors';
import { Images } from '#/themes/images';
import { scaled } from '#/themes/scale';

/** Why there is nothing to list yet. */
export const EventNotice = ({ title, text, children }: { title: string; text?: string; children?: ReactNode }) => (
  <View style={styles.notice}>
    <Image source={Images.icNotFoundLucky} style={styles.picture} />
    <Text style={styles.title}>{title}</Text>
    {!!text && <Text style={styles.text}>{text}</Text>}
    {children}
  </View>
);

/**
 * Only the text has a bottom margin, which adds to the gap and sets the button further off.
 */
const styles = StyleSheet.create({
  notice: { alignItems: 'center', gap: scaled(8), padding: scaled(24) },
  picture: { width: 56, height: 56 },
  title: { fontSize: 16, fontWeight: 'bold', textAlign: 'center' },
  text: { marginBottom: scaled(8), lineHeight: scaled(21), textAlign: 'center', color: Colors.quiet },
});
