import type { StyleProp, ViewStyle } from 'react-native';
import { Box } from '../../../design-system/Box';
import { useTheme } from '../../../design-system/OrbelProvider';
import { type Consent, ConsentCodes } from '../api/consentsApi';
import { ConsentComponent } from './ConsentComponent';
import { consentTexts } from './consentTexts';

interface ConsentListProps {
  consents: Consent[];
  onToggleChange: (code: string, state: boolean) => void;
  style?: StyleProp<ViewStyle>;
}

/** Shows only the marketing consent, although the backend has more. */
export function ConsentList({ consents, onToggleChange, style }: ConsentListProps) {
  const { spacing } = useTheme();
  const marketing = consents.find(({ code }) => code === ConsentCodes.MARKETING);
  return (
    <Box style={style}>
      {marketing ? (
        <ConsentComponent
          title={consentTexts('marketing_consent_title')}
          moreInfoTitle={consentTexts('tavogruppen_consists_of')}
          consent={marketing}
          onToggle={onToggleChange}
          accessibilityLabelSwitch={`${consentTexts('consent_communcation_tavogruppen_switch_label')} ${marketing.summary}`}
          style={{ marginBottom: spacing[5] }}
        />
      ) : null}
    </Box>
  );
}
