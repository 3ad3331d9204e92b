import type { ReactNode } from 'react';
import { colors } from '../../../components/colors';
import { FadeIn } from '../../../components/motion/FadeIn';
import { SIZES } from '../../../components/SIZES';

/** Milliseconds between two cards. Only the first five wait, so that scrolling shows no gaps. */
const STEP = 200;
const LAST = 4;

const frame = {
  backgroundColor: colors.white,
  borderWidth: 1,
  borderColor: colors.blueGrey20,
  borderRadius: SIZES.MD,
  marginTop: SIZES.SM,
  marginHorizontal: SIZES.MD,
  marginBottom: SIZES.LG,
  boxShadow: `0 3px 5px ${colors.shadowColor}`,
};

/** The frame of a card in the former lists. Cards fade in one after the other. */
export const TicketWrapper = ({ index, children }: { index: number; children: ReactNode }) => (
  <FadeIn delay={Math.min(index, LAST) * STEP} style={frame}>
    {children}
  </FadeIn>
);
