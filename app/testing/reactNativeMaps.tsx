import { type ReactNode, type Ref, useImperativeHandle } from 'react';
import { View } from 'react-native';

interface NativeProps {
  ref?: Ref<object>;
  children?: ReactNode;
}

/** The camera movements that the app has requested. */
export const cameraMoves: object[] = [];

/**
 * Mocks react-native-maps, which needs a phone. Renders markers and lines with the props that the native map would get.
 */
export default function MapView({ ref, children, ...props }: NativeProps) {
  useImperativeHandle(ref, () => ({ animateToRegion: (region: object) => cameraMoves.push(region) }), []);
  return (
    <View testID="map" {...props}>
      {children}
    </View>
  );
}

export function Marker({ ref, ...props }: NativeProps) {
  useImperativeHandle(ref, () => ({ redraw: () => {} }), []);
  return <View testID="marker" {...props} />;
}

export const Polyline = (props: object) => <View testID="line" {...props} />;
export const Circle = (props: object) => <View testID="circle" {...props} />;
