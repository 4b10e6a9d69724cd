import dayjs from 'dayjs';
import { useState } from 'react';

/** When a result was first shown; it does not move on while the customer reads. */
export const useOpeningTime = () => useState(() => dayjs().format('HH:mm, DD/MM/YYYY'))[0];
