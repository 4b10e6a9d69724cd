import type { ComponentProps } from 'react';
import { ActivityIndicator } from 'react-native';
import { t } from '#/core/translator';
import { Colors } from '#/themes/colors';

/** The small mark of something under way within a page. */
export const Spinner = (props: ComponentProps<typeof ActivityIndicator>) => (
  <ActivityIndicator accessibilityLabel={t('spoken.loading')} color={Colors.brand} {...props} />
);
