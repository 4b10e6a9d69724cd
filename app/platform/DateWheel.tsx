import DateTimePicker from '@react-native-community/datetimepicker';

export type DateWheelProps = {
  value: Date;
  minimumDate?: Date;
  maximumDate?: Date;
  locale: string;
  /** Nothing stands for a day that may not be chosen. */
  onTurn: (day?: Date) => void;
};

export const DateWheel = ({ onTurn, ...rest }: DateWheelProps) => (
  <DateTimePicker
    {...rest}
    mode="date"
    display="spinner"
    themeVariant="light"
    onValueChange={(_, day) => onTurn(day)}
  />
);
