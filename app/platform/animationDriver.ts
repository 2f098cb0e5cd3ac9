/** A phone moves things smoothly while the app's own code is busy; a browser has no such driver. */
export const useNativeDriver: boolean = true;
