/** Mocks the debugger connection that the database opens in development builds. */
export const getDevToolsPluginClientAsync = async () => ({ addMessageListener: () => {} });
