/** Mocks expo-network: the phone is always connected. */
export const getNetworkStateAsync = async () => ({ isConnected: true });

export const addNetworkStateListener = () => ({ remove: () => {} });
