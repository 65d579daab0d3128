/*
 * Draws a link within rich text. An address starting with `#` scrolls to an anchor of the page;
 * others are left to the link component.
 */
import type { PropsWithChildren } from 'react';
import LinkBase, { type LinkBaseProps } from '@/ui/links/LinkBase';
import { Box, Text } from '@/universal-components';
import { useAnchorContext } from '../anchorContext';
import { toLinkTarget } from '../model/contentLink';
import type { TextProps } from './serializerTypes';

interface FormatSanityLinkProps extends PropsWithChildren {
  mark?: { href?: string };
  linkProps?: TextProps;
  scanPage?: boolean;
  /** The text of every link on the scan page. */
  content?: string;
}

export function FormatSanityLink({ children, mark, linkProps, scanPage, content }: FormatSanityLinkProps) {
  const anchors = useAnchorContext();
  const target = mark?.href ?? '';
  const isAnchor = target.startsWith('#');

  // The order of the spreads matters: the target follows `linkProps`, so styling cannot change the
  // destination, and the anchor's `onPress` comes last to take precedence. Without an anchor
  // context the press does nothing.
  const link = (
    <LinkBase
      isUnderlined
      {...(linkProps as LinkBaseProps)}
      {...toLinkTarget(target)}
      testID="sanity-link"
      isInline
      {...(isAnchor && { onPress: () => anchors?.scrollToTarget(target.replaceAll('#', ''), true) })}
    >
      <Text {...linkProps}>{(scanPage && content) || children}</Text>
    </LinkBase>
  );
  // The box keeps the scan page's links at the left.
  return scanPage ? (
    <Box justifyContent="flex-start" _text={{ textAlign: 'left' }}>
      {link}
    </Box>
  ) : (
    link
  );
}
