export const getAppVersion = () => "1.0.0";
export const getBuildNumber = () => "1";
export const getApiLevel = () => 35;
