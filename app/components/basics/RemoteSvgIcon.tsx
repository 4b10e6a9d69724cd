import AsyncStorage from '@react-native-async-storage/async-storage';
import { type ReactElement, useEffect, useState } from 'react';
import { SvgXml } from 'react-native-svg';

type Props = {
  item: { fileUrl?: string; id?: string | number; navigationValue?: string };
  width?: number | string;
  height?: number | string;
  preserveAspectRatio?: string;
  /** Shown when the picture cannot be had. */
  fallback?: ReactElement;
};

/** A network's sign-in page answers just as successfully as the picture does. */
const isPicture = (text: string) => text.includes('<svg');

const keyOf = (fileUrl: string) => `svg_${fileUrl}`;
/** Pictures that need no waiting, by their keys. */
const atHand = new Map<string, string>();

/** Reads all pictures of a page that the phone keeps, so that the page is drawn with them at once. */
export async function recallPictures(addresses: readonly string[]) {
  for (const [key, text] of await AsyncStorage.multiGet(addresses.map(keyOf))) if (text) atHand.set(key, text);
}

/** The phone has little room: what the bank no longer shows is fetched again if it ever comes back. */
export async function dropOtherPictures(addresses: readonly string[]) {
  const shown = addresses.map(keyOf);
  const keys = await AsyncStorage.getAllKeys();
  await AsyncStorage.multiRemove(keys.filter((key) => key.startsWith(keyOf('')) && !shown.includes(key)));
}

async function load(fileUrl: string): Promise<string> {
  const key = keyOf(fileUrl);
  const kept = await AsyncStorage.getItem(key).catch(() => null);
  if (kept) return kept;
  const answer = await fetch(fileUrl);
  const text = answer.ok ? await answer.text() : '';
  if (!isPicture(text)) return '';
  await AsyncStorage.setItem(key, text).catch(() => {});
  return text;
}

/** A picture that the bank keeps as SVG, fetched once and then drawn from the phone. */
export function RemoteSvgIcon({ item: { fileUrl }, fallback, ...size }: Props) {
  /** Nothing while loading; the empty text when it failed. */
  const recalled = atHand.get(keyOf(fileUrl ?? ''));
  const [picture, setPicture] = useState(recalled);
  const [shown, setShown] = useState(fileUrl);
  if (shown !== fileUrl) {
    setShown(fileUrl);
    setPicture(recalled);
  }
  useEffect(() => {
    let current = true;
    const keep = (text: string) => current && setPicture(text);
    if (fileUrl && !atHand.has(keyOf(fileUrl))) load(fileUrl).then(keep, () => keep(''));
    return () => {
      current = false;
    };
  }, [fileUrl]);
  if (!fileUrl || picture === '') return fallback ?? null;
  return picture ? <SvgXml xml={picture} {...size} onError={() => setPicture('')} fallback={fallback} /> : null;
}
