import { isUsingEnglishLanguage } from '../../../core/texts/currentLanguage';
import { buildSettings } from '../../../platform/buildSettings';

export type SeatMapMode = 'bus' | 'train';

const getAddress = (language: '/' | '/en/', mode: SeatMapMode) =>
  `${buildSettings.TAVO_NO_URL}${language}native-app/seat-app-integration?env=app&mode=${mode}`;

export const busSeatAppIntegrationBaseUrlNo = getAddress('/', 'bus');
export const busSeatAppIntegrationBaseUrlEn = getAddress('/en/', 'bus');
export const trainSeatAppIntegrationBaseUrlNo = getAddress('/', 'train');
export const trainSeatAppIntegrationBaseUrlEn = getAddress('/en/', 'train');

/** There is no Swedish version of the seat maps. */
export function getSeatAppUrl(mode: SeatMapMode): string {
  if (isUsingEnglishLanguage()) {
    return mode === 'bus' ? busSeatAppIntegrationBaseUrlEn : trainSeatAppIntegrationBaseUrlEn;
  }
  return mode === 'bus' ? busSeatAppIntegrationBaseUrlNo : trainSeatAppIntegrationBaseUrlNo;
}
