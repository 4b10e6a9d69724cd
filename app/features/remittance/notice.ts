import { push } from '#/core/navigation';
import { STATUS_MANAGE, TTR_NOTIFICATION } from './codes';

/** Codes come from outside; whatever else stands there is none. */
const codeIn = (value: unknown) => (/^[\w-]+$/.test(String(value ?? '')) ? String(value) : undefined);

const TARGETS: Partial<Record<string, (requestCode?: string) => void>> = {
  [TTR_NOTIFICATION.CTQT_MBA_APPLICATION_CREATED]: () => push('TTRManageScreen', { status: STATUS_MANAGE.PROCESSING }),
  [TTR_NOTIFICATION.CTQT_MBA_APPLICATION_APPROVED]: () => push('TTRValidDocumentScreen'),
  [TTR_NOTIFICATION.CTQT_MBA_APPLICATION_RETURN]: () =>
    push('TTRManageScreen', { status: STATUS_MANAGE.NEED_SUPPLEMENT }),
  [TTR_NOTIFICATION.CTQT_MBA_REPLY_INVEST]: () => push('TTRManageCheckScreen'),
  [TTR_NOTIFICATION.CTQT_MBA_REMITTANCE_SUCCESS]: (requestCode) =>
    push('OrderTransferDetailScreen', { data: { transactionStatus: 'SUCCESS', requestCode }, isPreview: true }),
};

/** Opens what a notice about a transfer abroad tells of. One that cannot be read opens nothing. */
export function followNotice(text: unknown) {
  if (!text || typeof text !== 'string') return;
  try {
    const { screenCode, requestCode } = JSON.parse(text) ?? {};
    TARGETS[screenCode]?.(codeIn(requestCode));
  } catch {}
}
