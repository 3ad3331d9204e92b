/*
 * Shows radios used one by one and radios inside groups. The single ones are tied together by this
 * screen, which compares each value with the selected one; in the groups, the selection is handed
 * to the group instead. The invalid and disabled groups get no value and a handler that does
 * nothing.
 */
import { useState } from 'react';
import { Radio, RadioGroup } from '../../design-system/RadioGroup';
import { Text } from '../../design-system/Text';
import { GallerySection } from './GallerySection';
import { OrbelScreenContainer } from './OrbelScreenContainer';

/**
 * The label is split off as the radio's content and the rest is spread as props, so any further
 * key added here reaches Radio.
 */
const SINGLE_RADIOS = [
  { value: 'pre-selected', label: 'Pre-selected' },
  { value: 'active', label: 'Active' },
  { value: 'invalid', label: 'Invalid', isInvalid: true },
  { value: 'disabled', label: 'Disabled', isDisabled: true },
];

/**
 * Reused in all three groups. These radios carry no checked state or handler, so they rely on the
 * group around them.
 */
const BusOrTrain = () => (
  <>
    <Radio value="bus">
      <Text variant="sm">Bus</Text>
    </Radio>
    <Radio value="train">
      <Text variant="sm">Train</Text>
    </Radio>
  </>
);

export function RadioScreen() {
  const [single, setSingle] = useState('pre-selected');
  // Starts undefined, so no radio in the group is selected until the user picks one.
  const [modality, setModality] = useState<string>();
  return (
    <OrbelScreenContainer>
      <GallerySection title="Single radios">
        {SINGLE_RADIOS.map(({ label, ...radio }) => (
          <Radio key={radio.value} {...radio} isChecked={single === radio.value} onChange={setSingle}>
            <Text variant="sm">{label}</Text>
          </Radio>
        ))}
      </GallerySection>
      <GallerySection title="Group">
        <RadioGroup name="modality" flexDirection="column" value={modality} onChange={setModality}>
          <BusOrTrain />
          <Radio value="tram" isInvalid>
            <Text variant="sm">Tram</Text>
          </Radio>
          <Radio value="ferry" isDisabled>
            <Text variant="sm">Ferry</Text>
          </Radio>
        </RadioGroup>
      </GallerySection>
      <GallerySection title="Invalid group">
        <RadioGroup name="radio-group" isInvalid onChange={() => {}}>
          <BusOrTrain />
        </RadioGroup>
      </GallerySection>
      <GallerySection title="Disabled group">
        <RadioGroup name="radio-group" isDisabled onChange={() => {}}>
          <BusOrTrain />
        </RadioGroup>
      </GallerySection>
    </OrbelScreenContainer>
  );
}
