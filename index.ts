import "app/platform/device";
import { createElement } from "react";
import { App } from "app/core/App";
import { hideSplashScreen, keepSplashScreen } from "app/platform/splash";
import { startApp } from "app/platform/startApp";

keepSplashScreen();

const RegisteredApp = () => createElement(App, { hideSplashScreen });
startApp("zel", RegisteredApp);

export default App;
