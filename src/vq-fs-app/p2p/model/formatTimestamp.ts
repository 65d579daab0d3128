import { format } from 'date-fns/format';

export const formatTimestamp = (value: string | number | Date, pattern = 'MMM dd, yyyy, hh:mm a z') =>
  format(new Date(value), pattern);

/** "March 3rd, 2024". */
export const formatDay = (value: string) => formatTimestamp(value, 'MMMM do, yyyy');
