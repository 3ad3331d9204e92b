import { act, screen, userEvent, waitFor } from '@testing-library/react-native';
import { StyleSheet, Text } from 'react-native';
import { setLanguage } from '../core/texts/currentLanguage';
import { keyValueStore } from '../platform/keyValueStore';
import { fakeNetwork } from '../testing/fakeNetwork';
import { renderWithApp } from '../testing/renderWithApp';
import { Nudge } from './Nudge';
import { NudgeWizard, NudgeWizardStep } from './NudgeWizard';
import { NudgeName, resetAllNudgeKeys } from './nudgeStorage';

const KEYS = ['NUDGE_ROLLING_DISCOUNT_REIS', 'NUDGE_ROLLING_DISCOUNT_SKYSS'] as const;
const REIS = NudgeName.ROLLING_DISCOUNT_REIS;
const stored = () => Promise.all(KEYS.map((key) => keyValueStore.getItem(key)));

beforeAll(() => setLanguage('en'));
beforeEach(() => Promise.all(KEYS.map((key) => keyValueStore.removeItem(key))));

const showNamed = () =>
  renderWithApp(
    <Nudge name={REIS} showCloseIcon>
      <Text>Hint</Text>
    </Nudge>,
  );

test('a dismissed nudge with a name never shows again, until all are reset', async () => {
  await showNamed();
  await userEvent.press(await screen.findByText('Hint'));
  expect(screen.queryByText('Hint')).toBeNull();
  expect(await stored()).toEqual(['true', null]);

  await showNamed();
  await act(async () => {});
  expect(screen.queryByText('Hint')).toBeNull();

  await resetAllNudgeKeys();
  expect(await stored()).toEqual(['false', 'false']);
  await showNamed();
  expect(await screen.findByText('Hint')).toBeOnTheScreen();
});

test('a storage failure is logged and doesn’t hide the nudge', async () => {
  const network = fakeNetwork();
  await keyValueStore.setItem(KEYS[0], '{broken');
  jest.spyOn(keyValueStore, 'setItem').mockRejectedValueOnce(new Error('full'));
  await showNamed();
  await userEvent.press(await screen.findByText('Hint'));
  await waitFor(() => expect(network.logs).toHaveLength(1));
  expect(network.logs[0]).toMatchObject({ level: 'INFO', message: expect.stringContaining(KEYS[0]) });
});

test('the wizard goes through its steps and moves the bubble along', async () => {
  const onClose = jest.fn();
  await renderWithApp(
    <NudgeWizard accessibilityLabel="One. Two." name={REIS} onClose={onClose}>
      {false}
      <NudgeWizardStep top={10}>
        <Text>One</Text>
      </NudgeWizardStep>
      <NudgeWizardStep top={20}>
        <Text>Two</Text>
      </NudgeWizardStep>
    </NudgeWizard>,
  );
  const bubbleTop = () => StyleSheet.flatten(screen.getByRole('alert', { name: 'One. Two.' }).parent?.props.style).top;
  const press = (text: string) => userEvent.press(screen.getByText(text, { includeHiddenElements: true }));
  await screen.findByRole('alert');
  expect(bubbleTop()).toBe(10);
  await press('Next');
  expect(screen.getByText('Two', { includeHiddenElements: true })).toBeOnTheScreen();
  expect(bubbleTop()).toBe(20);
  expect((await stored())[0]).toBeNull();

  await press('Done');
  expect(screen.queryByRole('alert')).toBeNull();
  expect(onClose).toHaveBeenCalledTimes(1);
  expect((await stored())[0]).toBe('true');
});

test('a press on the bubble of the first step closes the whole wizard', async () => {
  const onClose = jest.fn();
  await renderWithApp(
    <NudgeWizard accessibilityLabel="One. Two." onClose={onClose}>
      <NudgeWizardStep>
        <Text>One</Text>
      </NudgeWizardStep>
      <NudgeWizardStep>
        <Text>Two</Text>
      </NudgeWizardStep>
    </NudgeWizard>,
  );
  await userEvent.press(await screen.findByRole('alert'));
  expect(screen.queryByRole('alert')).toBeNull();
  expect(onClose).toHaveBeenCalledTimes(1);
});
