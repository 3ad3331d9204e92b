import { fireEvent, screen } from '@testing-library/react-native/pure';
import { Dimensions } from 'react-native';
import type { loadFindCramped } from './findCramped';

/** Defined by the test environment. */
declare const findCramped: Awaited<ReturnType<typeof loadFindCramped>>;

const PHONE = { width: 390, height: 844, scale: 3, fontScale: 1 };
const takePhone = () => Dimensions.set({ window: PHONE, screen: PHONE });
takePhone(); // some files read the screen size when they are imported
beforeEach(takePhone);

/** Fails the test if a text or button on the screen wouldn't fit on a phone. */
function checkScreen(): void {
  const drawn = screen.isDetached ? undefined : screen.root?.parent;
  const cramped = drawn ? findCramped(drawn, Dimensions.get('window')) : [];
  if (cramped.length) throw new Error(`On a phone there is no room for ${cramped.join(', ')}`);
}

const { press } = fireEvent;
fireEvent.press = (...parameters) => {
  checkScreen();
  return press(...parameters);
};
afterEach(checkScreen);
