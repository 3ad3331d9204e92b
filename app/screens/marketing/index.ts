export { logOutOfMarketing, setMoengageLanguage, trackScreenViewToMoengange } from './marketingCalls';
export { intitializeMoengage, useMoengage } from './useMoengage';
export { useTrackCurrentOperator } from './useTrackCurrentOperator';
export { useTrackPermissions } from './useTrackPermissions';
