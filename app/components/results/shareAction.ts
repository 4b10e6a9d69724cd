import type { RefObject } from 'react';
import { t } from '#/core/translator';
import { sharePicture } from '#/platform/share';
import type { ResultAction, ShareableResult } from './ResultFrame';

/** Shares what a result shows, without its buttons. */
export const shareAction = (result: RefObject<ShareableResult | null>): ResultAction => ({
  icon: 'lixi-share',
  text: t('luckymoney.share'),
  onPress: () => {
    result.current
      ?.capture()
      .then(sharePicture)
      .catch(() => {});
  },
});
