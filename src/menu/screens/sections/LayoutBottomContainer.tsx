import type { ComponentProps } from 'react';
import { UUID_REGEX_STRING } from '@/core/constants/uuid';
import { routes } from '@/core/navigation/routes';
import { useMobileFooterComponent } from '@/product/mobileFooterContext';
import { Box } from '@/universal-components';
import { useScreenPath } from '../../hooks/useScreenPath';

const PAGES_WITHOUT_BOTTOM = new RegExp(
  [
    routes.cart,
    routes.rewardsOnboarding,
    routes.signUp,
    `${routes.orderConfirmation}/${UUID_REGEX_STRING}`,
  ].join('|'),
);

/** The bottom of the menu screen, unless a page has put a footer of its own there. */
export function LayoutBottomContainer(props: ComponentProps<typeof Box>) {
  const { pathname } = useScreenPath();
  const footer = useMobileFooterComponent();
  if (footer) return footer;
  return PAGES_WITHOUT_BOTTOM.test(pathname) ? null : <Box width="full" {...props} />;
}
