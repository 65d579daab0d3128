/*
 * Shows the day, date and time at which a later order is due, worded for delivery or pick-up by
 * the current service mode. The date string is parsed on render, and a moment that has passed
 * draws nothing. The two exported helpers turn the same date into a weekday and a calendar date.
 */
import { type IntlShape, useIntl } from 'react-intl';
import { useLocale } from '@/core/locale/intlContext';
import { now } from '@/core/time/clock';
import { format } from '@/core/time/dateTexts';
import { isDelivery } from '@/restaurants/model/serviceModes';
import { useServiceModeContext } from '@/restaurants/serviceModeContext';
import { HStack, Icon, Pressable, Text } from '@/universal-components';

type FormatMessage = IntlShape['formatMessage'];

/**
 * French puts the day before the month, and every other language gets the month first.
 */
export const formatLocalizedDate = (date: Date, language: string) =>
  format(date, language === 'fr' ? 'd MMMM' : 'MMMM d', language);

export function formatLocalizedCurrentWeekDay(date: Date, language: string, formatMessage: FormatMessage) {
  const today = now();
  // Adding to the day number lets Date roll over: 31 January plus 1 becomes 1 February. It also
  // stays right on days that aren't 24 hours long.
  const tomorrow = new Date(today.getFullYear(), today.getMonth(), today.getDate() + 1);
  // Compares local calendar days, not elapsed time. At 23:30, an order for 00:15 is already
  // tomorrow.
  if (date.toDateString() === today.toDateString()) return formatMessage({ id: 'today' });
  return date.toDateString() === tomorrow.toDateString()
    ? formatMessage({ id: 'tomorrow' })
    : format(date, 'EEEE', language);
}

interface FutureOrderTimeCardProps {
  dateString: string;
  showIcon?: boolean;
  /**
   * Without it the card takes no focus and has no button role.
   */
  onPress?: () => void;
}

/** When an order for later will be ready. */
export function FutureOrderTimeCard({ dateString, showIcon = false, onPress }: FutureOrderTimeCardProps) {
  const { formatMessage, formatTime } = useIntl();
  const { language } = useLocale();
  const { serviceMode } = useServiceModeContext();
  const date = new Date(dateString);
  // The negated comparison also catches an unreadable date string: NaN >= now is false, so the
  // card is left out. Writing it as date < now() would let an invalid date through to the
  // formatters.
  if (!(date >= now())) return null;
  return (
    <Pressable
      bg="token.background-default"
      focusable={Boolean(onPress)}
      mt="2"
      onPress={onPress}
      p="3"
      role={onPress ? 'button' : 'none'}
      rounded="lg"
    >
      <Text variant="copyTwo">
        {formatMessage({ id: isDelivery(serviceMode) ? 'prepDeliveryTime' : 'prepPickUpTime' })}
      </Text>
      <HStack alignItems="center" flexWrap="wrap" mt="1" space="2">
        <Icon size="5" variant="calendar" />
        <Text bold textTransform="capitalize" variant="copyOne">
          {formatLocalizedCurrentWeekDay(date, language, formatMessage)}
        </Text>
        <Text textTransform="capitalize" variant="copyOne">
          {formatLocalizedDate(date, language)}
        </Text>
        <Text variant="copyOne">{formatTime(date)}</Text>
        {showIcon && <Icon ml="auto" size="4" style={{ transform: [{ rotate: '180deg' }] }} variant="back" />}
      </HStack>
    </Pressable>
  );
}
