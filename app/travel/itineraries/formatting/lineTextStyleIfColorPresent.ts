import { colors } from '../../../components/colors';
import type { Line } from '../../legs/Line';

/** The label of a line in the line's own colours; without any, it gets an outline. */
export function lineTextStyleIfColorPresent({ colour, borderColour, textColour }: Partial<Line>) {
  if (!colour) return { borderColor: colors.darkGrey, borderWidth: 1, color: colors.darkGrey };
  return {
    backgroundColor: colour,
    borderColor: borderColour || colors.darkGrey,
    borderWidth: borderColour ? 1 : 0,
    color: textColour || colors.white,
  };
}
