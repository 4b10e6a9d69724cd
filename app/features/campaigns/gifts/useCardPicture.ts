import { type ComponentRef, useRef, useState } from 'react';
import type { View } from 'react-native';
import { usePause } from '#/components/hooks/usePause';
import { sharePicture } from '#/platform/share';
import { snapshot } from '#/platform/snapshot';

/** Takes a picture of what `ref` is on and shares it. Whatever is not part of the gift hides while `posing`. */
export function useCardPicture() {
  const ref = useRef<ComponentRef<typeof View>>(null);
  const [posing, setPosing] = useState(false);
  const pause = usePause();
  const share = async () => {
    setPosing(true);
    await pause(200);
    const file = await snapshot(ref.current).catch(() => undefined);
    setPosing(false);
    // What becomes of it is the customer's affair.
    if (file) sharePicture(file).catch(() => {});
  };
  return { ref, posing, share };
}
