/*
 * Draws the days, hours and minutes left in three columns between a line above and a line below.
 * It holds no clock and no state: new figures come in as props, and the same values choose the
 * plural form of each label.
 */
import { useIntl } from 'react-intl';
import Styles from '@/ui/legacy-styles/styles';
import { Box, HStack, Text } from '@/universal-components';

type Count = number | string;

const Label = Text.withConfig({
  color: Styles.color.white,
  fontWeight: 'bold',
  fontSize: 'sm',
  textTransform: 'uppercase',
  textAlign: 'center',
  maxFontSizeMultiplier: 1.2,
});
/**
 * The digits don't grow with the system's font size, while the labels may grow by a fifth. Larger
 * digits would outgrow their fixed line height and the row.
 */
const Digits = Label.withConfig({
  fontFamily: 'heading',
  fontSize: '5xl',
  lineHeight: '50px',
  maxFontSizeMultiplier: 1,
});

/**
 * Zero, '0' and anything that isn't a number show as '00'. Other counts are drawn as they come:
 * '05' stays '05', and a plain 5 isn't padded.
 */
const Unit = ({ testID, count, label }: { testID: string; count: Count; label: string }) => (
  <Box alignItems="center">
    <Digits testID={testID}>{Number(count) ? count : '00'}</Digits>
    <Label>{label}</Label>
  </Box>
);

/** How long the prize campaign still runs. It draws what it is given; `Countdown` ticks. */
export function LltwCountdown({ days, hours, minutes }: Record<'days' | 'hours' | 'minutes', Count>) {
  const { formatMessage } = useIntl();
  return (
    <Box
      testID="lltw-countdown"
      width="full"
      p="2"
      alignItems="center"
      bg="#0003"
      borderRadius={Styles.borderRadius}
    >
      <Label>{formatMessage({ id: 'only' })}</Label>
      <HStack space="2">
        <Unit testID="days" count={days} label={formatMessage({ id: 'pluralDays' }, { days })} />
        <Digits>:</Digits>
        <Unit testID="hours" count={hours} label={formatMessage({ id: 'pluralHours' }, { hours })} />
        <Digits>:</Digits>
        <Unit testID="minutes" count={minutes} label={formatMessage({ id: 'pluralMins' }, { minutes })} />
      </HStack>
      <Label textTransform="lowercase">{`${formatMessage({ id: 'left' })} ${formatMessage({ id: 'toEarnRolls' })}`}</Label>
    </Box>
  );
}
