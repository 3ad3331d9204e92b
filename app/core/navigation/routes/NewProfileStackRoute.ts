export const NewProfileStackRoute = {
  UPDATE_PERSONAL_INFORMATION: 'UpdatePersonalInformationScreen',
  UPDATE_CONSENTS: 'UpdateConsentsScreen',
  JOIN_CANOPY: 'JoinCanopyScreen',
  NEW_PROFILE_FINISH: 'NewProfileFinishScreen',
  NEW_PROFILE_WITH_VIPPS_ONBOARDING: 'NewProfileWithVippsOnboardingScreen',
  LINKED_PROFILE_WITH_VIPPS_ONBOARDING: 'LinkedProfileWithVippsOnboardingScreen',
} as const;

export type NewProfileStackRoute = (typeof NewProfileStackRoute)[keyof typeof NewProfileStackRoute];
