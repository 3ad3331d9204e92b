import { getAppVersionSemver } from '../../../core/device/appVersion';
import type { UserProfile } from '../../../core/session/UserProfile';
import type { CheckboxQuestion, RatingQuestion, SurveyData } from './appSurveyData';

export const getCheckboxFinalData = ({ id, alternatives }: CheckboxQuestion) => {
  const ticked = alternatives.filter(({ checked }) => checked);
  return {
    type: 'checkbox',
    rank: 2,
    id,
    response: ticked.map((one) => one.id),
    comment: ticked.find(({ freeText }) => freeText)?.freeText,
  };
};

const getRatingFinalData = ({ id, alternatives }: RatingQuestion, index: number) => ({
  type: 'rating',
  rank: index + 3,
  id,
  response: alternatives.map((one) => ({ id: one.id, rating: one.rating })),
});

/** Leaves out the email address of travellers who don't want to be contacted. */
export async function packSurveyDataForFurtherAnalysis(
  data: SurveyData,
  userProfile: UserProfile | undefined,
  agreeToFurtherContact: boolean,
) {
  const [stars, usage, finding, buying, travelling, more] = data;
  const ratings = [finding, buying, travelling].map(getRatingFinalData);
  return {
    originId: 'app-survey',
    surveyResponse: [
      { type: 'star-rating', rank: 1, id: stars.id, response: stars.rating },
      getCheckboxFinalData(usage),
      ...ratings,
      { type: 'free-text', rank: ratings.length + 3, id: more.id, response: more.freeText },
    ],
    userId: userProfile?.userId,
    agreeToFurtherContact,
    contactEmail: agreeToFurtherContact ? userProfile?.email : undefined,
    appVersion: await getAppVersionSemver(),
  };
}
