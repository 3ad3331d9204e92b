import type { ReactNode } from 'react';
import { Band } from '../../../../components/layout/Band';
import { Box } from '../../../../design-system/Box';
import { ExpandableBox } from '../../../../design-system/ExpandableBox';
import { TravelInfoHeader, type TravelInfoHeaderProps } from './TravelInfoHeader';

interface JourneyOptionsProps extends Omit<TravelInfoHeaderProps, 'isExpanded'> {
  expandedId: string;
  isOutboundOffer: boolean;
  /** The last row of its direction. */
  isLast: boolean;
  children?: ReactNode;
}

/** A collapsible row for one stretch and its options. At most one row is open at a time. */
export function JourneyOptions({ expandedId, isOutboundOffer, isLast, children, ...header }: JourneyOptionsProps) {
  const isExpanded = header.id === expandedId;
  return (
    <Box>
      <TravelInfoHeader {...header} isExpanded={isExpanded} />
      <ExpandableBox isExpanded={isExpanded}>{children}</ExpandableBox>
      {!isLast && header.hasMultiple && <Band height={6} backgroundColor="platinum" />}
      {isLast && <Band height={1} backgroundColor="blackAlpha.200" />}
      {isLast && isOutboundOffer && header.isRoundTrip && <Band height={18} backgroundColor="lightGrey" />}
    </Box>
  );
}
