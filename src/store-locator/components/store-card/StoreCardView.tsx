/*
 * Lays out a store card: the pressable details on one side, the icon buttons on the other.
 * `StoreCardView` turns the plain strings of `StoreDetails` into captions, an error and a note,
 * and `StoreCardDetails` arranges them and builds one label for screen readers. On the sign-up
 * page the same card works differently, because its heart then does what a press on the card does.
 */
import type { ReactNode } from 'react';
import { useIntl } from 'react-intl';
import { useLocationContext } from '@/core/navigation/location/locationContext';
import { routes } from '@/core/navigation/routes';
import { HStack, Icon } from '@/universal-components';
import { StoreCardActions } from './StoreCardActions';
import {
  Body2,
  Container,
  Halal,
  PrimaryText,
  StoreCardCaption,
  StoreCardError,
  StoreCardSeparator,
  StoreCardViewContainer,
  Subtitle2,
} from './storeCardParts';

/**
 * `openText` and `closedText` are alternatives. If both are given, the open text is shown.
 */
interface StoreDetails {
  title: string;
  distanceText?: string;
  openText?: string;
  closedText?: string;
  body?: string;
  errorMessage?: string;
  isHalal: boolean;
  /** The guest orders from it at present. */
  isCurrentStore?: boolean;
}

/**
 * Caption and error are nodes, from which no label can be read. Whoever changes one of them must
 * change the matching text as well.
 */
interface StoreCardDetailsProps {
  title: string;
  availability?: string;
  caption: ReactNode;
  body?: string;
  errorMessage?: ReactNode;
  /** What caption and error say, for a screen reader. */
  distanceText?: string;
  errorText?: string;
  /** Stands above the title. */
  note?: string;
  isSelected?: boolean;
  /**
   * Its presence makes the card a button. Without it the card is a plain group.
   */
  onPress?: () => void;
}

const headingLevel = { 'aria-level': 3 };

export function StoreCardDetails({
  title,
  availability,
  caption,
  body,
  errorMessage,
  distanceText,
  errorText,
  note,
  isSelected,
  onPress,
}: StoreCardDetailsProps) {
  // Empty parts are dropped before joining, so no stray commas are read out: title `Mill Road`,
  // distance `2 km` and nothing else give `Mill Road, 2 km`. `aria-expanded` is false for a closed
  // card but undefined for one that can't be pressed, which leaves the attribute out.
  return (
    <StoreCardViewContainer
      role={onPress ? 'button' : 'group'}
      aria-expanded={onPress && Boolean(isSelected)}
      accessibilityLabel={[note, title, availability, distanceText, body, errorText]
        .filter(Boolean)
        .join(', ')}
      dd-action-name={`${title} open accordion`}
      onPress={onPress}
    >
      {note ? (
        <HStack alignItems="center" space="1" mb="1">
          <Icon variant="checkFill" size="4" />
          <Body2 bold>{note}</Body2>
        </HStack>
      ) : null}
      {title ? <Subtitle2 {...headingLevel}>{title}</Subtitle2> : null}
      <HStack alignItems="center" flexWrap="wrap">
        {caption}
      </HStack>
      {body ? <Body2>{body}</Body2> : null}
      {errorMessage}
    </StoreCardViewContainer>
  );
}

interface StoreCardViewProps {
  storeDetails: StoreDetails;
  isFavorite?: boolean;
  isUpdatingFavorites?: boolean;
  isSelected?: boolean;
  onCardClick?: () => void;
  onDiagnosticsClick?: () => void;
  onFavoriteClick?: () => void;
}

export function StoreCardView({
  storeDetails,
  isFavorite = false,
  isUpdatingFavorites = false,
  isSelected,
  onCardClick,
  onDiagnosticsClick,
  onFavoriteClick,
}: StoreCardViewProps) {
  const { formatMessage } = useIntl();
  // During sign-up the cards are for choosing a favourite store.
  const isSigningUp = useLocationContext().location.pathname === routes.signUp;
  const { title, distanceText, openText, closedText, body, errorMessage, isHalal, isCurrentStore } =
    storeDetails;
  const halalTitle = formatMessage({ id: 'isHalalTitle' });

  // This is the end of the caption line, after the distance. The closed text has a style of its
  // own, `PrimaryText`, to set it apart from the open one.
  const status = (
    <>
      {isHalal && (
        <>
          <Halal title={halalTitle} />
          <Body2>{' • '}</Body2>
        </>
      )}
      {openText ? <Body2>{openText}</Body2> : <PrimaryText>{closedText}</PrimaryText>}
    </>
  );

  // On the sign-up page the heart gets `onCardClick`, so pressing it chooses the store and
  // `onFavoriteClick` is not used. The diagnostics button is dropped there. `isFavorite` sets the
  // icon, the label and the tracking name together, so they can't disagree.
  return (
    <Container>
      <StoreCardDetails
        title={title}
        availability={isHalal ? halalTitle : openText || closedText}
        caption={<StoreCardCaption prefix={distanceText} suffix={status} />}
        body={body}
        distanceText={distanceText}
        errorText={errorMessage}
        errorMessage={errorMessage ? <StoreCardError message={errorMessage} /> : undefined}
        note={isCurrentStore ? formatMessage({ id: 'storeLocatorCurrentStore' }) : undefined}
        isSelected={isSelected}
        onPress={onCardClick}
      />
      <StoreCardSeparator />
      <StoreCardActions
        isFavorite={isFavorite}
        favoriteIcon={isFavorite ? 'favoriteFill' : 'favorite'}
        isUpdatingFavorites={isUpdatingFavorites}
        onDiagnosticsClick={isSigningUp ? undefined : onDiagnosticsClick}
        onFavoritesClick={isSigningUp ? onCardClick : onFavoriteClick}
        dd-action-name={`${title} ${isFavorite ? 'unfavorite' : 'favorite'}`}
      />
    </Container>
  );
}
