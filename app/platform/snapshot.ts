import { PixelRatio, Platform } from 'react-native';
import { captureRef } from 'react-native-view-shot';

export type SnapshotOptions = {
  /** 0 to 1. */
  quality?: number;
  /** The picture itself as text, and not the address of its file. */
  base64?: boolean;
  /** In pixels; without it the picture is as sharp as the screen. */
  size?: { width: number; height: number };
};

/** iOS counts the size of a picture in points. */
const pixels = Platform.OS === 'ios' ? 1 / PixelRatio.get() : 1;

/** A JPEG of what a view shows now. */
export const snapshot = (view: unknown, { quality = 0.9, base64, size }: SnapshotOptions = {}): Promise<string> =>
  captureRef(view as number, {
    format: 'jpg',
    quality,
    result: base64 ? 'base64' : 'tmpfile',
    ...(size && { width: size.width * pixels, height: size.height * pixels }),
  });
