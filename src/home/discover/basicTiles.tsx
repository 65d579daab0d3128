/*
 * Draws the small marketing tile and the frame, grid and loading skeleton for cards.
 * MarketingBasicTile does the work: it lays out picture, title, text and an optional button, and
 * spreads the caller's props after its own defaults. StyledBasicTile is a preset on top of it that
 * sets the row look through those same props, so a change to the defaults reaches it wherever it
 * doesn't override them. The skeleton is built from the same frame and grid that are exported
 * here, which ties its card widths to theirs.
 */
import type { ComponentProps } from 'react';
import { toLinkTarget } from '@/content/model/contentLink';
import { TypographyBlock } from '@/content/TypographyBlock';
import { useIsMobileBp } from '@/ui/breakpoints/breakpoints';
import ActionButton, { ActionButtonVariants } from '@/ui/buttons/ActionButton';
import Styles from '@/ui/legacy-styles/styles';
import type { ContentImage } from '@/ui/picture/imageAsset';
import Picture from '@/ui/picture/Picture';
import { Box, Header, Skeleton, Stack, VStack } from '@/universal-components';

type StackProps = ComponentProps<typeof Stack>;

/**
 * The stack's own title prop is taken out so that title can be a required string here.
 */
interface MarketingBasicTileProps extends Omit<StackProps, 'title'> {
  title: string;
  /** Block content. */
  description?: unknown;
  /**
   * Without an image there is no picture at all, and the text takes its place.
   */
  image?: ContentImage | null;
  /**
   * If this is null or empty, the title serves as the alternative text.
   */
  imageDescription?: string | null;
  link?: string;
  /**
   * The button needs this label and also a link or an onPress; a label alone shows no button.
   */
  linkLabel?: string;
  onPress?: () => void;
  /**
   * The three underscore props go to the inner parts and are spread last, so they beat the
   * defaults. Passing one to StyledBasicTile replaces its whole preset for that part: an image
   * prop with only a width loses the preset height of 50 and falls back to 72.
   */
  _basicTileImage?: ComponentProps<typeof Picture>;
  _basicTileTitle?: ComponentProps<typeof Header>;
  _typographyBlock?: Partial<ComponentProps<typeof TypographyBlock>>;
}

export function MarketingBasicTile({
  title,
  description,
  image,
  imageDescription,
  link,
  linkLabel,
  onPress,
  _basicTileImage,
  _basicTileTitle,
  _typographyBlock,
  ...props
}: MarketingBasicTileProps) {
  return (
    <Stack
      direction={{ base: 'column', md: 'row' }}
      alignItems="center"
      space="3"
      p="4"
      rounded={16}
      bg={Styles.color.secondary}
      {...props}
    >
      {image && (
        <Picture image={image} alt={imageDescription || title} width={72} height={72} {..._basicTileImage} />
      )}
      <Box flexShrink={1} testID="basic-tile-text">
        <Header
          variant="headerThree"
          color={Styles.color.white}
          textAlign="center"
          mt="0"
          mb="1"
          testID="basic-tile-title"
          {..._basicTileTitle}
        >
          {title}
        </Header>
        <TypographyBlock
          content={description}
          color={Styles.color.white}
          horizontalPosition="center"
          lineHeight={20}
          {..._typographyBlock}
        />
      </Box>
      {linkLabel && (link || onPress) ? (
        <ActionButton
          variant={ActionButtonVariants.OUTLINE}
          {...(link ? toLinkTarget(link) : {})}
          onPress={onPress}
        >
          {linkLabel}
        </ActionButton>
      ) : null}
    </Stack>
  );
}

/** A basic tile as a row of a group. */
export const StyledBasicTile = ({ newUI, ...props }: MarketingBasicTileProps & { newUI?: boolean }) => (
  <MarketingBasicTile
    direction="row"
    {...(newUI
      ? { bg: 'transparent', borderWidth: 1, borderColor: Styles.color.grey.five }
      : { bg: Styles.color.white, shadow: 1 })}
    _basicTileImage={{ width: 50, height: 50 }}
    _basicTileTitle={{ fontSize: 'md', textAlign: 'left', color: Styles.color.black }}
    _typographyBlock={{
      fontSize: 'sm',
      fontFamily: 'heading',
      color: Styles.color.black,
      horizontalPosition: 'left',
    }}
    {...props}
  />
);

/**
 * Plain numbers; CardFrame adds the unit, giving 344px from md and 441px from lg. Below md a card
 * takes the full width.
 */
export const MARKETING_CARD_WIDTH_DESKTOP = 344;
export const MARKETING_CARD_WIDTH_DESKTOP_LG = 441;
export const CARD_COLOR = Styles.color.grey.six;

export const CardFrame = Box.withConfig({
  width: {
    base: 'full',
    md: `${MARKETING_CARD_WIDTH_DESKTOP}px`,
    lg: `${MARKETING_CARD_WIDTH_DESKTOP_LG}px`,
  },
});

/**
 * A single column below md. From md on, the cards sit in centred rows and wrap when the next one
 * doesn't fit.
 */
export const CardGrid = Box.withConfig({
  flexDirection: { base: 'column', md: 'row' },
  flexWrap: { base: 'nowrap', md: 'wrap' },
  justifyContent: 'center',
  gap: '4',
});

/**
 * Two placeholders on mobile and four otherwise. The array items serve merely as keys.
 */
export const MarketingTileSkeleton = () => (
  <CardGrid px="4" testID="marketing-tile-skeleton-loader">
    {(useIsMobileBp() ? [1, 2] : [1, 2, 3, 4]).map((key) => (
      <CardFrame key={key} bg={CARD_COLOR} rounded={16} overflow="hidden">
        <Skeleton height="238px" />
        <VStack width="80%" p="4" space="3">
          <Skeleton height="24px" rounded="full" />
          <Skeleton.Text lines={1} />
          <Skeleton
            height="40px"
            width="120px"
            rounded="full"
            bg="token.background-skeleton-loader-cta-start"
          />
        </VStack>
      </CardFrame>
    ))}
  </CardGrid>
);
