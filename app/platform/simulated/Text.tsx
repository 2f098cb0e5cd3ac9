// @ts-expect-error: the browser's own text, which comes without types
import Text from "react-native-web/dist/exports/Text";
import { withTextSize } from "app/platform/simulated/textSize";

export default withTextSize(Text);
