import { Text } from "react-native";
import { startApp } from "app/platform/startApp";

/** The smallest app of the same stack: one text. Start-up times are told as multiples of its own. */
startApp("smallest", () => <Text>Zaloguj się</Text>);
