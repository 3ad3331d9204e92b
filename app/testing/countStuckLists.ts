import { screen } from '@testing-library/react-native';

type Element = NonNullable<ReturnType<typeof screen.container.queryAll>[number]['parent']>;

const isScroller = ({ type, props }: Element) => type === 'RCTScrollView' && !props.horizontal;

function isInScroller({ parent }: Element): boolean {
  return parent !== null && (isScroller(parent) || isInScroller(parent));
}

/** Those in a page or a sheet that scrolls: Android moves only that, unless the list is told that it isn't alone. */
export const countStuckLists = () =>
  screen.container.queryAll((one) => isScroller(one) && !one.props.nestedScrollEnabled && isInScroller(one)).length;
