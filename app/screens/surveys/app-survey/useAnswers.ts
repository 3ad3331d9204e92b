import { useAtom } from 'jotai';
import {
  appSurveyData,
  type CheckboxQuestion,
  type FreeTextQuestion,
  getCurrentQuestion,
  type RatingQuestion,
  type StarQuestion,
  withAnswer,
} from './appSurveyData';

type Question = StarQuestion | CheckboxQuestion | RatingQuestion | FreeTextQuestion;

/** The question of one page, and a function to save its answer. */
export function useQuestion<Kind extends Question>(pageId: number): [Kind, (answer: (question: Kind) => Kind) => void] {
  const [data, setData] = useAtom(appSurveyData);
  return [
    getCurrentQuestion<Kind>(pageId, data),
    (answer) => setData((current) => withAnswer(current, pageId, answer)),
  ];
}

export const setStarRatingAnswer =
  (rating: number) =>
  (question: StarQuestion): StarQuestion => ({ ...question, rating });

export const setCheckboxQuestionAnswer =
  (id: string, checked: boolean, freeText?: string) =>
  (question: CheckboxQuestion): CheckboxQuestion => ({
    ...question,
    alternatives: question.alternatives.map((one) => (one.id === id ? { ...one, checked, freeText } : one)),
  });

export const setRatingQuestionAnswer =
  (id: string, rating: number) =>
  (question: RatingQuestion): RatingQuestion => ({
    ...question,
    alternatives: question.alternatives.map((one) => (one.id === id ? { ...one, rating } : one)),
  });

export const setFreeTextQuestionAnswer =
  (freeText?: string) =>
  (question: FreeTextQuestion): FreeTextQuestion => ({ ...question, freeText });
