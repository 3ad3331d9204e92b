/*
 * Shows standalone links and a link inside running text, with and without an address, in each
 * listed size and variant. The link in the sentence is the only one with a press handler here: it
 * sets a flag that opens the dialog at the bottom, and closing the dialog clears the flag again.
 */
import { useState } from 'react';
import { DialogBox } from '../../components/dialogs/DialogBox';
import { Link } from '../../design-system/Link';
import { Stack } from '../../design-system/Stack';
import { Text } from '../../design-system/Text';
import { TextLink } from '../../design-system/TextLink';
import { buildSettings } from '../../platform/buildSettings';
import { GallerySection } from './GallerySection';
import { OrbelScreenContainer } from './OrbelScreenContainer';

/**
 * Shared by the three links under "To an address", which differ only in isExternal: true, left out
 * and false. Keeping the address the same makes that prop the only cause of a difference between
 * them.
 */
const address = buildSettings.TAVO_NO_URL;

export function LinkScreen() {
  // Drives the dialog's visibility. It has to go back to false on close, since setting true while
  // it is already true would not show the dialog again.
  const [isPressed, setIsPressed] = useState(false);
  return (
    <OrbelScreenContainer>
      <GallerySection title="Simple">
        <Link variant="primary" size="md">
          Plain link
        </Link>
        <Text variant="md">
          {'Press '}
          <TextLink variant="primary" size="md" onPress={() => setIsPressed(true)}>
            this link
          </TextLink>
          {' in the middle of a sentence.'}
        </Text>
        <Link variant="primary" size="md" isExternal>
          External without an address
        </Link>
      </GallerySection>
      <GallerySection title="To an address">
        <Link variant="primary" size="md" href={address} isExternal>
          Marked external
        </Link>
        <Link variant="primary" size="md" href={address}>
          Unmarked
        </Link>
        <Link variant="primary" size="md" href={address} isExternal={false}>
          Marked not external
        </Link>
      </GallerySection>
      <GallerySection title="Sizes">
        {(['xs', 'sm', 'md', 'lg'] as const).map((size) => (
          <Stack key={size} flexDirection="row" flexWrap="wrap" spacing={4}>
            <Link variant="primary" size={size}>{`Size ${size}`}</Link>
            <Link variant="primary" size={size} isExternal>{`External ${size}`}</Link>
          </Stack>
        ))}
      </GallerySection>
      <GallerySection title="Variants">
        {(['primary', 'secondary', 'tertiary'] as const).map((variant) => (
          <Stack key={variant} flexDirection="row" flexWrap="wrap" spacing={4}>
            <Link variant={variant} size="md">{`Variant ${variant}`}</Link>
            <Link variant={variant} size="md" isExternal>{`External ${variant}`}</Link>
          </Stack>
        ))}
      </GallerySection>
      <DialogBox isVisible={isPressed} onClose={() => setIsPressed(false)} header="I just got pressed!" />
    </OrbelScreenContainer>
  );
}
