/*
 * Draws the header button that leads back, or to a fixed route if the caller names one. The
 * navigation hook receives the caller's navigation, if there is one, and supplies both actions.
 */
import type { ComponentProps } from 'react';
import { useIntl } from 'react-intl';
import type { Route } from '@/core/navigation/destination';
import { useNavigation } from '@/core/navigation/useNavigation';
import { Icons } from '@/vq-design-system/src';
import { BaseHeaderButton } from '../header/BaseHeaderButton';

/**
 * Taken from the hook's own first parameter, so the two types can't drift apart.
 */
export type ScreenNavigation = Parameters<typeof useNavigation>[0];

interface BackButtonProps extends Pick<ComponentProps<typeof BaseHeaderButton>, 'testID'> {
  /** Where it leads, when that isn't the screen before. */
  route?: Route;
  navigation?: ScreenNavigation;
}

export function BackButton({ route, navigation, testID = 'back-button' }: BackButtonProps) {
  const { formatMessage } = useIntl();
  // The route alone decides which of the two a press calls; this component doesn't check whether
  // there is a screen to go back to.
  const { navigate, goBack } = useNavigation(navigation);
  return (
    <BaseHeaderButton
      testID={testID}
      width="44px"
      mx="-10px"
      accessibilityLabel={formatMessage({ id: 'back' })}
      onPress={() => (route ? navigate(route) : goBack())}
    >
      <Icons.ArrowLeft />
    </BaseHeaderButton>
  );
}
