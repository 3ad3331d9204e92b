import { fieldCorners } from '../../components/fields/fieldCorners';
import { InputField, type InputFieldProps } from '../../components/fields/InputField';
import { DepartureFill24Icon, DestinationFill24Icon, PositionFill24Icon } from '../../design-system/icons';
import { ColorSpinner } from '../../design-system/Spinners';
import { isZone } from '../../travel/period-products/seasonStops';
import {
  getDisplayTextPlaceInputSelection,
  isSelectedPlace,
  type PlaceInputSelection,
} from '../../travel/search/placeInputSelection';
import { stopSearchTexts as text } from './stopSearchTexts';
import type { Field } from './useStopFields';

interface StopFieldProps extends Pick<InputFieldProps, 'autofocus' | 'onFocus' | 'textRef'> {
  field: Field;
  selection: PlaceInputSelection;
  /** Whether the position will soon fill in this field, if it is empty. */
  isAwaited: boolean;
  /** Tells below the stop in which zone it lies. */
  showZoneInfo: boolean;
  onType: (typed: string) => void;
}

/** One of the two fields for the stops of a ticket. */
export function StopField({ field, selection, isAwaited, showZoneInfo, onType, ...input }: StopFieldProps) {
  const shownText = getDisplayTextPlaceInputSelection(selection);
  const placeholder = text(field === 'from' ? 'travel_from_short' : 'travel_to_short');
  return (
    <InputField
      {...input}
      value={shownText}
      description={showZoneInfo ? getZoneInfo(selection) : undefined}
      placeholder={placeholder}
      accessibilityLabel={shownText ? `${placeholder}, ${shownText}` : placeholder}
      icon={
        isAwaited && shownText === '' ? <ColorSpinner width={24} height={24} /> : getFromIcon(shownText, field === 'to')
      }
      isTopField={field === 'from'}
      style={field === 'from' ? fieldCorners.top : fieldCorners.bottom}
      selectTextOnFocus
      autoCorrect={false}
      onChange={onType}
      onClear={() => onType('')}
    />
  );
}

/** Undefined for a zone, whose name says it already. */
function getZoneInfo(selection: PlaceInputSelection): string | undefined {
  const place = isSelectedPlace(selection) ? selection.value : undefined;
  return place && !isZone(place) && 'shortDescription' in place ? place.shortDescription : undefined;
}

function getFromIcon(shownText: string, isDestination: boolean) {
  if (shownText === text('my_position')) return <PositionFill24Icon color="pine" />;
  return isDestination ? <DestinationFill24Icon color="pine" /> : <DepartureFill24Icon color="pine" />;
}
