/*
 * Renders one group record from the home page content, which may hold tiles, cards or both. The
 * group component passes every non-null tile entry to a switch on its __typename, which picks the
 * layout, and full marketing tiles are checked there against their display rules and the current
 * time. Terms travel the other way: a tile or card calls the shared callback with its payload, the
 * group stores it in state and opens its single dialog. Links inside that dialog close it as they
 * are followed.
 */
import { type ComponentProps, useState } from 'react';
import type {
  MarketingTileBasicFragment,
  MarketingTileFragment,
  MarketingTileGroupsQuery,
} from '@/api/content/generated/homePage';
import { MarketingTileList } from '@/content/MarketingTileList';
import { toLinkTarget } from '@/content/model/contentLink';
import type { Serializers } from '@/content/SanityBlockRenderer';
import SanityBlockRenderer from '@/content/SanityBlockRenderer';
import { useFlag } from '@/core/flags/flagContext';
import { LaunchDarklyFlag } from '@/core/flags/launchDarklyFlag';
import { useNow } from '@/core/time/clock';
import { useIsMobileBp } from '@/ui/breakpoints/breakpoints';
import { useDialogModal } from '@/ui/dialogs/useDialogModal';
import LinkBase from '@/ui/links/LinkBase';
import { AlertDialog, Box, type VStack } from '@/universal-components';
import { MarketingBasicTile, StyledBasicTile } from './basicTiles';
import { type CardGroupRecord, MarketingCardGroup } from './MarketingCardGroup';
import {
  MarketingTile,
  type MarketingTileProps,
  type TermsPayload,
  TileSize,
  toPosition,
} from './MarketingTile';
import { tileShouldBeDisplayed } from './model/displayRules';

type TileGroupRecord = MarketingTileGroupsQuery['allMarketingTileGroups'][number];
type TileEntry = NonNullable<TileGroupRecord['tiles']>[number];
type ListProps = ComponentProps<typeof MarketingTileList>;

/**
 * The values must stay literal types, hence "as const": the switch in Entry compares them with
 * __typename to narrow an entry to the fields of its kind.
 */
export const MarketingTileGroupType = {
  MARKETING_TILE: 'MarketingTile',
  MARKETING_TILE_BASIC: 'MarketingTileBasic',
  MARKETING_TILE_PAIR: 'MarketingTilePair',
  MARKETING_TILE_QUAD: 'MarketingTileQuad',
  MARKETING_TILE_LIST: 'MarketingTileList',
} as const;

type TileProps = Pick<MarketingTileProps, 'onShowTermsModal' | 'hasBorder' | 'additionalPadding'> & {
  tile?: MarketingTileFragment | null;
  size: MarketingTileProps['tileSize'];
};

function Tile({ tile, size, ...props }: TileProps) {
  const time = useNow();
  // Covers a missing tile as well as one outside its day or hours, so a pair can hand over either
  // side unchecked. The time comes from a hook, which has to run before this return.
  if (!tile || !tileShouldBeDisplayed(tile.ruleSet, time)) return null;
  const { buttonAction, termsButton, backgroundImage } = tile;
  return (
    <MarketingTile
      {...props}
      id={tile._id}
      tileSize={size}
      typographyBlock={tile.textBlock?.localeRaw}
      backgroundImage={backgroundImage?.locale?.app}
      backgroundImageDescription={backgroundImage?.locale?.imageDescription}
      buttonText={buttonAction?.actionText?.locale ?? ''}
      buttonUrl={buttonAction?.actionUrl?.locale || buttonAction?.route || ''}
      buttonPosition={toPosition(tile.buttonAlignment ?? 'left')}
      termsText={tile.termsText?.localeRaw}
      termsButtonText={termsButton?.actionText?.locale || undefined}
      termsButtonUrl={termsButton?.actionUrl?.locale || undefined}
      textPosition={toPosition(tile.textAlignment ?? 'right')}
      hasLockedAspectRatio={tile.lockedAspectRatio || undefined}
      textColor={tile.textColor || undefined}
    />
  );
}

/**
 * Shared by the single basic tile and the quad, so both read the same fields. A missing title
 * becomes an empty string because the tile requires one.
 */
const toBasicProps = (tile: MarketingTileBasicFragment) => ({
  title: tile.marketingBasicTileTitle?.locale ?? '',
  description: tile.marketingBasicTileDescription?.localeRaw,
  image: tile.marketingBasicTileImage?.locale?.app,
  imageDescription: tile.marketingBasicTileImage?.locale?.imageDescription,
});

const Half = Box.withConfig({ flex: 1 });
/**
 * Tiles in here have a basis of 45%, so two take 90% of a row and a third, at 135%, wraps. Growing
 * then fills what is left: with three tiles, the last one stretches over its own row.
 */
const QuadTileContainer = Box.withConfig({
  flexDirection: 'row',
  flexWrap: 'wrap',
  justifyContent: 'center',
  gap: '3',
  width: 'full',
  maxWidth: '800px',
  alignSelf: 'center',
});

function Entry({
  entry,
  listProps,
  onShowTermsModal,
}: {
  entry: TileEntry;
  listProps?: ListProps;
  onShowTermsModal: (terms: TermsPayload) => void;
}) {
  // Both hooks run for every kind of entry, though few kinds use them, because hooks can't be
  // called conditionally inside the switch.
  const isMobile = useIsMobileBp();
  const newUI = useFlag(LaunchDarklyFlag.ENABLE_MY_CODE_NEW_UI);
  switch (entry.__typename) {
    case MarketingTileGroupType.MARKETING_TILE:
      return (
        <Tile
          tile={entry}
          size={isMobile ? TileSize.HALF : TileSize.FULL}
          onShowTermsModal={onShowTermsModal}
        />
      );
    case MarketingTileGroupType.MARKETING_TILE_BASIC:
      return <StyledBasicTile {...toBasicProps(entry)} newUI={newUI} />;
    // Both sides are half size at any width; the breakpoint decides just whether they stack or
    // share a row. In the row each side keeps its flex box, so when one tile is hidden the other
    // still takes half the width instead of spreading out.
    case MarketingTileGroupType.MARKETING_TILE_PAIR: {
      const left = <Tile tile={entry.left} size={TileSize.HALF} onShowTermsModal={onShowTermsModal} />;
      const right = <Tile tile={entry.right} size={TileSize.HALF} onShowTermsModal={onShowTermsModal} />;
      return isMobile ? (
        <>
          {left}
          {right}
        </>
      ) : (
        <Box flexDirection="row" gap="4">
          <Half>{left}</Half>
          <Half>{right}</Half>
        </Box>
      );
    }
    case MarketingTileGroupType.MARKETING_TILE_QUAD: {
      // Empty corners are dropped before layout, so the remaining tiles close up in reading order.
      // With none left, the result is false, which React renders as nothing, and no empty
      // container takes up a gap.
      const tiles = [entry.topLeft, entry.topRight, entry.bottomLeft, entry.bottomRight].filter(
        (tile) => tile !== null,
      );
      return (
        tiles.length > 0 && (
          <QuadTileContainer>
            {tiles.map((tile) => (
              <MarketingBasicTile
                key={tile._id}
                flexBasis="45%"
                flexGrow={1}
                flexShrink={1}
                {...toBasicProps(tile)}
              />
            ))}
          </QuadTileContainer>
        )
      );
    }
    case MarketingTileGroupType.MARKETING_TILE_LIST:
      return <MarketingTileList tiles={entry.tiles ?? []} {...listProps} />;
    // Content of a kind that this switch doesn't know is skipped, and the rest of the group still
    // renders.
    default:
      return null;
  }
}

/** Links close the dialog first, or it would cover the page that they open. */
const linkOptions = (closeDialog: () => void): Serializers => ({
  marks: {
    // A mark without an href or without children renders nothing, so toLinkTarget always gets a
    // non-empty address here.
    link: ({ value, children }) =>
      value?.href && children ? (
        <LinkBase isInline isUnderlined onPress={() => closeDialog()} {...toLinkTarget(value.href)}>
          {children}
        </LinkBase>
      ) : null,
  },
});

interface MarketingTileGroupProps {
  /**
   * Partial, because a record of either kind is accepted: tiles and Cards are each tested for
   * before use, and having neither makes the group render nothing.
   */
  item: Partial<TileGroupRecord & CardGroupRecord>;
  _marketingTileList?: ListProps;
  style?: ComponentProps<typeof VStack>;
}

/** A group of tiles or of cards, with one dialog for their terms. */
export function MarketingTileGroup({ item, _marketingTileList, style }: MarketingTileGroupProps) {
  // Holds the payload last asked for. It isn't cleared on closing; the next request replaces it.
  const [terms, setTerms] = useState<TermsPayload>({ heading: '', content: [] });
  const [TermsDialog, openTermsDialog, , closeTermsDialog] = useDialogModal({
    modalAppearanceEventMessage: 'Terms and Conditions',
  });
  // Has to stay below the hooks, as their number must not change between renders when an item
  // gains or loses its content. Empty arrays pass this test.
  if (!item.tiles && !item.Cards) return null;

  // The payload is stored along with the request to open, so the one dialog shows the terms of
  // whichever tile or card was pressed last.
  const onShowTermsModal = (payload: TermsPayload) => {
    setTerms(payload);
    openTermsDialog();
  };
  return (
    <Box gap="4" {...style}>
      <TermsDialog
        heading={terms.heading}
        bodyComponent={
          <AlertDialog.Body>
            <SanityBlockRenderer content={terms.content} serializers={linkOptions(closeTermsDialog)} />
          </AlertDialog.Body>
        }
      />
      <MarketingCardGroup doc={item} onShowTermsModal={onShowTermsModal} />
      {item.tiles?.map(
        (entry, index) =>
          entry && (
            <Entry
              key={index}
              entry={entry}
              listProps={_marketingTileList}
              onShowTermsModal={onShowTermsModal}
            />
          ),
      )}
    </Box>
  );
}
