import type { ReactNode, Ref } from 'react';

/** In degrees. */
export interface LatLng {
  lat: number;
  lng: number;
}

export interface MapCamera {
  center: LatLng;
  /** The camera's altitude in metres on iOS, the zoom level elsewhere. */
  zoom: number;
}

/** Calls made before the map has been laid out are carried out afterwards. */
export interface MapHandle {
  panTo: (center: LatLng) => void;
  fitTo: (points: LatLng[]) => void;
  getCamera: () => Promise<MapCamera | undefined>;
}

export interface MapViewProps {
  ref?: Ref<MapHandle>;
  /** The view at the start. `level` (Android) or `altitude` (iOS) is used instead of the deltas if given. */
  initialView: { center: LatLng; latDelta: number; lngDelta: number; level?: number; altitude?: number };
  /** False for a map that is only looked at. */
  isInteractive?: boolean;
  isDark?: boolean;
  /** For names on the browser's map. */
  fontFamily?: string;
  /** For screen readers. */
  labels: { map: string; zoomIn: string; zoomOut: string };
  /** The view has come to rest, whoever moved it. */
  onCameraChange?: (camera: MapCamera) => void;
  /** The guest has moved the map. */
  onDragEnd?: () => void;
  /** A press beside the pins. */
  onPress?: () => void;
  /** The pins. */
  children?: ReactNode;
  testID?: string;
}

export interface MapPinProps {
  location: LatLng;
  /** The point of the drawing that stands on the location. */
  anchor?: 'center' | 'bottom';
  zIndex?: number;
  label?: string;
  onPress?: () => void;
  /** A key for the pin's appearance. Phones draw a pin once and again only when this changes. */
  look?: string;
  children: ReactNode;
  testID?: string;
}

/** The room that `fitTo` leaves around its points; a pin stands above its place. */
export const FIT_PADDING = { top: 72, right: 48, bottom: 32, left: 48 };
