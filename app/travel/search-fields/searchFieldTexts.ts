import { createTextWithBundle } from '../../core/texts/createTextWithBundle';

export const searchFieldTexts = createTextWithBundle({
  switch: { no: 'Swap retning på søk', sv: 'Byt riktning för sökning', en: 'Swap direction on search' },
});
