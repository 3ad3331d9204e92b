import { type ReactNode, type Ref, useImperativeHandle } from 'react';
import { View } from 'react-native';

interface NativeProps {
  ref?: Ref<object>;
  children?: ReactNode;
}

/** The moves that the app has asked of its maps. */
export const cameraMoves: object[] = [];

/** Plays react-native-maps, which needs a phone's map: draws what stands on it, with the properties that the phone would get. */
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
