import { canOpenAddress } from '../../../platform/canOpenAddress';

/** Whether the Vipps app is installed. */
export const canOpenVipps = (): Promise<boolean> => canOpenAddress('vipps://');
