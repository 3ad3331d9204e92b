import { Text } from '../../../../design-system/Text';

export const SettingsHeading = ({ children }: { children: string }) => (
  <Text variant="sm" fontWeight="bold" accessibilityRole="header">
    {children}
  </Text>
);
