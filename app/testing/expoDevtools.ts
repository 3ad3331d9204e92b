/** In a development build the database offers itself to a debugger; in the tests there is none to look for. */
export const getDevToolsPluginClientAsync = async () => ({ addMessageListener: () => {} });
