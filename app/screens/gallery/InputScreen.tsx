/*
 * Shows text inputs and search inputs in their main forms. Each editable field is controlled by
 * its own piece of state: the current string goes in as value, and onChange stores the next one.
 * The two samples under "States" get no onChange, so nothing typed there could reach this screen.
 */
import { useState } from 'react';
import { Input } from '../../design-system/Input';
import { DestinationFill24Icon, EMailOutline24Icon, PhoneOutline24Icon } from '../../design-system/icons';
import { SearchInput } from '../../design-system/SearchInput';
import { GallerySection } from './GallerySection';
import { OrbelScreenContainer } from './OrbelScreenContainer';

export function InputScreen() {
  // Also feeds the disabled input, which therefore mirrors whatever is typed into the "Name"
  // field.
  const [name, setName] = useState('');
  const [phone, setPhone] = useState('');
  const [email, setEmail] = useState('');
  const [search, setSearch] = useState('');
  // Starts with text so that there is something to clear at once; onReset sets it to the empty
  // string, while ordinary edits go through onChange.
  const [resettable, setResettable] = useState('Trondheim S');
  const [destination, setDestination] = useState('');
  return (
    <OrbelScreenContainer>
      <GallerySection title="Basic">
        <Input label="Name" value={name} onChange={setName} />
      </GallerySection>
      <GallerySection title="With icons">
        <Input label="Phone" value={phone} onChange={setPhone} leftIcon={<PhoneOutline24Icon />} inputMode="tel" />
        <Input label="E-mail" value={email} onChange={setEmail} rightIcon={<EMailOutline24Icon />} inputMode="email" />
      </GallerySection>
      <GallerySection title="States">
        <Input label="Disabled" value={name} isDisabled />
        <Input label="Invalid" value="not-an-address" isInvalid />
      </GallerySection>
      <GallerySection title="Search">
        <SearchInput label="Search" value={search} onChange={setSearch} />
        <SearchInput
          label="With reset button"
          value={resettable}
          onChange={setResettable}
          onReset={() => setResettable('')}
        />
        <SearchInput
          label="Destination"
          value={destination}
          onChange={setDestination}
          leftIcon={<DestinationFill24Icon />}
        />
      </GallerySection>
    </OrbelScreenContainer>
  );
}
