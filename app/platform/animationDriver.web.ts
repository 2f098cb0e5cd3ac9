export const useNativeDriver: typeof import("./animationDriver").useNativeDriver = false;
