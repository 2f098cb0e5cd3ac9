import "app/platform/device";
// The stores read what the device keeps while the rest is still being prepared.
import "app/rootStoreInstance";
import { createElement } from "react";
import { App } from "app/App";
import { hideSplashScreen, keepSplashScreen } from "app/platform/splash";
import { startApp } from "app/platform/startApp";

keepSplashScreen();

const RegisteredApp = () => createElement(App, { hideSplashScreen });

// The bundler drops the developers' page of components from a release.
if (__DEV__ && globalThis.location?.pathname === "/kit") {
  import("app/startKit");
} else {
  startApp("zel", RegisteredApp);
}

export default App;
