import { type Call, HttpError, type Routes } from '../router.ts';
import { drawTile, type TileLook } from './drawTile.ts';

const LAST_ZOOM = 19;

/** The background of maps in browsers. Phones use their own. */
function serveTile({ params }: Call, look: TileLook) {
  const [zoom, x, y] = [params.zoom, params.x, params.y].map(Number) as [number, number, number];
  const isTile = [zoom, x, y].every(Number.isInteger) && zoom >= 0 && zoom <= LAST_ZOOM;
  if (!isTile) throw new HttpError(404, 'There is no such tile');
  const headers = { 'Content-Type': 'image/svg+xml', 'Cache-Control': 'max-age=3600' };
  return { html: drawTile({ zoom, x, y }, look), headers };
}

export const tileRoutes: Routes = {
  'GET /location/tiles/map/:zoom/:x/:y': (call) => serveTile(call, 'map'),
  'GET /location/tiles/satellite/:zoom/:x/:y': (call) => serveTile(call, 'satellite'),
};
