import type { Ref } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import type { Icon } from '@/shared/icons';

export interface MapCoordinate {
  latitude: number;
  longitude: number;
}

/** The visible area: centre and size, in degrees. */
export interface MapRegion extends MapCoordinate {
  latitudeDelta: number;
  longitudeDelta: number;
  animated?: boolean;
}

type StopLook = '' | '_FAVORITE' | '_NOT_SERVED' | '_REMOVED';

/** The stop of the current screen is active, all others are inactive. */
export type MarkerState = `ACTIVE${StopLook}` | `INACTIVE${StopLook}`;

export interface MapMarker {
  id: string;
  coordinate: MapCoordinate;
  state: MarkerState;
  /** Shown beside the marker. */
  label?: string;
  /** Draws attention to the marker. */
  animated?: boolean;
  calloutTitle?: string;
  calloutSubtitle?: string;
  showOnlyWhenZoomedIn?: boolean;
  /** Drawn above the point of a line at the same place. */
  showOnPearlcordMarker?: boolean;
}

export interface MapVehicle extends MapCoordinate {
  /** In degrees, clockwise from north. */
  heading: number;
  vehicleType: 'BUS' | 'TRAM';
}

/** Two circles of walking distance, with radii in metres. By default around the traveller. */
export interface MapDistanceCircles {
  shortDistanceRadius: number;
  longDistanceRadius: number;
  coordinate?: MapCoordinate;
}

export interface PearlCordMarker {
  coordinate: MapCoordinate;
  /** For a stop that a detour skips. */
  visual?: 'ALERT';
  hideFlagWhenZoomed?: boolean;
}

export type PearlCordLabel = { coordinate: MapCoordinate } & (
  | {
      type: 'PearlCordLineBoxLabel';
      label: string;
      backgroundColor: string;
      borderColor: string;
      textColor: string;
      image?: Icon;
    }
  | { type: 'PearlCordWalkingLabel' | 'PearlCordCyclingLabel'; label: string }
  | { type: 'PearlCordImageLabel'; image: Icon }
);

/** A line's course with its points, the flags at both ends and its label. */
export interface PearlCord {
  coordinates: MapCoordinate[];
  startMarker?: PearlCordMarker;
  endMarker?: PearlCordMarker;
  markers: PearlCordMarker[];
  tintColor: string;
  dotted?: boolean;
  directionArrows?: boolean;
  label?: PearlCordLabel;
}

export interface EdgePadding {
  top: number;
  bottom: number;
  left: number;
  right: number;
}

interface FitOptions {
  /** In points. */
  edgePadding?: EdgePadding;
  animated?: boolean;
}

export interface MapHandle {
  moveToRegion: (region: MapRegion) => void;
  fitToCoordinates: (coordinates: MapCoordinate[], options?: FitOptions) => void;
  /** Opens the callout of the marker. */
  showCallout: (markerId: string) => void;
}

export interface MapViewProps {
  ref?: Ref<MapHandle>;
  /** The area that is shown first. */
  region?: MapRegion;
  markers?: MapMarker[];
  pearlCords?: PearlCord[];
  vehicle?: MapVehicle;
  distanceCircles?: MapDistanceCircles;
  /** Joins markers that would overlap. */
  clusteringEnabled?: boolean;
  zoomEnabled?: boolean;
  showCompass?: boolean;
  /** If set, a press on a marker opens a callout with this button, which then calls the marker's `onPress`. */
  calloutButtonLabel?: string;
  /** The height in points of what covers the map's upper edge; callouts stay below it. */
  coveredAbove?: number;
  style?: StyleProp<ViewStyle>;
  /** Called at the start and after each movement. */
  onRegionChange?: (region: MapRegion) => void;
  onPanDrag?: () => void;
  onMarkerPressed?: (id: string) => void;
  onClusterPressed?: (stops: { id: string }[]) => void;
}

export interface NativeMapProps extends MapViewProps {
  currentLocationEnabled?: boolean;
  onZoomLevelChange?: (level: number) => void;
}
