import { DateTimePickerAndroid } from '@react-native-community/datetimepicker';
import type { DateDialog } from './dateDialog';

export const openDateDialog = ({ onPick, ...dialog }: DateDialog) =>
  DateTimePickerAndroid.open({
    ...dialog,
    mode: 'date',
    onValueChange: (_, picked) => onPick(new Date(picked.getFullYear(), picked.getMonth(), picked.getDate())),
  });
