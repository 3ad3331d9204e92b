export const FeedbackStackRoute = {
  GIVE_FEEDBACK_SCREEN: 'GiveFeedbackScreen',
  WRITE_FEEDBACK_SCREEN: 'WriteFeedbackScreen',
  HELP_AND_CONTACT: 'HelpAndContact',
  COMPLETED_FEEDBACK_SCREEN: 'CompletedFeedbackScreen',
  FEEDBACK_TAGS_SCREEN: 'FeedbackTagsScreen',
} as const;

export type FeedbackStackRoute = (typeof FeedbackStackRoute)[keyof typeof FeedbackStackRoute];
