import type { ReactNode } from 'react';
import { Page } from '../../../components/layout/Page';
import { Picture } from '../../../design-system/Picture';
import { Text } from '../../../design-system/Text';
import { images } from '../../../images';
import type { Consent } from '../api/consentsApi';
import { ConsentList } from '../consents/ConsentList';
import { newProfileTexts } from './newProfileTexts';

interface ToggleScreenProps {
  toggles: Consent[];
  onToggleChange: (code: string, state: boolean) => void;
  /** Replaces the list while it loads. */
  children?: ReactNode;
}

export const ToggleScreen = ({ toggles, onToggleChange, children }: ToggleScreenProps) => (
  <Page padding={3}>
    <Picture source={images.settings} style={{ alignSelf: 'center' }} />
    <Text variant="lg" fontWeight="bold" textAlign="center" marginVertical={3} accessibilityRole="header" isScreenTitle>
      {newProfileTexts('consents_title_bar')}
    </Text>
    {children ?? <ConsentList consents={toggles} onToggleChange={onToggleChange} />}
  </Page>
);
