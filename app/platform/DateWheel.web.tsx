import { useState } from 'react';
import type { DateWheelProps } from './DateWheel';

const two = (value: number) => String(value).padStart(2, '0');
const textOf = (day?: Date) => day && `${day.getFullYear()}-${two(day.getMonth() + 1)}-${two(day.getDate())}`;

const font = '20px OpenSans-Regular, sans-serif';

/** The browser's own date field. It writes days as the browser is set, so the one meant stands above it in words. */
export const DateWheel = ({ value, minimumDate, maximumDate, locale, onTurn }: DateWheelProps) => {
  const [isRefused, setRefused] = useState(false);
  const inWords = (day?: Date) => day?.toLocaleDateString(locale, { dateStyle: 'long' }) ?? '';
  const [from, to] = locale === 'en' ? ['from', 'to'] : ['từ', 'đến'];
  const bounds = [minimumDate && `${from} ${inWords(minimumDate)}`, maximumDate && `${to} ${inWords(maximumDate)}`];
  return (
    <div style={{ display: 'flex', flexDirection: 'column', alignItems: 'center', gap: 12, font }}>
      {isRefused ? bounds.filter(Boolean).join(' ') : inWords(value)}
      <input
        type="date"
        aria-label={locale === 'en' ? 'Date' : 'Ngày'}
        lang={locale}
        defaultValue={textOf(value)}
        min={textOf(minimumDate)}
        max={textOf(maximumDate)}
        onChange={({ target }) => {
          const [year, month, day] = target.value.split('-').map(Number);
          const isDay = !!(year && month && day) && target.validity.valid;
          setRefused(!isDay);
          onTurn(isDay ? new Date(year, month - 1, day) : undefined);
        }}
        style={{ padding: '12px 20px', border: '1px solid #D6D6D6', borderRadius: 12, font }}
      />
    </div>
  );
};
