/*
 * Holds the notices that take the place of the favourites list or the editor when there is nothing
 * to show. They share one layout and differ in picture, texts and action.
 */
import { routes } from '@/core/navigation/routes';
import { DonutWithBiteSvg, HeartSimpleSvg } from '@/store-locator/components/store-list/illustrations';
import { TabNotice } from '../../components/past-lines/TabNotice';

export const LoggedOutEmptyState = () => (
  <TabNotice
    picture={<HeartSimpleSvg />}
    heading="unauthenticatedFavoritesHeader"
    text="unauthenticatedFavoritesSubtext"
    action={{ label: 'logIn', to: routes.signIn }}
  />
);

export const NoFavoritesEmptyState = () => (
  <TabNotice picture={<HeartSimpleSvg />} heading="noFavoritesHeader" text="noFavoritesSubheader" />
);

/**
 * Its action calls back to load again, where the other actions lead to another page.
 */
export const FavoritesFailed = ({ onRetry }: { onRetry: () => void }) => (
  <TabNotice
    picture={<DonutWithBiteSvg />}
    heading="favoritesFailed"
    action={{ label: 'tryAgain', onPress: onRetry }}
  />
);

/**
 * Leads back to the list, since trying again would not find a favourite that is gone.
 */
export const FavoriteNotFound = () => (
  <TabNotice
    picture={<HeartSimpleSvg />}
    heading="favoriteNotFound"
    action={{ label: 'yourFavorites', to: routes.favorites }}
  />
);
