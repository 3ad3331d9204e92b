import { Button } from '../design-system/Button';
import { PressArea } from '../design-system/base/PressArea';
import { Text } from '../design-system/Text';
import { readAloud } from './readAloud';
import { renderWithApp } from './renderWithApp';

test('finds elements that a screen reader can’t reach or describe', async () => {
  await renderWithApp(
    <PressArea onPress={() => {}}>
      <Text>Card</Text>
      <Button variant="primary" size="md" onPress={() => {}}>
        Buy
      </Button>
    </PressArea>,
  );
  expect(readAloud()).toEqual({
    lines: ['Card Buy'],
    faults: [`"Card Buy" doesn't tell that it can be pressed`, `"Buy" can't be reached inside "Card Buy"`],
  });
});
