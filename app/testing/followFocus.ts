import { AccessibilityInfo, type ViewProps } from 'react-native';
import { getNodeText } from '../design-system/getNodeText';

/** From now on, lists by its words each place to which the app leads the screen reader. */
export function followFocus(): string[] {
  const names: string[] = [];
  jest.spyOn(AccessibilityInfo, 'sendAccessibilityEvent').mockImplementation((view) => {
    const { accessibilityLabel, children } = (view as unknown as { props: ViewProps }).props;
    names.push(accessibilityLabel ?? getNodeText(children).trim());
  });
  return names;
}
