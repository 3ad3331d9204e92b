import { colors } from '../../../components/colors';
import type { Line } from '../../legs/Line';

/** How the label of a line looks: in its own colours, or outlined. */
export function lineTextStyleIfColorPresent({ colour, borderColour, textColour }: Partial<Line>) {
  if (!colour) return { borderColor: colors.darkGrey, borderWidth: 1, color: colors.darkGrey };
  return {
    backgroundColor: colour,
    borderColor: borderColour || colors.darkGrey,
    borderWidth: borderColour ? 1 : 0,
    color: textColour || colors.white,
  };
}
