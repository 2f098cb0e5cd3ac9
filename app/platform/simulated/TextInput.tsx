// @ts-expect-error: the browser's own field, which comes without types
import TextInput from "react-native-web/dist/exports/TextInput";
import { withTextSize } from "app/platform/simulated/textSize";

export default withTextSize(TextInput);
