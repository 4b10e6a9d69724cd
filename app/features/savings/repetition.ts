import { t } from '#/core/translator';
import { transferSelectors } from '#/features/transfers/state/selectors';
import type { DepositSchedule } from './state/records';

/** "Hàng tháng", or how many months lie between two payments. */
export const repetitionText = ({ freqCode, freq }: Pick<DepositSchedule, 'freqCode' | 'freq'>) =>
  freqCode === 'M' && Number(freq) > 1
    ? t('saving.every_months', { count: freq })
    : transferSelectors.getLoopText(freqCode);
