/*
 * Defines the styled building blocks of the mobile header: its containers, the row inside, the
 * touchable frames and the back icon. Most are existing components with preset props, while
 * `MobileHeaderContainer` is a component of its own, as it reads the top inset on render.
 */
import type { ComponentProps } from 'react';
import { useInsets } from '@/kit/device/useInsets';
import { Box, HStack, Icon, Pressable } from '@/universal-components';
import { hiddenAccessibilityPlatformProps } from '../accessibility/hiddenAccessibilityPlatformProps';
import Styles from '../legacy-styles/styles';
import LinkBase from '../links/LinkBase';

// What the header of the older screens is made of.

export const MenuButtonContainer = Box.withConfig({
  position: 'absolute',
  zIndex: 1,
  left: '4',
  flexShrink: 1,
});

/** On the brand's red when `reversed`. */
export const MobileHeaderContainer = ({
  reversed = false,
  ...props
}: ComponentProps<typeof Box> & { reversed?: boolean }) => (
  <Box
    pt={useInsets().top}
    pb="0px"
    width="100%"
    bg={reversed ? 'token.background-hero-reversed' : 'token.background-hero-light'}
    zIndex={Styles.zIndex.overlay}
    {...props}
  />
);

/**
 * Uses the mobile navigation height up to the `lg` breakpoint and `$20` from there on.
 */
export const Header = HStack.withConfig({
  alignItems: 'center',
  justifyContent: 'space-between',
  height: { base: Styles.layout.navHeight.mobile, lg: '$20' },
  px: '4',
  width: '100%',
});

const touched = { bg: '__legacyToken.background-icon-header-contrast' };
/**
 * Shared by the link and the pressable, so that both show the same background when pressed,
 * focused or hovered.
 */
const touchable = {
  zIndex: Styles.zIndex.overlay,
  _pressed: touched,
  _focus: touched,
  _hover: touched,
};

export const LinkNoDecoration = LinkBase.withConfig(touchable);
export const HeaderIconContainer = Pressable.withConfig({ ...touchable, p: '1', rounded: 'full' });

/**
 * The icon carries no label of its own here; the back arrows put a `VisuallyHidden` text beside
 * it.
 */
export const StyledBackIcon = Icon.withConfig({
  color: '__legacyToken.icon-header-contrast',
  size: '5',
  ...hiddenAccessibilityPlatformProps,
});
