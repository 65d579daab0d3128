/*
 * Turns a caller's request for a marker into the record that the map stores and draws. The kind of
 * marker decides three things: its drawing, whether it can be pressed, and how its key is formed.
 * The key is what makes a later marker replace an earlier one.
 */
import type { ComponentType, ReactElement } from 'react';
import type { Coordinates } from '../../model/distance';
import {
  DestinationMarker,
  DriverMarker,
  StoreActiveMarker,
  StoreMarker,
  StoreMarkerDisabled,
  StoreMarkerFavClosed,
  StoreMarkerFavorite,
  UserMarker,
} from './markerDrawings';

export const MarkerTypes = {
  User: 'user',
  /** A store that takes orders now. */
  StoreActive: 'storeActive',
  /** The store in focus. */
  StoreInActive: 'storeInActive',
  StoreDisabled: 'storeDisabled',
  StoreFavOpen: 'storeFavOpen',
  StoreFavClosed: 'storeFavClosed',
  Destination: 'destination',
  Driver: 'driver',
} as const;
/**
 * The type shares its name with the constant and is a union of its values, so a plain 'user' is
 * accepted as well.
 */
export type MarkerTypes = (typeof MarkerTypes)[keyof typeof MarkerTypes];

export interface MarkerInput {
  type: MarkerTypes;
  location: Coordinates;
  onPress?: () => void;
  /** For screen readers, such as the store's name; the kind is named without one. */
  label?: string;
}

export interface MarkerRecord extends MarkerInput {
  key: string;
  icon: ReactElement;
  preventMarkerPress: boolean;
}

/**
 * The names cross here: `storeInActive` gets the large pin of `StoreActiveMarker`, while
 * `storeActive` gets the small red dot.
 */
const drawings: Record<MarkerTypes, ComponentType> = {
  user: UserMarker,
  storeActive: StoreMarker,
  storeInActive: StoreActiveMarker,
  storeDisabled: StoreMarkerDisabled,
  storeFavOpen: StoreMarkerFavorite,
  storeFavClosed: StoreMarkerFavClosed,
  destination: DestinationMarker,
  driver: DriverMarker,
};

export function deriveMarkerIcon(type: MarkerTypes) {
  const Drawing = drawings[type];
  // Guards against values that slip past the type check, such as a kind taken from outside data.
  if (!Drawing) throw new Error(`Unsupported type: ${type}`);
  return <Drawing />;
}

/** A map shows at most one marker of these kinds. */
export const checkSingleUseMarker = (type: MarkerTypes) =>
  type === MarkerTypes.User || type === MarkerTypes.Driver || type === MarkerTypes.Destination;

/**
 * A store at 43.6, -79.4 gets the key "43.6-79.4". The kind is left out, so a store that becomes a
 * favourite replaces its old marker; a single-use kind is its own key, so a new location moves it.
 */
export const getKeyForMarkerInput = ({ type, location }: MarkerInput, isSingleUse: boolean) =>
  isSingleUse ? type : `${location.lat}${location.lng}`;

export function generateMarker(input: MarkerInput): MarkerRecord {
  const isSingleUse = checkSingleUseMarker(input.type);
  return {
    ...input,
    key: getKeyForMarkerInput(input, isSingleUse),
    icon: deriveMarkerIcon(input.type),
    preventMarkerPress: isSingleUse,
  };
}
