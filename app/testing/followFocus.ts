import { AccessibilityInfo, type ViewProps } from 'react-native';
import { getNodeText } from '../design-system/getNodeText';

/** From now on, collects the labels of all elements that get the screen reader's focus. */
export function followFocus(): string[] {
  const names: string[] = [];
  jest.spyOn(AccessibilityInfo, 'sendAccessibilityEvent').mockImplementation((view) => {
    const { accessibilityLabel, children } = (view as unknown as { props: ViewProps }).props;
    names.push(accessibilityLabel ?? getNodeText(children).trim());
  });
  return names;
}
