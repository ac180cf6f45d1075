/*
 * Shows the map through the native Naver view, with one overlay for each marker. Presses and
 * camera changes come back through the callbacks in the props, and `moveTo` on the ref animates
 * the native camera. The native view holds the camera itself: `firstCamera` is only where it
 * begins, and the zoom reported when an event carries none.
 */
import {
  NaverMapMarkerOverlay,
  NaverMapView,
  type NaverMapViewRef,
} from '@mj-studio/react-native-naver-map';
import { memo, useCallback, useImperativeHandle, useLayoutEffect, useRef } from 'react';

import type { MapAbility, Marker } from './types';

export type { Camera, MapHandle, Marker, MarkerLook } from './types';

/** Each change of a marker crosses over to the map: only those that say something else do. */
const MarkerOverlay = memo(function MarkerOverlay({
  id,
  latitude,
  longitude,
  look: { picture, width, height, text: textLook },
  text = '',
  onPress,
}: Marker & { onPress: (id: string) => void }) {
  return (
    <NaverMapMarkerOverlay
      latitude={latitude}
      longitude={longitude}
      image={picture as number}
      width={width}
      height={height}
      anchor={bottom}
      caption={
        textLook && {
          // What is missing here may end the app on Android.
          text,
          color: textLook.color,
          haloColor: textLook.halo,
          textSize: textLook.size,
          offset: textLook.offset ?? 0,
          minZoom: textLook.minZoom ?? 0,
          // Each word on a line of its own.
          requestedWidth: 1,
        }
      }
      onTap={() => onPress(id)}
    />
  );
});

/**
 * Markers are spread into single props, so `memo` compares each value, and `look` by identity. A
 * new but equal `look` object would draw its marker again.
 */
export const MapView = (({ ref, firstCamera, markers, onMarkerPress, onPress, onMove, style }) => {
  const map = useRef<NaverMapViewRef>(null);
  useImperativeHandle(ref, () => ({
    moveTo: (camera, duration) => map.current?.animateCameraTo({ ...camera, duration }),
  }));
  // Holds the newest callback, so that `pressMarker` can stay the same function for good. Passing
  // `onMarkerPress` on directly would let a new function from the parent render every overlay
  // again.
  const latestPress = useRef(onMarkerPress);
  useLayoutEffect(() => {
    latestPress.current = onMarkerPress;
  });
  const pressMarker = useCallback((id: string) => latestPress.current(id), []);
  return (
    <NaverMapView
      ref={map}
      style={style}
      initialCamera={firstCamera}
      isExtentBoundedInKorea
      minZoom={5}
      layerGroups={noLayers}
      isShowCompass={false}
      isShowZoomControls={false}
      isShowLocationButton={false}
      isShowScaleBar
      isShowIndoorLevelPicker
      logoAlign="TopLeft"
      logoMargin={belowBar}
      onTapMap={onPress}
      onCameraChanged={({ latitude, longitude, zoom = firstCamera.zoom, reason }) =>
        onMove({ latitude, longitude, zoom }, reason === 'Gesture')
      }
    >
      {markers.map((marker) => (
        <MarkerOverlay key={marker.id} {...marker} onPress={pressMarker} />
      ))}
    </NaverMapView>
  );
}) satisfies MapAbility as MapAbility;

/**
 * In shares of the picture: half its width and its full height, so the middle of the lower edge
 * stands on the place.
 */
const bottom = { x: 0.5, y: 1 };
const belowBar = { left: 5, top: 60 };
const noLayers = {
  BUILDING: false,
  BICYCLE: false,
  CADASTRAL: false,
  MOUNTAIN: false,
  TRAFFIC: false,
  TRANSIT: false,
};
