import { act, screen } from '@testing-library/react-native';
import { appStore } from '../../../core/state/appStore';
import { AppRegion } from '../../../core/texts/AppRegion';
import { appRegionAtom } from '../../../core/texts/appRegionState';
import { setLanguage } from '../../../core/texts/currentLanguage';
import { fakeNetwork, jsonResponse } from '../../../testing/fakeNetwork';
import { renderWithApp } from '../../../testing/renderWithApp';
import { settle } from '../../../testing/settle';
import { TripCO2eButton } from './TripCO2eButton';

beforeEach(() => {
  setLanguage('no');
  appStore.set(appRegionAtom, AppRegion.Norway);
});

describe('emissions saved by a trip', () => {
  test.each([
    ['saves a lot', { own: 2.4, car: 39 }, false, 'Du sparer 36,6\u00a0kg CO₂e'],
    ['has been made', { own: 2.4, car: 39 }, true, 'Du sparte 36,6\u00a0kg CO₂e'],
    ['saves 0.04 kg', { own: 1, car: 1.04 }, false, undefined],
    ['emits more than a car', { own: 2, car: 1 }, false, undefined],
    ['is not known', undefined, false, undefined],
  ])('are shown only if they are worth mentioning: a trip that %s', async (name, figures, completed, expected) => {
    fakeNetwork(() => (figures ? jsonResponse({ mode: 'TRAIN', ...figures }) : jsonResponse({}, 404)));
    await renderWithApp(<TripCO2eButton itineraryId={name} completed={completed} />);
    await act(settle);
    expect(screen.queryAllByRole('button').map(({ props }) => props.accessibilityLabel)).toEqual(
      expected ? [expected] : [],
    );
  });

  test('are not requested in Sweden while the feature is off', async () => {
    appStore.set(appRegionAtom, AppRegion.Sweden);
    const { requests } = fakeNetwork(() => jsonResponse({ own: 1, car: 9 }));
    await renderWithApp(<TripCO2eButton itineraryId="sv" completed />);
    await act(settle);
    expect(requests).toEqual([]);
  });
});
