import { stationTexts } from '../../travel/stations/stationTexts';
import type { Favorite } from './favoritesApi';

export const getFavoriteTitle = ({ from, to }: Pick<Favorite, 'from' | 'to'>): string =>
  `${from.name} ${stationTexts('to')} ${to.name}`;
