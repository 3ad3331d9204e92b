/** For what follows the finger itself: the drawer around it then stays in its place. */
export const ownGestures = {
  onStartShouldSetResponder: () => true,
  onResponderTerminationRequest: () => false,
};
