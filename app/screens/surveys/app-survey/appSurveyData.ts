import { createAtom, type StateAtom } from '../../../core/state/createAtom';
import { GlobalStateKeys } from '../../../core/state/GlobalStateKeys';
import type { appSurveyTexts as text } from './appSurveyTexts';

type TextKey = Parameters<typeof text>[0];

export interface StarQuestion {
  id: string;
  title: TextKey;
  subtitle: TextKey;
  /** 0 if no star is selected. */
  rating: number;
}

export interface CheckboxQuestion {
  id: string;
  title: TextKey;
  subtitle: TextKey;
  maxAllowedAlternatives: number;
  alternatives: {
    id: string;
    title: TextKey;
    checked: boolean;
    showTextInput: boolean;
    freeText?: string | undefined;
  }[];
}

export interface RatingQuestion {
  id: string;
  title: TextKey;
  subtitle: TextKey;
  /** -1 if not answered, 0 for "don't know". */
  alternatives: { id: string; title: TextKey; rating: number }[];
}

export interface FreeTextQuestion {
  id: string;
  title: TextKey;
  freeText?: string | undefined;
}

export type SurveyData = [
  StarQuestion,
  CheckboxQuestion,
  RatingQuestion,
  RatingQuestion,
  RatingQuestion,
  FreeTextQuestion,
];
type SurveyQuestion = SurveyData[number];

/** Six questions, and the page that sends the answers. */
export const numberOfAppSurveyQuestions = 7;

const option = (id: TextKey, showTextInput = false) => ({ id, title: id, checked: false, showTextInput });
const statement = (id: TextKey) => ({ id, title: id, rating: -1 });

const unanswered: SurveyData = [
  { id: 'stars', title: 'stars_title', subtitle: 'stars_subtitle', rating: 0 },
  {
    id: 'usage',
    title: 'usage_title',
    subtitle: 'usage_subtitle',
    maxAllowedAlternatives: 3,
    alternatives: [option('find'), option('buy'), option('show'), option('follow'), option('other', true)],
  },
  {
    id: 'finding',
    title: 'finding_title',
    subtitle: 'rating_subtitle',
    alternatives: [statement('search_easy'), statement('search_right')],
  },
  {
    id: 'buying',
    title: 'buying_title',
    subtitle: 'rating_subtitle',
    alternatives: [statement('buying_fast'), statement('price_clear')],
  },
  {
    id: 'travelling',
    title: 'travelling_title',
    subtitle: 'rating_subtitle',
    alternatives: [statement('ticket_at_hand'), statement('delays_told')],
  },
  { id: 'more', title: 'more_title' },
];

export const appSurveyData: StateAtom<SurveyData> = createAtom<SurveyData>({
  key: GlobalStateKeys.AppSurveyData,
  owner: 'traveller',
  default: unanswered,
});

export const getCurrentQuestion = <Question extends SurveyQuestion>(pageId: number, data: SurveyData): Question =>
  data[pageId] as Question;

/** Replaces a question with its answered version. */
export const withAnswer = <Question extends SurveyQuestion>(
  data: SurveyData,
  pageId: number,
  answer: (question: Question) => Question,
): SurveyData =>
  data.map((question, index) => (index === pageId ? answer(question as Question) : question)) as SurveyData;

export const getCountOfChecked = ({ alternatives }: CheckboxQuestion): number =>
  alternatives.filter(({ checked }) => checked).length;
