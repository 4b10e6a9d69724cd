import type { ComponentProps } from 'react';
import { EmptyState } from '#/components/messages/EmptyState';
import { Images } from '#/themes/images';

/** No number to show. */
export const EmptyAccountView = (props: ComponentProps<typeof EmptyState>) => (
  <EmptyState {...props} picture={Images.icEmptyQuilla} />
);
