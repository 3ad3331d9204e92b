import type { LatLngExpression, Marker, Polyline } from 'leaflet';
import { useContext, useEffect, useEffectEvent, useLayoutEffect, useRef, useState } from 'react';
import { createPortal } from 'react-dom';
import { LeafletContext } from './LeafletContext';
import type { Coordinate, MapDiscProps, MapLineProps, MapPinProps } from './mapTypes';

const toLatLng = ({ latitude, longitude }: Coordinate): LatLngExpression => [latitude, longitude];

const doNothing = () => {};

/** Does nothing: browsers redraw changed content by themselves. */
export const useRedrawPin = (): (() => void) => doNothing;

/** Height of a callout above its pin, in points. */
const CALLOUT_ROOM = 90;

/** More than the map's height, because Leaflet adds a pin's vertical position to its z-index. */
const LAYER = 10_000;

export function MapPin({
  coordinate,
  anchor = { x: 0.5, y: 0.5 },
  zIndex = 0,
  title,
  description,
  ...props
}: MapPinProps) {
  const context = useContext(LeafletContext);
  const [view] = useState(() => document.createElement('div'));
  const [pin, setPin] = useState<Marker>();
  const press = useEffectEvent(() => props.onPress?.());
  const pressCallout = useEffectEvent(() => props.onCalloutPress?.());
  const { latitude, longitude } = coordinate;
  const getStart = useEffectEvent(() => toLatLng(coordinate));
  const isPressable = props.onPress !== undefined || title !== undefined;

  // Doesn't depend on the coordinate: the pin is moved, not created again.
  useLayoutEffect(() => {
    if (!context) return;
    const { leaflet, map } = context;
    const icon = leaflet.divIcon({ className: '', html: view, iconSize: [0, 0] });
    const created = leaflet.marker(getStart(), { icon, keyboard: false, interactive: isPressable });
    created.on('click', () => press());
    created.on('popupopen', ({ popup }) => {
      const room = leaflet
        .point(popup.getElement()?.offsetWidth ?? 0, 2 * CALLOUT_ROOM)
        .divideBy(2)
        .add([10, 10]);
      map.panInside(created.getLatLng(), { padding: room });
    });
    created.addTo(map);
    setPin(created);
    return () => void created.remove();
  }, [context, view, isPressable]);

  useLayoutEffect(() => void pin?.setLatLng([latitude, longitude]), [pin, latitude, longitude]);
  useLayoutEffect(() => void pin?.setZIndexOffset(zIndex * LAYER), [pin, zIndex]);
  useLayoutEffect(() => {
    view.style.transform = `translate(${-100 * anchor.x}%, ${-100 * anchor.y}%)`;
  }, [view, anchor.x, anchor.y]);

  useEffect(() => {
    if (!pin || title === undefined) return void pin?.unbindPopup();
    const text = createCallout(title, description, () => pressCallout());
    // Keeps an open callout open and only changes its text.
    if (pin.getPopup()) pin.setPopupContent(text);
    else pin.bindPopup(text, { closeButton: false, autoPan: false, offset: [0, -8] });
  }, [pin, title, description]);

  return createPortal(props.children, view);
}

function createCallout(title: string, description: string | undefined, onPress: () => void): HTMLElement {
  const callout = document.createElement('div');
  const heading = document.createElement('strong');
  heading.textContent = title;
  callout.append(heading, description ?? '');
  callout.addEventListener('click', onPress);
  return callout;
}

export function MapLine({ coordinates, color, width, dashPattern, onPress }: MapLineProps) {
  const context = useContext(LeafletContext);
  const line = useRef<Polyline>(undefined);
  const press = useEffectEvent(() => onPress?.());
  const isPressable = onPress !== undefined;
  const dashArray = dashPattern?.join(' ');
  useLayoutEffect(() => {
    if (!context) return;
    const { leaflet, map } = context;
    const created = leaflet.polyline([], { interactive: isPressable, bubblingMouseEvents: false });
    created.on('click', () => press());
    line.current = created.addTo(map);
    return () => void created.remove();
  }, [context, isPressable]);
  // Also runs when the line has been created again.
  useLayoutEffect(() => void line.current?.setLatLngs(coordinates.map(toLatLng)), [coordinates, context, isPressable]);
  useLayoutEffect(() => {
    line.current?.setStyle({ color, weight: width, opacity: 1, dashArray });
  }, [color, width, dashArray, context, isPressable]);
  return null;
}

export function MapDisc({ center: { latitude, longitude }, radius, color }: MapDiscProps) {
  const context = useContext(LeafletContext);
  useLayoutEffect(() => {
    if (!context) return;
    const { leaflet, map } = context;
    const disc = leaflet
      .circle([latitude, longitude], { radius, color, fillOpacity: 1, interactive: false })
      .addTo(map);
    return () => void disc.remove();
  }, [context, latitude, longitude, radius, color]);
  return null;
}
