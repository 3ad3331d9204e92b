/*
 * Shows the time picker in its plain, 5-minute, disabled and full-width forms. Two values in state
 * feed four pickers, so a change in one picker shows in its partner.
 */
import moment from 'moment-timezone';
import { useState } from 'react';
import { Box } from '../../design-system/Box';
import { TimePicker } from '../../design-system/TimePicker';
import { GallerySection } from './GallerySection';
import { OrbelScreenContainer } from './OrbelScreenContainer';

export function TimePickerScreen() {
  // The initializer function runs on mount only, so later renders do not read the clock again. The
  // disabled picker shows this value too.
  const [simple, setSimple] = useState(() => moment.utc());
  // Links the "From" and "To" pickers: both show and set this one time.
  const [shared, setShared] = useState(() => moment.utc());
  return (
    <OrbelScreenContainer>
      <GallerySection title="Simple">
        <Box alignItems="flex-start">
          <TimePicker label="Time" value={simple} onChange={setSimple} />
        </Box>
      </GallerySection>
      <GallerySection title="5-minute interval">
        <Box alignItems="flex-start">
          <TimePicker label="From" value={shared} onChange={setShared} minuteInterval={5} />
        </Box>
      </GallerySection>
      <GallerySection title="Disabled">
        <Box alignItems="flex-start">
          <TimePicker label="Disabled" value={simple} onChange={setSimple} isDisabled />
        </Box>
      </GallerySection>
      <GallerySection title="Full width">
        <TimePicker label="To" value={shared} onChange={setShared} width="100%" />
      </GallerySection>
    </OrbelScreenContainer>
  );
}
