/*
 * Shows an action as a pressable row that leads to another screen. An action names its route or
 * brings a handler that is run on a press, and the handler wins if both are there. While it is
 * busy, a spinner replaces the chevron.
 */
import { useBusyAction } from '@/core/utils/useBusyAction';
import { Box, Icons, Pressable, Spinner, Text } from '@/vq-design-system/src';
import { getTestID } from '../../components/getTestID';
import { navigateTo, useFsNavigation } from '../../navigation/useFsNavigation';
import type { ManagementAction } from '../model/managementAction';

/**
 * Applied to the `Upload` icon alone, as a quarter turn clockwise.
 */
const TURNED = { transform: [{ rotate: '90deg' }] };

export function ManagementActionCard(action: ManagementAction) {
  const { id, variant, headline, text, routeName, routeParams, onRouteHandle } = action;
  const navigation = useFsNavigation();
  // The hook is called for actions without a handler too, because hooks must run on every render,
  // hence the `?.`.
  const [handleRoute, isFindingRoute] = useBusyAction(async () => onRouteHandle?.(navigation));
  const Icon = Icons[variant];
  return (
    <Pressable
      accessibilityRole="button"
      flexDirection="row"
      alignItems="center"
      columnGap="3"
      minHeight={56}
      py="3"
      testID={getTestID(id)}
      onPress={() =>
        onRouteHandle ? handleRoute() : navigateTo(navigation, { route: routeName, params: routeParams })
      }
    >
      <Box style={variant === 'Upload' && TURNED}>
        <Icon />
      </Box>
      <Box flex={1}>
        <Text variant="labelMd">{headline}</Text>
        {text !== '' && (
          <Text variant="bodyS" color="secondary_1">
            {text}
          </Text>
        )}
      </Box>
      {isFindingRoute ? <Spinner width={24} /> : <Icons.ChevronRight />}
    </Pressable>
  );
}
