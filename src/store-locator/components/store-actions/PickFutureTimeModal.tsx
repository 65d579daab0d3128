/*
 * Asks in a bottom sheet whether the order is for today or tomorrow. The choice does not travel
 * through props or the callback: a press on a row writes it to local storage at once, and the
 * button below only reports that the guest goes on. Closing the sheet therefore keeps the day that
 * was pressed last.
 */
import { addDays } from 'date-fns/addDays';
import { useIntl } from 'react-intl';
import { StorageKeys } from '@/core/storage/storageKeys';
import { useLocalStorageState } from '@/core/storage/useLocalStorageState';
import { useNow } from '@/core/time/clock';
import ActionButton from '@/ui/buttons/ActionButton';
import { RadioIndicator } from '@/ui/controls/RadioIndicator';
import { ActionsheetContent, ActionsheetWrapper, ContentWrapper } from '@/ui/sheet/Actionsheet';
import { Box, HStack, Pressable, Text } from '@/universal-components';

interface DayRowProps {
  title: string;
  details: string;
  isSelected: boolean;
  onPress: () => void;
}

const DayRow = ({ title, details, isSelected, onPress }: DayRowProps) => (
  <Pressable
    role="radio"
    aria-checked={isSelected}
    onPress={onPress}
    py="4"
    borderBottomWidth={1}
    borderColor="token.border-color-default"
  >
    <HStack alignItems="center" space="3">
      <RadioIndicator isSelected={isSelected} />
      <Box flex={1}>
        <Text bold textTransform="capitalize">
          {title}
        </Text>
        <Text>{details}</Text>
      </Box>
    </HStack>
  </Pressable>
);

interface PickFutureTimeModalProps {
  isOpen: boolean;
  onClose: () => void;
  /**
   * Gets no argument. The chosen day has to be read from storage, under the key that `PickupDays`
   * writes.
   */
  onPickupTimeCallback: () => void;
}

function PickupDays() {
  const { formatMessage, formatTime } = useIntl();
  // True stands for tomorrow. The rows compare with `true` exactly, so any other stored value
  // counts as today and just one row is selected.
  const [isTomorrow, setIsTomorrow] = useLocalStorageState({
    key: StorageKeys.TEMP_FUTURE_ORDERING_TIME,
    defaultReturnValue: false,
  });
  // Both rows count from this one moment, so their dates are always a day apart: 31 January gives
  // 1 February for tomorrow. The second row also shows its clock time, so at 14:05 it offers
  // tomorrow at 14:05.
  const today = useNow();
  // The locale for the dates comes from the translations, so it changes with the language of the
  // texts.
  const locale = formatMessage({ id: 'localeDateTime' });
  const dateOf = (day: Date) =>
    day.toLocaleDateString(locale, { month: 'long', day: 'numeric', year: 'numeric' });
  return (
    <Box role="radiogroup" width="full" mb="4">
      <DayRow
        title={formatMessage({ id: 'today' })}
        details={`${dateOf(today)} • ${formatMessage({ id: 'asap' })}`}
        isSelected={isTomorrow !== true}
        onPress={() => setIsTomorrow(false)}
      />
      <DayRow
        title={formatMessage({ id: 'tomorrow' })}
        details={`${dateOf(addDays(today, 1))} • ${formatTime(today)}`}
        isSelected={isTomorrow === true}
        onPress={() => setIsTomorrow(true)}
      />
    </Box>
  );
}

export function PickFutureTimeModal({ isOpen, onClose, onPickupTimeCallback }: PickFutureTimeModalProps) {
  const label = useIntl().formatMessage({ id: 'startYourOrder' });
  return (
    <ActionsheetWrapper isOpen={isOpen} onClose={onClose} onOpenEventMessage="Pickup schedule order time">
      <ActionsheetContent width="full" accessibilityLabel={label}>
        <ContentWrapper>
          <PickupDays />
          <ActionButton fullWidth onPress={onPickupTimeCallback}>
            {label}
          </ActionButton>
        </ContentWrapper>
      </ActionsheetContent>
    </ActionsheetWrapper>
  );
}
