/*
 * Shows a numeric stepper limited to 1 through 10, and a disabled one fixed at 5 whose handler
 * does nothing.
 */
import { useState } from 'react';
import { Box } from '../../design-system/Box';
import { NumericStepper } from '../../design-system/NumericStepper';
import { GallerySection } from './GallerySection';
import { OrbelScreenContainer } from './OrbelScreenContainer';

export function NumericStepperScreen() {
  // Starts inside the range of the first stepper; the disabled one does not read it.
  const [value, setValue] = useState(5);
  return (
    <OrbelScreenContainer>
      <GallerySection title="From 1 to 10">
        <Box alignItems="flex-start">
          <NumericStepper name="Numeric Stepper" value={value} onChange={setValue} minValue={1} maxValue={10} />
        </Box>
      </GallerySection>
      <GallerySection title="Disabled">
        <Box alignItems="flex-start">
          <NumericStepper name="Disabled Numeric Stepper" value={5} onChange={() => {}} isDisabled />
        </Box>
      </GallerySection>
    </OrbelScreenContainer>
  );
}
