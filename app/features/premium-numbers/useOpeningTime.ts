import dayjs from 'dayjs';
import { useState } from 'react';
import { bankNow } from '#/core/utils/bankNow';

/** When a result was first shown; it does not move on while the customer reads. */
export const useOpeningTime = () => useState(() => dayjs(bankNow()).format('HH:mm, DD/MM/YYYY'))[0];
