import type { OriginalLeg } from '../../../../travel/legs/OriginalItinerary';
import { KolumbusLogo } from '../../../../travel/operators/KolumbusLogo';
import { VovavLogo } from '../../../../travel/operators/VovavLogo';
import { getSegmentInfo } from './getSegmentInfo';

test('a segment runs from its earliest leg to its latest and has the earliest leg’s logo', () => {
  const leg = (id: string, hour: number, authority: string) =>
    ({
      id,
      mode: 'BUS',
      departureScheduled: `2026-12-22T0${hour}:00:00+01:00`,
      from: { displayName: `from ${id}` },
      to: { displayName: `to ${id}` },
      authority: { id: authority },
    }) as OriginalLeg;
  const legs = [leg('late', 9, 'KOL:Authority:8'), leg('early', 8, 'RUT:Authority:RUT'), leg('other', 7, 'X')];
  expect(getSegmentInfo(['late', 'early', 'unknown'], legs)).toMatchObject({
    from: { displayName: 'from early' },
    to: { displayName: 'to late' },
    segmentIcon: { type: VovavLogo },
  });
  expect(getSegmentInfo(['late'], legs).segmentIcon?.type).toBe(KolumbusLogo);
  expect(getSegmentInfo([], legs).segmentIcon).toBeUndefined();
});
