import type { StyleProp, ViewStyle } from 'react-native';
import { Switch } from '../../../components/fields/Switch';
import { Box } from '../../../design-system/Box';
import { Expandable } from '../../../design-system/Expandable';
import { useTheme } from '../../../design-system/OrbelProvider';
import { Text } from '../../../design-system/Text';
import type { Consent } from '../api/consentsApi';

interface ConsentComponentProps {
  title?: string;
  moreInfoTitle: string;
  consent: Consent;
  onToggle: (code: string, state: boolean) => void;
  accessibilityLabelSwitch: string;
  style?: StyleProp<ViewStyle>;
}

export function ConsentComponent({
  title,
  moreInfoTitle,
  consent: { code, summary, description, state },
  onToggle,
  accessibilityLabelSwitch,
  style,
}: ConsentComponentProps) {
  const { colors } = useTheme();
  return (
    <Box style={style}>
      {title ? (
        <Text variant="md" fontWeight="bold" accessibilityRole="header">
          {title}
        </Text>
      ) : null}
      <Box flexDirection="row" alignItems="center" gap={2} marginVertical={2}>
        <Text variant="sm" flex={1}>
          {summary}
        </Text>
        <Switch
          value={state}
          color={colors.darkTeal}
          accessibilityLabel={accessibilityLabelSwitch}
          onValueChange={() => onToggle(code, !state)}
        />
      </Box>
      <Expandable title={moreInfoTitle} accessibilityLabel={moreInfoTitle} size="sm" variant="outline">
        <Text variant="sm">{description}</Text>
      </Expandable>
    </Box>
  );
}
