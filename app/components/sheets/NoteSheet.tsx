import type { Ref } from 'react';
import { Text } from '#/components/basics/Text';
import { t } from '#/core/translator';
import { scaled } from '#/themes/scale';
import { BottomSheet, type BottomSheetHandle } from './BottomSheet';

type Props = { ref?: Ref<BottomSheetHandle>; title?: string; text?: string; height?: number };

/** A long note or terms to read. */
export const NoteSheet = ({ ref, title = t('application.note'), text, height = 300 }: Props) => (
  <BottomSheet
    ref={ref}
    title={title}
    snapPoint={height}
    style={{ paddingVertical: scaled(15), paddingHorizontal: scaled(16) }}
  >
    <Text style={{ fontSize: 16, marginBottom: 20 }}>{text}</Text>
  </BottomSheet>
);
