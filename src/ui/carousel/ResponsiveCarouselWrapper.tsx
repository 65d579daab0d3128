/*
 * Puts a heading, and optionally a link, above whatever children it is given. On narrow screens
 * the section is white with heading and link at opposite sides; from the md breakpoint it is
 * transparent, limited in width and centred. Remaining props go to the outer container after its
 * defaults and can override them.
 */
import type { ComponentProps } from 'react';
import { Box, Icon, Text } from '@/universal-components';
import { hiddenAccessibilityPlatformProps } from '../accessibility/hiddenAccessibilityPlatformProps';
import LinkBase, { type LinkBaseProps } from '../links/LinkBase';

/**
 * The maximum equals the 1050 at which ResponsiveCarousel stops growing, so heading and cards keep
 * the same edges on wide screens.
 */
const SectionContainer = Box.withConfig({
  bg: { base: 'white', md: 'transparent' },
  width: 'full',
  maxWidth: { md: '1050px' },
  pt: '$6',
  mx: 'auto',
  mb: '$5',
  minHeight: '$4',
});

/**
 * Aligned on the baseline, because the heading and the smaller link differ in text size.
 */
const HeaderTextWrapper = Box.withConfig({
  flexDirection: 'row',
  alignItems: 'baseline',
  justifyContent: { base: 'space-between', md: 'center' },
  mx: '$4',
});

const HeaderLink = LinkBase.withConfig({
  flexDirection: 'row',
  alignItems: 'center',
  ml: '$3',
  height: { md: 'full' },
  justifyContent: { md: 'center' },
});

const IconWrapper = Box.withConfig({ ml: '$2' });

/**
 * Takes every prop of the container as well, so spacing can be adjusted for each place of use.
 */
type ResponsiveCarouselWrapperProps = ComponentProps<typeof SectionContainer> & {
  header: string;
  /** With both, a link to the full list stands beside the heading. */
  linkText?: string;
  linkPath?: LinkBaseProps['to'];
  /**
   * Read out in place of the visible link text, which may say too little without the heading
   * beside it. The arrow is hidden from screen readers.
   */
  linkAccessibilityLabel?: string;
};

/** A heading over any content, most often a carousel. */
export const ResponsiveCarouselWrapper = ({
  header,
  linkText,
  linkPath,
  linkAccessibilityLabel,
  children,
  ...props
}: ResponsiveCarouselWrapperProps) => (
  <SectionContainer {...props}>
    <HeaderTextWrapper>
      <Text variant="headerOne" flexShrink={1} accessible accessibilityLabel={header}>
        {header}
      </Text>
      {linkPath && linkText ? (
        <HeaderLink to={linkPath} accessibilityRole="link" accessibilityLabel={linkAccessibilityLabel}>
          <Text fontSize="sm" textTransform="capitalize">
            {linkText}
          </Text>
          <IconWrapper>
            <Icon variant="forward" size="$5" {...hiddenAccessibilityPlatformProps} />
          </IconWrapper>
        </HeaderLink>
      ) : null}
    </HeaderTextWrapper>
    {children}
  </SectionContainer>
);
