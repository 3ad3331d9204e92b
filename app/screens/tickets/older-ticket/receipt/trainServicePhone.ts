import { splitStringByN } from '../../../../core/texts/splitStringByN';
import { buildSettings } from '../../../../platform/buildSettings';

const number = buildSettings.CUSTOMER_SERVICE_PHONE;

/** For the dialler. */
export const CUSTOMER_TAVO_TRAIN_SERVICE_TELEPHONE_NUMBER = `0047${number}`;
/** In pairs, as it is read. */
export const CUSTOMER_TAVO_TRAIN_SERVICE_TELEPHONE_NUMBER_DISPLAY_STRING = splitStringByN(number, 2);
