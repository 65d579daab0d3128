/*
 * Explains why an item can't be ordered now. With connector hours it shows one general sentence.
 * Otherwise it finds the item's day part nearest to the current time, and that result chooses
 * between two pairs of texts: one for a day part still to come, one for a day part that is over.
 */
import { useIntl } from 'react-intl';
import { now } from '@/core/time/clock';
import { capitalize } from '@/core/utils/general';
import { useHasConnectorHours } from '@/menu/hooks/menuSwitches';
import { type DayPart, timeToString } from '@/menu/model/availability/dayPartWindows';
import Picture from '@/ui/picture/Picture';
import { Box, Header, HStack, Text } from '@/universal-components';
import { findNearestDayPart } from '../model/facts/productDayParts';

const Container = HStack.withConfig<{ marginAndBorders?: boolean }>(({ marginAndBorders }) => ({
  alignItems: 'center',
  justifyContent: 'center',
  width: 'full',
  ...(marginAndBorders && {
    my: '4',
    py: '4',
    borderTopWidth: 1,
    borderBottomWidth: 1,
    borderColor: 'token.border-color-default',
  }),
}));
/**
 * Leaves the other 30% of the row to the picture.
 */
const Words = Box.withConfig({ width: '70%' });

interface ItemUnavailableMessageProps {
  dayParts?: readonly DayPart[];
  /** The keys of the item's own day parts. */
  itemDayParts?: readonly string[];
  marginAndBorders?: boolean;
}

/** Tells the guest that an item isn't sold at this time of day, and when it is. */
export function ItemUnavailableMessage({
  dayParts = [],
  itemDayParts = [],
  marginAndBorders,
}: ItemUnavailableMessageProps) {
  const { formatMessage, formatTime } = useIntl();
  const hasConnectorHours = useHasConnectorHours();
  // Day parts play no role in this case, so the general sentence appears even when none are given.
  // The return stands after all the hooks, which must run in the same order at each render.
  if (hasConnectorHours) {
    return (
      <Container marginAndBorders={marginAndBorders}>
        <Words>
          <Text variant="copyOne" bold textAlign="center">
            {formatMessage({ id: 'itemNotAvailable' })}
          </Text>
        </Words>
      </Container>
    );
  }

  const nearest = findNearestDayPart(dayParts, itemDayParts, now());
  // With no day part to speak of, the message takes no room at all.
  if (!nearest) return null;
  const { dayPart, isBeforeStart } = nearest;
  // `||` rather than `??`, so an empty display name also gives way to the key.
  const name = dayPart.displayName?.locale || dayPart.key;
  // The first text uses the name within a sentence and the second begins with it. "Main Menu"
  // becomes "main menu" in the one and "Main menu" in the other.
  const lowerCase = name.toLowerCase();
  const capitalized = capitalize(lowerCase);
  // Both times go to the second text, whichever it is, and its wording uses the one it needs. A
  // start of 12:30 reads "12:30 p.m." in English.
  const times = {
    startTime: timeToString(dayPart.startTime, formatTime),
    endTime: timeToString(dayPart.endTime, formatTime),
  };
  return (
    <Container marginAndBorders={marginAndBorders}>
      <Box width="30%" alignItems="center">
        <Picture image={dayPart.icon} alt={name} width="40px" resolutionMultiplier={2} />
      </Box>
      <Words>
        <Header variant="headerThree" marginBottom="0">
          {formatMessage(
            { id: isBeforeStart ? 'daypartBeforeStartTime' : 'daypartAfterEndTime' },
            { dayPart: lowerCase },
          )}
        </Header>
        <Text variant="copyTwo">
          {formatMessage(
            { id: isBeforeStart ? 'daypartStartsAt' : 'daypartEndsAt' },
            { dayPart: capitalized, ...times },
          )}
        </Text>
      </Words>
    </Container>
  );
}
