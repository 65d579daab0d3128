/*
 * Shows a promotion as a picture with words, a button and a terms link on top. MarketingTile works
 * out the colour and height, and its open function serves both the words and the button.
 * ButtonContainer receives the whole tile and arranges the lower row, depending on whether it has
 * a button, terms or both. Terms lead either to a link or, through onShowTermsModal, to a dialog
 * owned by the caller.
 */
import type { ComponentProps } from 'react';
import { useIntl } from 'react-intl';
import { toLinkTarget } from '@/content/model/contentLink';
import { HorizontalPosition, TypographyBlock } from '@/content/TypographyBlock';
import { CustomEventNames, EventTypes, useMParticleContext } from '@/core/analytics/analyticsContext';
import { emitEvent } from '@/core/events/eventBus';
import { AppEventName } from '@/core/events/eventNames';
import ActionButton, { ActionButtonSizes, ActionButtonVariants } from '@/ui/buttons/ActionButton';
import Styles from '@/ui/legacy-styles/styles';
import { useFollowLink } from '@/ui/links/useFollowLink';
import type { ContentImage } from '@/ui/picture/imageAsset';
import Picture from '@/ui/picture/Picture';
import { Box, HStack, Pressable, Text } from '@/universal-components';

export const TileSize = { FULL: 'full', HALF: 'half' } as const;
export const Direction = { DEFAULT: 'row', REVERSE: 'row-reverse' } as const;

type Position = (typeof HorizontalPosition)[keyof typeof HorizontalPosition];

/**
 * Ignores case in the alignment, so 'LEFT' matches 'left'. An unknown word gives undefined, which
 * lets a default position apply.
 */
export const toPosition = (alignment: string) =>
  Object.values(HorizontalPosition).find((position) => position === alignment.toLowerCase());

export interface TermsPayload {
  heading: string;
  content: unknown;
}

export interface MarketingTileProps {
  id?: string;
  buttonUrl?: string;
  buttonText?: string;
  buttonPosition?: Position;
  buttonVariant?: ActionButtonVariants;
  backgroundImage?: ContentImage | null;
  backgroundImageDescription?: string | null;
  tileSize?: (typeof TileSize)[keyof typeof TileSize];
  typographyBlock?: unknown;
  textPosition?: Position;
  /** A name of the legacy colour table. */
  textColor?: string;
  termsButtonText?: string;
  termsButtonUrl?: string;
  termsText?: unknown;
  onShowTermsModal?: (terms: TermsPayload) => void;
  hasBoxShadow?: boolean;
  hasBorder?: boolean;
  /**
   * Leaves out the fixed height and fits the whole picture instead.
   */
  hasLockedAspectRatio?: boolean;
  additionalPadding?: ComponentProps<typeof Box>['p'];
}

const HEIGHTS = { full: '266px', half: '300px' };
const JUSTIFIED = { left: 'flex-start', center: 'center', right: 'flex-end' } as const;

/**
 * The name is an arbitrary string, so the entry is read as unknown and checked. A missing name, an
 * empty value or an entry that isn't a string gives black.
 */
function toColor(name: string) {
  const color: unknown = Reflect.get(Styles.color, name);
  return typeof color === 'string' && color ? color : Styles.color.black;
}

function ButtonContainer({
  tile,
  color,
  onOpen,
}: {
  tile: MarketingTileProps;
  color: string;
  onOpen: () => void;
}) {
  // These defaults replace undefined only.
  const {
    buttonText,
    buttonPosition = HorizontalPosition.LEFT,
    buttonVariant = ActionButtonVariants.PRIMARY,
    termsText,
  } = tile;
  const { formatMessage } = useIntl();
  const followLink = useFollowLink();
  // A URL of nothing but spaces becomes empty and counts as missing, so the terms text can still
  // be used.
  const termsUrl = tile.termsButtonUrl?.trim();
  const hasTerms = Boolean(termsUrl || termsText);
  // With both present, they move to opposite ends of the row, and a button position of right
  // reverses the row so that the button ends up there. One alone simply follows buttonPosition.
  const hasBoth = hasTerms && Boolean(buttonText);
  const heading = tile.termsButtonText || formatMessage({ id: 'termsConditions' });
  // A URL wins over the text. Without one, the dialog opens only if the caller passed
  // onShowTermsModal.
  const showTerms = () =>
    termsUrl ? followLink(toLinkTarget(termsUrl)) : tile.onShowTermsModal?.({ heading, content: termsText });

  // The row itself takes no touches, only its children do, so the space between them doesn't block
  // what lies underneath. Black terms get a pale plate behind them to stay readable on a dark
  // picture.
  return (
    <HStack
      pointerEvents="box-none"
      alignItems="center"
      flexWrap="wrap"
      gap="2"
      justifyContent={hasBoth ? 'space-between' : JUSTIFIED[buttonPosition]}
      flexDirection={
        hasBoth && buttonPosition === HorizontalPosition.RIGHT ? Direction.REVERSE : Direction.DEFAULT
      }
    >
      {buttonText ? (
        <ActionButton size={ActionButtonSizes.SMALL} variant={buttonVariant} skipLogEvent onPress={onOpen}>
          {buttonText}
        </ActionButton>
      ) : null}
      {hasTerms && (
        <Pressable accessibilityRole="button" minHeight="44px" justifyContent="center" onPress={showTerms}>
          <Text
            variant="copyTwo"
            color={color}
            {...(color === Styles.color.black && {
              bg: 'rgba(255, 255, 255, 0.85)',
              px: '2',
              py: '1',
              rounded: 'full',
            })}
          >{`*${heading}`}</Text>
        </Pressable>
      )}
    </HStack>
  );
}

/** A promotion: words and a button over a picture. */
export function MarketingTile(tile: MarketingTileProps) {
  const {
    id,
    buttonUrl = '',
    tileSize = TileSize.FULL,
    hasLockedAspectRatio = false,
    textColor = 'black',
  } = tile;
  const { logEvent } = useMParticleContext();
  const followLink = useFollowLink();
  const color = toColor(textColor);
  const isHalf = tileSize === TileSize.HALF;
  // A full tile is 266px high and a half one 300px. With a locked ratio the height is undefined,
  // and the picture then gets no explicit width or height either.
  const height = hasLockedAspectRatio ? undefined : HEIGHTS[tileSize];

  // The words and the button share this function, so a press on either logs the same event with
  // the tile's id and URL before the link is followed.
  const open = () => {
    logEvent(CustomEventNames.MARKETING_TILE_CLICK, EventTypes.Navigation, {
      'Marketing Tile ID': id,
      'Marketing Tile URL': buttonUrl,
    });
    followLink(toLinkTarget(buttonUrl));
  };

  // The link has a label of its own only when there is no typography block: the picture's
  // description then stands in for the words. A half tile without a locked ratio asks for 3.4
  // times the resolution.
  return (
    <Box
      width="full"
      height={height}
      p={tile.additionalPadding}
      bg={Styles.color.white}
      rounded={16}
      overflow="hidden"
      borderWidth={tile.hasBorder ? 2 : 0}
      shadow={tile.hasBoxShadow ? 2 : undefined}
      testID="marketing-tile"
    >
      <Picture
        image={tile.backgroundImage}
        alt={tile.backgroundImageDescription ?? ''}
        {...(height && { width: '100%', height })}
        objectFitContain={hasLockedAspectRatio}
        resolutionMultiplier={isHalf && !hasLockedAspectRatio ? 3.4 : 1}
        onImageLoaded={() => emitEvent(AppEventName.MARKETING_IMAGE_LOADED)}
      >
        <Box flexGrow={1} justifyContent="space-between" p={isHalf ? '4' : '8'}>
          {/* The buttons stand outside this link, because screen readers can't reach a button inside one. */}
          <Pressable
            flexGrow={1}
            accessibilityRole="link"
            accessibilityLabel={tile.typographyBlock ? undefined : (tile.backgroundImageDescription ?? '')}
            onPress={open}
          >
            {tile.typographyBlock ? (
              <TypographyBlock
                content={tile.typographyBlock}
                color={color}
                // Larger text would run into the picture.
                maxFontSizeMultiplier={1.1}
                horizontalPosition={tile.textPosition}
              />
            ) : null}
          </Pressable>
          <ButtonContainer tile={tile} color={color} onOpen={open} />
        </Box>
      </Picture>
    </Box>
  );
}
