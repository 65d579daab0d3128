/*
 * Renders a title and one row per weekday with its hours, today's row in bold. The table of days
 * supplies both the field names to read from the hours and the message ids of the day names, and
 * the clock decides which row is today.
 */
import { useIntl } from 'react-intl';
import { useNow } from '@/core/time/clock';
import { Days } from '@/restaurants/model/openingHours';
import { readableTimeInterval } from '@/restaurants/model/readableHours';
import type { OperatingHours } from '@/restaurants/model/restaurant';
import { useTimeFormat } from '@/restaurants/useTimeFormat';
import { Box, HStack, Text } from '@/universal-components';
import { SectionHeading } from './storeInfoParts';

/**
 * The first entry is both a field prefix ('mon' reads monOpen and monClose) and the value compared
 * with today, so its spelling must match the hours record and Days.
 */
const week = [
  ['mon', 'monday'],
  ['tue', 'tuesday'],
  ['wed', 'wednesday'],
  ['thr', 'thursday'],
  ['fri', 'friday'],
  ['sat', 'saturday'],
  ['sun', 'sunday'],
] as const;

export function Hours({ title, hours }: { title: string; hours: OperatingHours | null | undefined }) {
  const { formatMessage } = useIntl();
  // getDay() gives 0 for Sunday, so this index has nothing to do with the Monday-first order of
  // the rows.
  const today = Days[useNow().getDay()];
  const timeFormat = useTimeFormat();
  const texts = {
    fallbackMessage: formatMessage({ id: 'hoursOfOperationFallbackMessage' }),
    open24HoursMessage: formatMessage({ id: 'open24Hours' }),
  };
  // "Open 24 hours" is only recognised in the default time format.
  const describe = (open?: string | null, close?: string | null) =>
    readableTimeInterval(texts)(open, close) === texts.open24HoursMessage
      ? texts.open24HoursMessage
      : readableTimeInterval({ ...texts, timeFormat })(open, close);
  // This check has to stay below the hooks, which must run even when there are no hours.
  if (!hours) return null;
  return (
    <Box>
      <SectionHeading>{title}</SectionHeading>
      {week.map(([day, name]) => (
        <HStack key={day} justifyContent="space-between" py="0.5">
          <Text bold={day === today}>{formatMessage({ id: name })}</Text>
          <Text bold={day === today}>{describe(hours[`${day}Open`], hours[`${day}Close`])}</Text>
        </HStack>
      ))}
    </Box>
  );
}
