import dayjs from 'dayjs';
import { useOpenedAt } from '#/components/hooks/useOpenedAt';

/** When a result was first shown. */
export const useOpeningTime = () => dayjs(useOpenedAt()).format('HH:mm, DD/MM/YYYY');
