/** Plays expo-network: a phone that is connected, and stays so. */
export const getNetworkStateAsync = async () => ({ isConnected: true });

export const addNetworkStateListener = () => ({ remove: () => {} });
