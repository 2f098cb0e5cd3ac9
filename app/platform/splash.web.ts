type Splash = typeof import("./splash");

export const keepSplashScreen: Splash["keepSplashScreen"] = () => {};
export const hideSplashScreen: Splash["hideSplashScreen"] = () => {};
