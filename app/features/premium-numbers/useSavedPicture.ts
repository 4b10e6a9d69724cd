import { type ComponentRef, useRef } from 'react';
import type { View } from 'react-native';
import { t } from '#/core/translator';
import { Utils } from '#/core/utils';
import { savePhoto } from '#/platform/savePhoto';
import { sharePicture } from '#/platform/share';
import { snapshot } from '#/platform/snapshot';

/** A part of the screen that the customer keeps or sends as a picture. */
export function useSavedPicture() {
  const ref = useRef<ComponentRef<typeof View>>(null);
  const picture = () => snapshot(ref.current, { quality: 1 });
  return {
    ref,
    save: () =>
      picture()
        .then(savePhoto)
        .then(() => Utils.showToast(t('quilla.save_success')))
        .catch(() => Utils.toast(t('quilla.save_failed'))),
    // What becomes of it is between the customer and the phone.
    share: () =>
      picture()
        .then(sharePicture)
        .catch(() => {}),
  };
}
