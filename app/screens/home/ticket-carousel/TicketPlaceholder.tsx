import { type ReactNode, useEffect, useState } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { PulsatingCircle } from '../../../components/motion/PulsatingCircle';
import { PulsatingRectangle } from '../../../components/motion/PulsatingRectangle';
import { Box } from '../../../design-system/Box';
import { StaticAlert } from '../../../design-system/StaticAlert';
import { ticketCarouselTexts } from './ticketCarouselTexts';

interface TicketSkeletonProps {
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

const TicketSkeleton = ({ style, children }: TicketSkeletonProps) => (
  <Box backgroundColor="white" gap={2} style={style}>
    <Box flexDirection="row" alignItems="center" gap={2}>
      <PulsatingCircle size={24} />
      <PulsatingRectangle height={24} width="70%" />
    </Box>
    <PulsatingRectangle height={6} />
    <Box flexDirection="row" justifyContent="space-between">
      <Box width="50%">
        <PulsatingRectangle height={18} />
      </Box>
      <Box width="35%">
        <PulsatingRectangle height={18} />
      </Box>
    </Box>
    {children}
  </Box>
);

/** The card of a paid ticket that hasn't arrived yet. */
export const TicketPlaceholder = ({ style }: { style?: StyleProp<ViewStyle> }) => (
  <TicketSkeleton style={style}>
    <StaticAlert variant="success" accessibilityLiveRegion="polite">
      {ticketCarouselTexts('payment_success')}
    </StaticAlert>
  </TicketSkeleton>
);

/** Milliseconds. Most responses arrive sooner, and many travellers have no tickets. */
const PATIENCE = 1000;

/** A placeholder while the tickets load. Other tickets may already be shown above it. */
export function TicketsLoading({ style, isFirst }: { style?: StyleProp<ViewStyle>; isFirst: boolean }) {
  const [isSlow, setIsSlow] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setIsSlow(true), PATIENCE);
    return () => clearTimeout(timer);
  }, []);
  if (!isSlow) return null;
  return (
    <Box>
      {isFirst ? <HeaderBand /> : null}
      <TicketSkeleton style={style} />
    </Box>
  );
}

/** Continues the header's colour behind the top of the cards. */
export const HeaderBand = () => (
  <Box position="absolute" top={0} left={0} right={0} height={72} backgroundColor="seaMist" />
);
