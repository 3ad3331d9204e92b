import { Fragment } from 'react';
import { ScrollView, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { contentWidth } from '../../../components/layout/contentWidth';
import { FooterGradient, useAbsoluteFooterGradient } from '../../../components/layout/FooterGradient';
import { ScreenView } from '../../../components/layout/ScreenView';
import { Separator } from '../../../components/layout/Separator';
import { Box } from '../../../design-system/Box';
import { Button } from '../../../design-system/Button';
import { useTheme } from '../../../design-system/OrbelProvider';
import { MenuItem, type MenuItemProps } from './MenuItem';

interface ChoiceListProps {
  items: (MenuItemProps & { id: string })[];
  save: string;
  saveAccessibilityLabel: string | undefined;
  canSave: boolean;
  onSave: () => void;
}

/** A choice that only counts once it is saved at the bottom of the page. */
export function ChoiceList({ items, save, saveAccessibilityLabel, canSave, onSave }: ChoiceListProps) {
  const { spacing } = useTheme();
  const { bottom } = useSafeAreaInsets();
  const { footerHeight, handleLayoutChanged } = useAbsoluteFooterGradient();
  return (
    <ScreenView>
      <ScrollView contentContainerStyle={[contentWidth, { paddingBottom: footerHeight }]}>
        <View accessibilityRole="radiogroup">
          {items.map(({ id, ...item }) => (
            <Fragment key={id}>
              <MenuItem {...item} />
              <Separator />
            </Fragment>
          ))}
        </View>
      </ScrollView>
      <FooterGradient
        onLayout={handleLayoutChanged}
        style={{ paddingTop: spacing[3], paddingBottom: spacing[3] + bottom }}
      >
        <Box style={contentWidth} paddingHorizontal={3}>
          <Button
            variant="primary"
            size="lg"
            isDisabled={!canSave}
            accessibilityLabel={saveAccessibilityLabel}
            onPress={onSave}
          >
            {save}
          </Button>
        </Box>
      </FooterGradient>
    </ScreenView>
  );
}
