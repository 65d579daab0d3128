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

/** What is asked before the map has its size is done as soon as it has. */
export interface MapHandle {
  panTo: (center: LatLng) => void;
  fitTo: (points: LatLng[]) => void;
  getCamera: () => Promise<MapCamera | undefined>;
}

export interface MapViewProps {
  ref?: Ref<MapHandle>;
  /** What is seen at first. A level or an altitude, on its platform, replaces the spans. */
  initialView: { center: LatLng; latDelta: number; lngDelta: number; level?: number; altitude?: number };
  /** False for a map that is only looked at. */
  isInteractive?: boolean;
  isDark?: boolean;
  /** For the names on the browser's map. */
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
  /** Names the drawing. Phones take one picture of it, and another only when this changes. */
  look?: string;
  children: ReactNode;
  testID?: string;
}

/** The room that `fitTo` leaves around its points; a pin stands above its place. */
export const FIT_PADDING = { top: 72, right: 48, bottom: 32, left: 48 };
