/*
 * Shows the map in a browser as a canvas with marker elements above it, both inside one clipped
 * frame. `LiveMap` owns the camera and draws, `followHand` feeds it gestures from the frame, and
 * each `MarkerView` gets the same map. Camera changes leave through `onMove` without any state
 * being set here, so moving the map doesn't by itself render this component.
 */
import { useCallback, useImperativeHandle, useLayoutEffect, useRef, useState } from 'react';
import { View } from 'react-native';

import { followHand } from './gestures';
import { LiveMap } from './liveMap';
import { MarkerView } from './MarkerView';
import type { MapAbility } from './types';

export type { Camera, MapHandle, Marker, MarkerLook } from './types';

/** A map of the app's own: no page of the browser build asks another service for its land. */
export const MapView = (({ ref, firstCamera, markers, onMarkerPress, onPress, onMove, style }) => {
  const frame = useRef<HTMLDivElement>(null);
  const canvas = useRef<HTMLCanvasElement>(null);
  // Made once, on the first render; a later `firstCamera` is ignored.
  const [map] = useState(() => new LiveMap(firstCamera));
  useImperativeHandle(ref, () => ({ moveTo: (camera, duration) => map.moveTo(camera, duration) }));

  // Lets the effect below run once for the map and still call the newest callbacks.
  const latest = useRef({ onMove, onMarkerPress });
  useLayoutEffect(() => {
    latest.current = { onMove, onMarkerPress };
  });
  const pressMarker = useCallback((id: string) => latest.current.onMarkerPress(id), []);
  useLayoutEffect(() => {
    map.onMove = (camera, isByHand) => latest.current.onMove(camera, isByHand);
    // Both return what ends them, so unmounting removes the listeners and stops a running flight.
    const ends = [map.drawOn(canvas.current!), followHand(frame.current!, map)];
    return () => ends.forEach((end) => end());
  }, [map]);

  return (
    <View style={style}>
      <div ref={frame} style={styles.frame}>
        <canvas ref={canvas} style={styles.land} onClick={onPress} />
        {markers.map((marker) => (
          <MarkerView key={marker.id} {...marker} map={map} onPress={pressMarker} />
        ))}
      </div>
    </View>
  );
}) satisfies MapAbility as MapAbility;

const styles = {
  frame: {
    position: 'absolute',
    inset: 0,
    // With "hidden" a browser would still scroll to a marker that has the focus.
    overflow: 'clip',
    touchAction: 'none',
    userSelect: 'none',
  },
  land: { position: 'absolute', inset: 0, width: '100%', height: '100%' },
} as const;
