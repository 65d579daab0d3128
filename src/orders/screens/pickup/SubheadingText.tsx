/*
 * Tells the guest how the order will be handed over. chooseInstruction turns the service mode and
 * the kitchen's progress into a message id, and SubheadingText formats that message with the name
 * and the time. If there is no id, it shows two other messages in one line, the first of them
 * bold.
 */
import { useIntl } from 'react-intl';
import { ServiceMode } from '@/core/constants/ordering';
import { Text } from '@/universal-components';

export const ORDER_WILL_BE_READY = 'orderXWillBeReadySoon';
export const WE_ARE_PREPARING_YOUR_ORDER = 'weArePreparingYourOrder';
export const IS_ORDER_METHOD_VISIBLE: boolean = true;
/**
 * While this is false, the service mode decides; true would give every mode the same instruction.
 */
export const IS_DEFAULT_PICKUP_INSTRUCTIONS_ENABLED: boolean = false;

export const StyledText = Text.withConfig({ variant: 'copyOne', textAlign: 'center' });

interface SubheadingTextProps {
  /** The kitchen has started, or starts at once. */
  isOrderFiredIn: boolean;
  name: string;
  pickupTime: string;
  serviceMode: ServiceMode;
}

/**
 * The order of the checks matters. Drive-thru is settled before the kitchen is looked at, so its
 * text is the same before and after the start, while curbside has one text for each. A takeout
 * order gets undefined until the kitchen starts, and with it the two-part text.
 */
function chooseInstruction({ serviceMode, isOrderFiredIn }: SubheadingTextProps) {
  if (IS_DEFAULT_PICKUP_INSTRUCTIONS_ENABLED) return 'pickupInstructions';
  if (serviceMode === ServiceMode.DRIVE_THRU) return 'driveThruPickupInstructions';
  if (serviceMode === ServiceMode.CURBSIDE) {
    return isOrderFiredIn ? 'curbsideInstructionsTextHere' : 'curbsideInstructionsText';
  }
  return isOrderFiredIn ? WE_ARE_PREPARING_YOUR_ORDER : undefined;
}

/** How the guest collects the order. */
export function SubheadingText(props: SubheadingTextProps) {
  const { formatMessage } = useIntl();
  const { name, pickupTime: time } = props;
  const id = chooseInstruction(props);
  if (id) return <StyledText>{formatMessage({ id }, { name, time })}</StyledText>;
  return (
    <StyledText>
      <StyledText bold>{formatMessage({ id: 'weWillCallNameWhenYourOrderIsReady' }, { name })}</StyledText>{' '}
      {formatMessage({ id: 'noChangesToOrderTime' })}
    </StyledText>
  );
}
