interface Coordinate {
  latitude: number;
  longitude: number;
}

/** A map region that contains all positions. A padding of 0.5 adds half of their span on each side. */
export function getTaxiBoundingBoxOfCoordinatesWithPadding(
  positions: Coordinate[],
  latitudePadding: number,
  longitudePadding: number,
) {
  const [latitude, latitudeDelta] = getMiddleAndSpan(positions.map((position) => position.latitude));
  const [longitude, longitudeDelta] = getMiddleAndSpan(positions.map((position) => position.longitude));
  return {
    latitude,
    latitudeDelta: latitudeDelta + 2 * latitudeDelta * latitudePadding,
    longitude,
    longitudeDelta: longitudeDelta + 2 * longitudeDelta * longitudePadding,
  };
}

function getMiddleAndSpan(degrees: number[]): [middle: number, span: number] {
  const [largest, smallest] = [Math.max(...degrees), Math.min(...degrees)];
  return [(largest + smallest) * 0.5, largest - smallest];
}
