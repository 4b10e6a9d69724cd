/** Where a request to look into a transaction comes from. */
export const REQUEST_SOURCE = { TKTT: 'TKTT', TTD: 'TTD', TGN: 'TGN', OTHER: 'OTHER' } as const;

// The bank writes these texts in Vietnamese, whatever the customer's language.

export const COMPLETE_STATUS = {
  CLOSE_AT_RECEIVING_UNIT: 'Đóng tại đơn vị tiếp nhận',
  CANCEL_AT_RECEIVING_UNIT: 'Hủy tại đơn vị tiếp nhận',
  CLOSE_AT_PROCESSING_UNIT: 'Đóng tại đơn vị xử lý',
  COMPLETED: 'Hoàn thành',
} as const;
export const CATEGORY = { CREDIT: 'thẻ tín dụng' } as const;
export const REQUEST_TYPE = { TRANSACTION: 'Tra soát giao dịch' } as const;

/** The status of a request that nobody has taken on yet; the bank's list of them leaves it out. */
export const OPEN_STATUS = 'Mở';

const finished: readonly string[] = Object.values(COMPLETE_STATUS);
export const isFinished = (status?: string | null) => finished.includes(status ?? '');
