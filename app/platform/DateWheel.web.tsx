import type { DateWheelProps } from './DateWheel';

const two = (value: number) => String(value).padStart(2, '0');
const textOf = (day?: Date) => day && `${day.getFullYear()}-${two(day.getMonth() + 1)}-${two(day.getDate())}`;

/** The browser's own date field. */
export const DateWheel = ({ value, minimumDate, maximumDate, locale, onTurn }: DateWheelProps) => (
  <input
    type="date"
    aria-label={locale === 'en' ? 'Date' : 'Ngày'}
    lang={locale}
    defaultValue={textOf(value)}
    min={textOf(minimumDate)}
    max={textOf(maximumDate)}
    onChange={({ target }) => {
      const [year, month, day] = target.value.split('-').map(Number);
      if (year && month && day && target.validity.valid) onTurn(new Date(year, month - 1, day));
    }}
    style={{
      alignSelf: 'center',
      margin: 24,
      padding: '12px 20px',
      border: '1px solid #D6D6D6',
      borderRadius: 12,
      font: '20px OpenSans-Regular, sans-serif',
    }}
  />
);
