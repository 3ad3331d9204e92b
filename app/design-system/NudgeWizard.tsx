import { createContext, type ReactNode, useContext, useLayoutEffect, useMemo, useState } from 'react';
import { Box } from './Box';
import { Button } from './Button';
import { designSystemTexts } from './designSystemTexts';
import { getValidChildren } from './getValidChildren';
import { ArrowRightOutline18Icon } from './icons';
import { Nudge, type NudgeProps } from './Nudge';
import { type NudgeName, useNudgeAsyncStorage } from './nudgeStorage';

type NudgeConfig = Omit<NudgeProps, 'children'>;

interface NudgeWizardContext {
  /** Sets the bubble's position and arrow for the current step. */
  setNudgeConfig: (config: NudgeConfig) => void;
}

const NudgeWizardContext = createContext<NudgeWizardContext | undefined>(undefined);
const NudgeWizardProvider = NudgeWizardContext.Provider;

export function useNudgeWizardContext(): NudgeWizardContext {
  const context = useContext(NudgeWizardContext);
  if (!context) throw new Error('All calls to useNudgeWizardContext must be within a NudgeWizardProvider.');
  return context;
}

/** One step of a wizard: its content, and the bubble's position and arrow. */
export function NudgeWizardStep({ children, ...config }: NudgeProps) {
  const { setNudgeConfig } = useNudgeWizardContext();
  // A layout effect, so that the bubble doesn't jump. No endless loop: the step only re-renders when its props change.
  useLayoutEffect(() => setNudgeConfig(config));
  return children;
}

interface NudgeWizardProps {
  /** The steps, each a `NudgeWizardStep`. */
  children: ReactNode;
  /** Everything that screen readers read on phones: the text of all steps. */
  accessibilityLabel: string;
  /** Called when the wizard is finished or closed. */
  onClose?: (() => void) | undefined;
  /** If given, the wizard never appears again on this phone once finished or closed. */
  name?: NudgeName | undefined;
}

/** Several nudges in a row, in one bubble. */
export function NudgeWizard({ children, accessibilityLabel, onClose, name }: NudgeWizardProps) {
  const { hasDismissedNudge, onDismissNudge } = useNudgeAsyncStorage(name);
  const [currentStep, setCurrentStep] = useState(0);
  const [config, setNudgeConfig] = useState<NudgeConfig>();
  const context = useMemo(() => ({ setNudgeConfig }), []);
  const steps = useMemo(() => getValidChildren(children), [children]);
  const step = steps[currentStep];
  if (hasDismissedNudge || !step) return null;

  const isLastStep = currentStep === steps.length - 1;
  const close = () => {
    onDismissNudge();
    onClose?.();
  };
  return (
    <NudgeWizardProvider value={context}>
      <Nudge
        showCloseIcon
        accessibilityLabel={accessibilityLabel}
        onClose={close}
        {...config}
        arrowDirection={config?.arrowDirection ?? 'top'}
      >
        <Box accessibilityElementsHidden importantForAccessibility="no-hide-descendants">
          {step}
          <Box flexDirection="row" alignItems="center" gap={2} marginTop={3} marginBottom={1}>
            <Box flexDirection="row">
              {steps.map(({ key }, index) => (
                <NudgeWizardDot key={key} isCurrent={index === currentStep} />
              ))}
            </Box>
            <Button
              variant="tertiary"
              size="xs"
              colorMode="dark"
              rightIcon={isLastStep ? undefined : <ArrowRightOutline18Icon />}
              onPress={isLastStep ? close : () => setCurrentStep(currentStep + 1)}
            >
              {designSystemTexts(isLastStep ? 'done' : 'next')}
            </Button>
          </Box>
        </Box>
      </Nudge>
    </NudgeWizardProvider>
  );
}

const NudgeWizardDot = ({ isCurrent }: { isCurrent: boolean }) => (
  <Box
    width={6}
    height={6}
    marginRight={1}
    borderRadius="md"
    backgroundColor={isCurrent ? 'seaMist' : 'whiteAlpha.300'}
  />
);
