import { OutsidePage } from "app/components/screen/OutsidePage";
import { getEnv } from "app/core/config/getEnv";

/** Medical advice at a distance, on a page of its own. */
export const TeleassistanceScreen = () => (
  <OutsidePage titleTx="myPackage.teleassistance.title" uri={getEnv("TELEASSISTANCE_WIDGET_URL")} />
);
