import type { FunctionComponent, Ref } from 'react';
import type { ImageSourcePropType, StyleProp, ViewStyle } from 'react-native';

export interface Coordinate {
  latitude: number;
  longitude: number;
}

export interface Camera extends Coordinate {
  /** The whole world is 512 wide at 0, and twice as wide with each step. */
  zoom: number;
}

/** How markers of one kind are drawn. */
export interface MarkerLook {
  /** Its lower edge stands on the place. */
  picture: ImageSourcePropType;
  width: number;
  height: number;
  /** Of the text below the picture. */
  text?: {
    color: string;
    halo?: string;
    size: number;
    /** Below 0 it moves up, into the picture. */
    offset?: number;
    /** Further away the text is hidden. */
    minZoom?: number;
  };
}

export interface Marker extends Coordinate {
  id: string;
  /** The same object for all that look the same. */
  look: MarkerLook;
  text?: string;
  /** What it is, for those who can't see it. */
  label: string;
}

export interface MapHandle {
  /** The map goes there by itself, in so many milliseconds. */
  moveTo(camera: Camera, duration?: number): void;
}

export interface MapProps {
  ref?: Ref<MapHandle>;
  /** Where the map begins; another one changes nothing. */
  firstCamera: Camera;
  markers: readonly Marker[];
  onMarkerPress: (id: string) => void;
  /** A press beside all markers. */
  onPress: () => void;
  /** Told many times while the map moves. */
  onMove: (camera: Camera, isByHand: boolean) => void;
  style?: StyleProp<ViewStyle>;
}

export type MapAbility = FunctionComponent<MapProps>;
