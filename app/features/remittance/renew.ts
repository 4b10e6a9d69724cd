import { push } from '#/core/navigation';
import { STATUS_MANAGE } from './codes';
import type { FileRow } from './records';

/** An approved file whose time has run out: with new papers where they have expired too, else with what it has. */
export function renew(data: FileRow) {
  if (data.expiredDocument) return push('IntroDocumentDetailScreen', { data });
  push('DocumentDetailScreen', { data, isProcessing: true, isInvalidDoc: true, docStatus: STATUS_MANAGE.APPROVED });
}
