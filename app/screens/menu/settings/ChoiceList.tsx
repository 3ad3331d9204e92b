import { Fragment } from 'react';
import { View } from 'react-native';
import { Page } from '../../../components/layout/Page';
import { Separator } from '../../../components/layout/Separator';
import { Button } from '../../../design-system/Button';
import { MenuItem, type MenuItemProps } from './MenuItem';

interface ChoiceListProps {
  items: (MenuItemProps & { id: string })[];
  save: string;
  saveAccessibilityLabel: string | undefined;
  canSave: boolean;
  onSave: () => void;
}

/** A list of choices with a button at the bottom that saves the selection. */
export function ChoiceList({ items, save, saveAccessibilityLabel, canSave, onSave }: ChoiceListProps) {
  return (
    <Page
      footer={
        <Button
          variant="primary"
          size="lg"
          isDisabled={!canSave}
          accessibilityLabel={saveAccessibilityLabel}
          onPress={onSave}
        >
          {save}
        </Button>
      }
    >
      <View accessibilityRole="radiogroup">
        {items.map(({ id, ...item }) => (
          <Fragment key={id}>
            <MenuItem {...item} />
            <Separator />
          </Fragment>
        ))}
      </View>
    </Page>
  );
}
