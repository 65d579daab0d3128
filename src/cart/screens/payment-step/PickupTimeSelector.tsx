/*
 * Lets the guest choose how long from now the order is picked up, as a row of radio buttons. The
 * options on offer are worked out again from the dining room's hours whenever the clock's time
 * changes. If "now" isn't among them, a notice that the restaurant is closing takes the place of
 * the row. A press reports the delay in seconds to the parent, marks the option here and logs the
 * choice.
 */
import { useEffect, useState } from 'react';
import { useIntl } from 'react-intl';
import { CustomEventNames, EventTypes, useMParticleContext } from '@/core/analytics/analyticsContext';
import { useNow } from '@/core/time/clock';
import { useStoreContext } from '@/restaurants/storeContext';
import Styles from '@/ui/legacy-styles/styles';
import { designTokens, HStack, Pressable, Text, VStack } from '@/universal-components';
import {
  deriveDefaultOptionFromValue,
  getOpenOptions,
  MINUTE_IN_MS,
  OPTION_NOW,
  options,
  type PickupTimeOption,
} from '../../model/pickupTimes';
import { SectionTitle } from '../cart-page/cartPageParts';

interface PickupTimeSelectorProps {
  /** Seconds from now. It only says which option is chosen at first. */
  value: number;
  onChange: (seconds: number) => void;
  /**
   * Shows each option but "now" as a clock time: at 1:50 PM the one for 20 minutes reads "2:10".
   * The first three formatted parts, hour, separator and minute, are joined, and the rest is cut
   * off.
   */
  showAsTime?: boolean;
  /**
   * Called with true alone: nothing here reports that the store is open again.
   */
  setStoreIsClosing?: (isClosing: true) => void;
}

const CORNER = 12;

interface TimeChoiceProps {
  option: PickupTimeOption;
  text: string;
  isSelected: boolean;
  onPress: () => void;
}

/**
 * The option for "now" has no left border, as the row's own border is already there. The others
 * draw theirs as the line between neighbours.
 */
function TimeChoice({ option, text, isSelected, onPress }: TimeChoiceProps) {
  const { formatMessage } = useIntl();
  return (
    <Pressable
      accessibilityLabel={formatMessage(option.ariaLabel)}
      alignItems="center"
      aria-checked={isSelected}
      bg={isSelected ? Styles.color.secondary : designTokens['pickup-timed-fire-selector-button-background']}
      borderColor={Styles.color.grey.four}
      borderLeftWidth={option === OPTION_NOW ? 0 : 1}
      flexGrow={1}
      justifyContent="center"
      minHeight={44}
      onPress={onPress}
      px="1"
      role="radio"
      testID={option.id}
    >
      <Text bold={isSelected} color={isSelected ? Styles.color.white : Styles.color.black} fontSize={13}>
        {text}
      </Text>
    </Pressable>
  );
}

/** Offers the times at which the dining room is open, and not about to close. */
export function PickupTimeSelector({
  value,
  onChange,
  showAsTime,
  setStoreIsClosing,
}: PickupTimeSelectorProps) {
  const { formatMessage, formatTimeToParts } = useIntl();
  const { logEvent } = useMParticleContext();
  const { store } = useStoreContext();
  const time = useNow();
  // Kept apart from `value` after mounting, so a later change of `value` doesn't move the mark.
  // The option can also drop out of `offered` as time passes; then no button is marked, although
  // the parent still holds the delay.
  const [selected, setSelected] = useState(() => deriveDefaultOptionFromValue(value, options));
  const offered = getOpenOptions(store.diningRoomHours, time);
  // "Now" stands for the whole row: without it no later time is offered either, even if the list
  // has some.
  const isClosing = !offered.includes(OPTION_NOW);

  // Told from an effect, since calling the parent's setter while rendering would update another
  // component in the middle of its render.
  useEffect(() => {
    if (isClosing) setStoreIsClosing?.(true);
  }, [isClosing, setStoreIsClosing]);

  if (isClosing) {
    return (
      <SectionTitle fontSize="md" textAlign="center">
        {formatMessage({ id: 'pickUpOrderRestaurantClosing' })}
      </SectionTitle>
    );
  }

  // The parent gets seconds and the log gets whole minutes, so an option of 1200 seconds is logged
  // as 20.
  const choose = (option: PickupTimeOption) => {
    onChange(option.inSeconds);
    setSelected(option);
    logEvent(CustomEventNames.SELECT_TIMED_FIRE_OPTION, EventTypes.Other, {
      'Timed Fire Minutes': Math.round(option.inSeconds / 60),
    });
  };
  /** Hour and minute, without the period of the day. */
  const getTimeString = ({ inMinutes }: PickupTimeOption) =>
    formatTimeToParts(time.getTime() + inMinutes * MINUTE_IN_MS)
      .slice(0, 3)
      .map((part) => part.value)
      .join('');
  const heading = formatMessage({ id: showAsTime ? 'pickUpOrderAt' : 'pickUpOrderIn' });

  return (
    <VStack space="2">
      <SectionTitle fontSize="md" textAlign="center">
        {heading}
      </SectionTitle>
      <HStack
        accessibilityLabel={heading}
        borderColor={Styles.color.grey.four}
        borderRadius={CORNER}
        borderWidth={1}
        flexWrap="wrap"
        overflow="hidden"
        role="radiogroup"
        testID="pickup-time-selector"
      >
        {offered.map((option) => (
          <TimeChoice
            isSelected={option === selected}
            key={option.id}
            onPress={() => choose(option)}
            option={option}
            text={
              showAsTime && option !== OPTION_NOW
                ? getTimeString(option)
                : formatMessage({ id: option.labelId })
            }
          />
        ))}
      </HStack>
    </VStack>
  );
}
