import type { ColorName } from '../../../design-system/theme';
import { fillrateTexts } from './fillrateTexts';

/** How full a train, a train set or a carriage usually is. */
export const FillrateLevel = { CLOSED: 0, LOW: 1, MEDIUM: 2, HIGH: 3 } as const;

type Text = Exclude<Parameters<typeof fillrateTexts>[0], undefined>;

interface Grade {
  /** The text for the whole train. */
  train?: Text;
  vehicleSet: Text;
  color: ColorName;
}

const GRADES: Record<number, Grade | undefined> = {
  [FillrateLevel.CLOSED]: { vehicleSet: 'fillrate_closed', color: 'lightGrey' },
  [FillrateLevel.LOW]: { train: 'fillrate_low_occupation', vehicleSet: 'available_seats', color: 'primaryGreen' },
  [FillrateLevel.MEDIUM]: { train: 'fillrate_medium_occupation', vehicleSet: 'pretty_full', color: 'pumpkin' },
  [FillrateLevel.HIGH]: { train: 'fillrate_high_occupation', vehicleSet: 'only_standing_room', color: 'brightRed' },
};

const say = (key: Text | undefined): string => (key ? fillrateTexts(key) : '');

export const getTextFromFillrateGrade = (level: number): string => say(GRADES[level]?.train);
export const getVehicleSetTextFromFillrateGrade = (level: number): string => say(GRADES[level]?.vehicleSet);
export const getColorByFillrateGrade = (level: number): ColorName | undefined => GRADES[level]?.color;
