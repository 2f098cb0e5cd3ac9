export const getAppVersion = () => "";
export const getBuildNumber = () => "";
export const getApiLevel = () => 0;
