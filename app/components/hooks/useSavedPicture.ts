import { type ComponentRef, useRef } from 'react';
import type { View } from 'react-native';
import { type TextKey, t } from '#/core/translator';
import { Utils } from '#/core/utils';
import { savePhoto } from '#/platform/savePhoto';
import { sharePicture } from '#/platform/share';
import { type SnapshotOptions, snapshot } from '#/platform/snapshot';

/** A part of the screen that the customer keeps or sends as a picture; what is kept can have a size of its own. */
export function useSavedPicture(saved: TextKey = 'application.saved', size?: SnapshotOptions['size']) {
  const ref = useRef<ComponentRef<typeof View>>(null);
  const picture = (options?: SnapshotOptions) => snapshot(ref.current, { quality: 1, ...options });
  return {
    ref,
    save: () =>
      picture({ size })
        .then(savePhoto)
        .then(() => Utils.toast(t(saved)))
        .catch(() => Utils.toast(t('application.picture_not_saved'))),
    // What becomes of it is between the customer and the phone.
    share: () =>
      picture()
        .then(sharePicture)
        .catch(() => {}),
  };
}
