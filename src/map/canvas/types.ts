import type { Ref } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import type { Icon } from '@/shared/icons';

export interface MapCoordinate {
  latitude: number;
  longitude: number;
}

/** The visible area: its centre and how far it reaches, in degrees. */
export interface MapRegion extends MapCoordinate {
  latitudeDelta: number;
  longitudeDelta: number;
  animated?: boolean;
}

type StopLook = '' | '_FAVORITE' | '_NOT_SERVED' | '_REMOVED';

/** The stop that a screen is about is active, every other one is not. */
export type MarkerState = `ACTIVE${StopLook}` | `INACTIVE${StopLook}`;

export interface MapMarker {
  id: string;
  coordinate: MapCoordinate;
  state: MarkerState;
  /** A short text beside the marker. */
  label?: string;
  /** Emphasised. */
  animated?: boolean;
  calloutTitle?: string;
  calloutSubtitle?: string;
  showOnlyWhenZoomedIn?: boolean;
  /** Stands over the point of a cord at the same place. */
  showOnPearlcordMarker?: boolean;
}

export interface MapVehicle extends MapCoordinate {
  /** In degrees, clockwise from north. */
  heading: number;
  vehicleType: 'BUS' | 'TRAM';
}

/** Two circles of walking distance, their radii in metres. Without a centre they surround the traveller. */
export interface MapDistanceCircles {
  shortDistanceRadius: number;
  longDistanceRadius: number;
  coordinate?: MapCoordinate;
}

export interface PearlCordMarker {
  coordinate: MapCoordinate;
  /** A stop that a detour leaves out. */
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

/** One line on the map with its points, its flags at both ends and its label. */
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

export interface FitOptions {
  /** In points. */
  edgePadding?: EdgePadding;
  animated?: boolean;
}

export interface MapHandle {
  moveToRegion: (region: MapRegion) => void;
  fitToCoordinates: (coordinates: MapCoordinate[], options?: FitOptions) => void;
  /** Opens the callout of the marker with this id. */
  showCallout: (markerId: string) => void;
}

export interface MapViewProps {
  ref?: Ref<MapHandle>;
  /** The area shown first. */
  region?: MapRegion;
  markers?: MapMarker[];
  pearlCords?: PearlCord[];
  vehicle?: MapVehicle;
  distanceCircles?: MapDistanceCircles;
  /** Markers that would overlap become one. */
  clusteringEnabled?: boolean;
  zoomEnabled?: boolean;
  showCompass?: boolean;
  /** With it a press on a marker opens its callout, and this button in it presses the marker. */
  calloutButtonLabel?: string;
  /** In points: what lies over the map's upper edge, where a callout would not be seen. */
  coveredAbove?: number;
  style?: StyleProp<ViewStyle>;
  /** The visible area: when the map first shows, and after each movement. */
  onRegionChange?: (region: MapRegion) => void;
  onPanDrag?: () => void;
  onMarkerPressed?: (id: string) => void;
  onClusterPressed?: (stops: { id: string }[]) => void;
}

export interface NativeMapProps extends MapViewProps {
  currentLocationEnabled?: boolean;
  onZoomLevelChange?: (level: number) => void;
}
