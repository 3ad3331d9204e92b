import { act, screen } from '@testing-library/react-native';
import { type ReactNode, useState } from 'react';
import { Text } from 'react-native';
import { getNavigationLinking } from '../../core/navigation/deepLinks';
import { links } from '../../platform/links';
import { systemWindows } from '../../platform/systemWindows';
import { renderWithApp } from '../../testing/renderWithApp';
import { ModalLayer } from './ModalLayer';

const closed: string[] = [];

interface LayerProps {
  name: string;
  canClose?: boolean;
  /** Layers above this one. */
  children?: ReactNode;
}

function Layer({ name, canClose = true, children }: LayerProps) {
  const [isVisible, setIsVisible] = useState(true);
  const close = () => {
    closed.push(name);
    setIsVisible(false);
  };
  return (
    <ModalLayer isVisible={isVisible} onBackButtonPress={canClose ? close : undefined}>
      <Text>{name}</Text>
      {children}
    </ModalLayer>
  );
}

test('a link first closes the layers above, topmost first, unless it opens no screen', async () => {
  jest.useFakeTimers();
  const opened: string[] = [];
  const leave = getNavigationLinking('com.tavo').subscribe?.((url) => {
    opened.push(`${url} after ${closed.length}`);
  });
  await renderWithApp(
    <Layer name="payment" canClose={false}>
      <Layer name="settings">
        <Layer name="help" />
      </Layer>
    </Layer>,
  );
  const follow = (url: string) => act(() => links.follow(url));
  await follow('com.tavo://adyen?result=1');
  expect(closed).toEqual([]);
  await follow('com.tavo://taxi');
  await follow('com.tavo://taxi');
  expect(closed).toEqual(['help', 'settings']);
  expect(opened).toEqual(['com.tavo://adyen?result=1 after 0', 'com.tavo://taxi after 2', 'com.tavo://taxi after 2']);
  await act(() => jest.advanceTimersByTime(1000));
  expect(screen.queryByText('settings')).toBeNull();
  expect(screen.getByText('payment')).toBeOnTheScreen();

  const tellEnd = systemWindows.add();
  await follow('com.tavo://taxi');
  expect(opened).toHaveLength(3);
  tellEnd();
  await act(() => jest.advanceTimersByTime(1000));
  expect(opened).toHaveLength(4);
  leave?.();
  jest.useRealTimers();
});
