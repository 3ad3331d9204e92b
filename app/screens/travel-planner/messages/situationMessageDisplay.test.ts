/*
 * Pins down the publishing date and the background colour of situation messages, including missing
 * times and an unknown severity.
 */
import moment from 'moment-timezone';
import { setLanguage } from '../../../core/texts/currentLanguage';
import { getBackgroundColor, getPublishedDisplayText } from './situationMessageDisplay';

// Fixes the zone, so the expected 10:00 doesn't depend on the machine running the test.
beforeAll(() => void moment.tz.setDefault('Europe/Oslo'));

test('formats the date and the colour of a situation message', () => {
  setLanguage('en');
  expect(getPublishedDisplayText('2026-12-22T10:00:00+01:00')).toBe('Published: 22 December, 10:00');
  // A missing time gives no text at all, so callers can leave the line out.
  expect([null, undefined].map(getPublishedDisplayText)).toEqual([undefined, undefined]);
  expect(['INFO', 'WARN', 'LOUD'].map(getBackgroundColor)).toEqual([
    ...['rgb(220, 228, 239)', 'rgb(253, 243, 186)', undefined],
  ]);
});
