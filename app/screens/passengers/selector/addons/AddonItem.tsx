/*
 * Shows one kind of luggage as a counter row, with explanatory paragraphs below it while the count
 * is above zero. SelectorRow reports a wanted count, which is turned into a single increase or
 * decrease for the owner of the selection.
 */
import { GreyLine } from '../../../../components/layout/GreyLine';
import { Text } from '../../../../design-system/Text';
import { AddonType } from '../../../../travel/passengers/AddonType';
import { getAddonIconFromType } from '../../../../travel/passengers/getAddonIconFromType';
import { getAddonDescriptionFromType } from '../../../../travel/passengers/passengerTexts';
import { SelectorRow } from '../SelectorRow';
import { addonInfoTexts } from './addonInfoTexts';

interface AddonItemProps {
  addonType: AddonType;
  increase: () => void;
  decrease: () => void;
  /**
   * The row compares the wanted number with this one: at 1, a wanted 2 calls increase and a wanted
   * 0 calls decrease. The size of the difference is ignored.
   */
  count: number;
  /** Paragraphs shown once the type is selected. */
  additionalInfoText: string[];
}

export const AddonItem = ({ addonType, increase, decrease, count, additionalInfoText }: AddonItemProps) => (
  <SelectorRow
    name={addonType === AddonType.BICYCLE ? addonInfoTexts('bicycle_on_train') : getAddonDescriptionFromType(addonType)}
    icon={getAddonIconFromType(addonType)}
    count={count}
    onChange={(wanted) => (wanted > count ? increase() : decrease())}
  >
    {additionalInfoText.length > 0 ? <GreyLine style={{ marginVertical: 12 }} /> : null}
    {additionalInfoText.map((paragraph, index) => (
      <Text key={paragraph} variant="sm" marginTop={index > 0 ? 1 : 0}>
        {paragraph}
      </Text>
    ))}
  </SelectorRow>
);
