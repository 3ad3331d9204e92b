import type { ReactNode } from 'react';
import { Box } from '../../../design-system/Box';
import { Heading } from '../../../design-system/Heading';
import { RefundKroneFill30Icon } from '../../../design-system/icons';
import { ClaimFrame } from '../ClaimFrame';
import { useClaim } from '../claimRecord';
import { claimTexts } from '../claimTexts';
import { CurrentJourneyBox } from './CurrentJourneyBox';

interface ProblemFrameProps {
  title: string;
  onStart: () => void;
  children?: ReactNode;
}

/** The introduction to each kind of problem, with a button to start. */
export function ProblemFrame({ title, onStart, children }: ProblemFrameProps) {
  const claim = useClaim();
  return (
    <ClaimFrame button={{ variant: 'primary', size: 'lg', onPress: onStart, children: claimTexts('start') }}>
      <Box gap={3}>
        <Box alignItems="center" gap={2}>
          <RefundKroneFill30Icon color="darkTeal" />
          <Heading isScreenTitle variant="2xl" fontWeight="bold" textAlign="center">
            {title}
          </Heading>
        </Box>
        {claim?.trip ? <CurrentJourneyBox trip={claim.trip} /> : null}
        {children}
      </Box>
    </ClaimFrame>
  );
}
