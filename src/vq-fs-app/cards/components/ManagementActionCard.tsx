import { Box, Icons, Pressable, Text } from '@/vq-design-system/src';
import { navigateTo, useFsNavigation } from '@/vq-fs-app/navigation/useFsNavigation';
import { getTestID } from '@/vq-fs-app/testing/getTestID';
import type { ManagementAction } from '../model/managementAction';

const TURNED = { transform: [{ rotate: '90deg' }] };

export function ManagementActionCard(action: ManagementAction) {
  const { id, variant, headline, text, routeName, routeParams, onRouteHandle } = action;
  const navigation = useFsNavigation();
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
        onRouteHandle
          ? onRouteHandle(navigation)
          : navigateTo(navigation, { route: routeName, params: routeParams })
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
      <Icons.ChevronRight />
    </Pressable>
  );
}
