/*
 * Shows two single nudges and a three-step wizard, with a button that starts them over. The
 * bubbles take up no space of their own, so each sits in a box whose height is multiplied by the
 * text growth factor: at a factor of 1.5, a height of 96 becomes 144. Without that, larger text
 * could run into the next sample.
 */
import { Fragment, type ReactNode, useState } from 'react';
import { Box } from '../../design-system/Box';
import { Button } from '../../design-system/Button';
import { useTextGrowth } from '../../design-system/base/useTextGrowth';
import { Nudge } from '../../design-system/Nudge';
import { NudgeWizard, NudgeWizardStep } from '../../design-system/NudgeWizard';
import { Text } from '../../design-system/Text';
import { OrbelScreenContainer } from './OrbelScreenContainer';

/**
 * Used by all five bubbles, so that they differ in arrow and position but not in width.
 */
const WIDTH = 220;

const NudgeText = ({ children }: { children: string }) => (
  <Text variant="sm" color="white">
    {children}
  </Text>
);

/** Reserves space for a bubble, which takes up none itself. */
const Place = ({ height, children }: { height: number; children: ReactNode }) => (
  <Box height={height * useTextGrowth()}>{children}</Box>
);

export function NudgeScreen() {
  // Serves only as the key of the fragment below. A press takes it from 0 to 1, and React then
  // unmounts the old bubbles and mounts new ones with fresh state. The button stands outside the
  // fragment and stays mounted.
  const [round, setRound] = useState(0);
  return (
    <OrbelScreenContainer>
      <Button variant="primary" onPress={() => setRound(round + 1)}>
        Reset nudge states
      </Button>
      {/* A new key restarts all three animations. */}
      <Fragment key={round}>
        <Place height={96}>
          <Nudge left={24} top={0} width={WIDTH} arrowDirection="left">
            <NudgeText>This nudge has its arrow on the left.</NudgeText>
          </Nudge>
        </Place>
        <Place height={96}>
          <Nudge left={24} top={0} width={WIDTH} arrowDirection="top" showCloseIcon>
            <NudgeText>Arrow on top and a close icon.</NudgeText>
          </Nudge>
        </Place>
        <Place height={192}>
          <NudgeWizard accessibilityLabel="First this. Then that. At last this.">
            <NudgeWizardStep left={24} top={0} width={WIDTH} arrowDirection="left">
              <NudgeText>First this.</NudgeText>
            </NudgeWizardStep>
            <NudgeWizardStep left={24} top={24} width={WIDTH} arrowDirection="left">
              <NudgeText>Then that, a little further down.</NudgeText>
            </NudgeWizardStep>
            <NudgeWizardStep left={24} top={48} width={WIDTH} arrowDirection="bottom" arrowOffset={14}>
              <NudgeText>At last this, with the arrow at the bottom.</NudgeText>
            </NudgeWizardStep>
          </NudgeWizard>
        </Place>
      </Fragment>
    </OrbelScreenContainer>
  );
}
