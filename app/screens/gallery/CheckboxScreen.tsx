import { Checkbox } from '../../design-system/Checkbox';
import { CheckboxGroup } from '../../design-system/CheckboxGroup';
import { Text } from '../../design-system/Text';
import { GallerySection } from './GallerySection';
import { OrbelScreenContainer } from './OrbelScreenContainer';

const Modalities = ({ isDisabled }: { isDisabled?: boolean }) => (
  <CheckboxGroup isDisabled={isDisabled}>
    <Checkbox name="train" defaultChecked>
      <Text variant="sm">Train</Text>
    </Checkbox>
    <Checkbox name="bus">
      <Text variant="sm">Bus</Text>
    </Checkbox>
    <Checkbox name="tram">
      <Text variant="sm">Tram</Text>
    </Checkbox>
    <Checkbox name="ferry" isInvalid>
      <Text variant="sm">Ferry</Text>
    </Checkbox>
  </CheckboxGroup>
);

export const CheckboxScreen = () => (
  <OrbelScreenContainer>
    <GallerySection title="States">
      <Checkbox name="plain">
        <Text variant="sm">Plain</Text>
      </Checkbox>
      <Checkbox name="checked" defaultChecked>
        <Text variant="sm">Checked at first</Text>
      </Checkbox>
      <Checkbox name="disabled" isDisabled>
        <Text variant="sm">Disabled</Text>
      </Checkbox>
      <Checkbox name="disabled-checked" isDisabled defaultChecked>
        <Text variant="sm">Disabled and checked</Text>
      </Checkbox>
      <Checkbox name="invalid" isInvalid>
        <Text variant="sm">Invalid</Text>
      </Checkbox>
    </GallerySection>
    <GallerySection title="Group">
      <Modalities />
    </GallerySection>
    <GallerySection title="Disabled group">
      <Modalities isDisabled />
    </GallerySection>
  </OrbelScreenContainer>
);
