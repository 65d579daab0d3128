/*
 * Lists the footer entries from the campaign content, each with a title, an optional text and an
 * optional link. Missing values are turned into empty strings first, and the item then leaves out
 * what is empty.
 */
import { memo } from 'react';
import { outsidePath } from '@/core/navigation/destination';
import Styles from '@/ui/legacy-styles/styles';
import LinkBase from '@/ui/links/LinkBase';
import { Box, Header, Text, VStack } from '@/universal-components';
import { BAND_COLOR } from '../../gameplay-kit/colors';
import { displayFont } from '../../gameplay-kit/parts';
import type { LiftTheLid } from '../../model/content';

/**
 * Every field is a required string, so absence is expressed as `''` and the item needs no null
 * checks.
 */
type ItemProps = Record<'headerTextBlock' | 'entriesTextBlock' | 'linkText' | 'link', string>;

/**
 * A text of nothing but spaces counts as empty and is not drawn. The link is drawn for a non-empty
 * path, and `outsidePath` turns that path into the destination.
 */
const PlayNowFooterItem = ({ headerTextBlock, entriesTextBlock, linkText, link }: ItemProps) => (
  <Box testID="lltw-footer" alignItems="flex-start">
    <Header variant="headerTwo" {...displayFont} fontSize="lg" lineHeight="20px" mb="1">
      {headerTextBlock}
    </Header>
    {entriesTextBlock.trim() !== '' && <Text>{entriesTextBlock}</Text>}
    {link !== '' && (
      <LinkBase
        to={outsidePath(link)}
        isUnderlined
        color={Styles.color.primary}
        minHeight="44px"
        justifyContent="center"
      >
        {linkText}
      </LinkBase>
    )}
  </Box>
);

/**
 * `memo` skips the re-render as long as `liftTheLidData` is the same object, which helps because
 * the page above re-renders on timeline changes. Without content or footer links just the empty
 * coloured band remains.
 */
export const PlayNowFooter = memo(({ liftTheLidData }: { liftTheLidData?: LiftTheLid }) => (
  <VStack p="6" space="4" bg={BAND_COLOR}>
    {liftTheLidData?.footerLinks?.map((entry) => (
      <PlayNowFooterItem
        key={entry._key}
        headerTextBlock={entry.footerTitle?.locale ?? ''}
        entriesTextBlock={entry.footerText?.locale ?? ''}
        linkText={entry.footerLinkText?.locale ?? ''}
        link={entry.footerLinkLocalizedPath?.locale ?? ''}
      />
    ))}
  </VStack>
));
