import { screen } from '@testing-library/react-native';

type Element = NonNullable<ReturnType<typeof screen.container.queryAll>[number]['parent']>;

const isScroller = ({ type, props }: Element) => type === 'RCTScrollView' && !props.horizontal;

function isInScroller({ parent }: Element): boolean {
  return parent !== null && (isScroller(parent) || isInScroller(parent));
}

/** Counts lists inside a scrolling page that can't be scrolled on Android, because `nestedScrollEnabled` is missing. */
export const countStuckLists = () =>
  screen.container.queryAll((one) => isScroller(one) && !one.props.nestedScrollEnabled && isInScroller(one)).length;
