import { favoriteTexts } from '../../travel/stations/favoriteTexts';
import type { Favorite } from '../user-account/api/favoritesApi';

export const getFavoriteTitle = ({ from, to }: Pick<Favorite, 'from' | 'to'>): string =>
  `${from.name} ${favoriteTexts('to')} ${to.name}`;
