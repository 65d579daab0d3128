/*
 * Lets the guest turn rounding up for a donation on or off, with a description that contains a
 * link to the questions page. The switch keeps its own position and reports changes to the parent,
 * which does the saving.
 */
import { useIntl } from 'react-intl';
import { useRoutes } from '@/content/useRoutes';
import { outsidePath } from '@/core/navigation/destination';
import LinkBase from '@/ui/links/LinkBase';
import { Box, HStack, Switch, Text } from '@/universal-components';

/**
 * A parent that loads the status has to wait for it before mounting this, or remount it with a new
 * key, as a later value doesn't move the switch.
 */
interface RoundUpToggleProps {
  /** The initial state only. After that the switch keeps its own. */
  donationStatus: boolean;
  /**
   * Gets the new position. The result isn't looked at here, so nothing in this component turns the
   * switch back if saving fails.
   */
  roundUpUpdate: (isOn: boolean) => void;
  disabled?: boolean;
}

const borderColor = 'token.border-color-default';

export function RoundUpToggle({ donationStatus, roundUpUpdate, disabled }: RoundUpToggleProps) {
  const { formatMessage } = useIntl();
  const { getLocalizedRouteForPath } = useRoutes();
  const title = formatMessage({ id: 'roundUpTitle' });
  // Handed to the message as a value, so each translation places the link where its sentence needs
  // it, through the placeholder `link`. The key is there because a message with elements in it can
  // become a list of nodes.
  const link = (
    <LinkBase
      key="link"
      testID="kelms-rewards-faq-link"
      variant="copyTwo"
      isInline
      isUnderlined
      to={outsidePath(getLocalizedRouteForPath('kelms-rewards-faq'))}
    >
      {formatMessage({ id: 'kelmsRewardsFaqLinkText' })}
    </LinkBase>
  );
  return (
    <Box testID="round-up-toggle-container" bg="white" borderWidth={1} borderColor={borderColor} rounded={16}>
      <HStack p="4" space="3" alignItems="center" borderBottomWidth={1} borderColor={borderColor}>
        <Text flex={1} fontWeight="bold">
          {title}
        </Text>
        <Switch
          testID="round-up-toggle"
          accessibilityLabel={title}
          defaultIsChecked={donationStatus}
          isDisabled={disabled}
          onToggle={roundUpUpdate}
        />
      </HStack>
      <Text p="4" variant="copyTwo">
        {formatMessage({ id: 'roundUpDescription' }, { link })}
      </Text>
    </Box>
  );
}
