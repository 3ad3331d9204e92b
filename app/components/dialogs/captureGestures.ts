/** For content that handles dragging itself, so that the surrounding drawer doesn't move. */
export const captureGestures = {
  onStartShouldSetResponder: () => true,
  onResponderTerminationRequest: () => false,
};
