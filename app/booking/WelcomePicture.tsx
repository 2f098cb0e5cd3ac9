import { useWindowDimensions } from "react-native";
import { Icon } from "app/components/media/Icon";
import { Icons } from "app/core/icons/Icons";

/** Of the window's height, so that the buttons stay in sight on small phones. */
const LARGEST_SHARE = 0.3;

/** At the end of a booking, when nothing is left to be done. */
export const WelcomePicture = () => {
  const { height } = useWindowDimensions();
  return <Icon icon={Icons.WELCOME_EMAIL} size={Math.min(242, height * LARGEST_SHARE)} />;
};
