import { accountScreens } from "app/account/screens";
import { benefitsScreens } from "app/benefits/screens";
import { bookingScreens } from "app/booking/screens";
import type { InsideParams } from "app/core/navigation/RouteParams";
import type { ScreenRow, ScreenTable } from "app/core/navigation/ScreenTable";
import { declarationsScreens } from "app/declarations/screens";
import { homeScreens } from "app/home/screens";
import { BottomTabNavigator } from "app/navigation/BottomTabNavigator";
import { occupationalScreens } from "app/occupational/screens";
import { recordsScreens } from "app/records/screens";
import { searchScreens } from "app/search/screens";
import { sessionInsideScreens } from "app/session/insideScreens";
import { videoScreens } from "app/video/screens";

/** Everything that a signed-in patient or a guest can reach. */
export const insideScreens: ScreenTable<InsideParams> = {
  BottomTabs: { screen: BottomTabNavigator, onlyOn: "phone" },
  ...homeScreens,
  ...searchScreens,
  ...bookingScreens,
  ...recordsScreens,
  ...declarationsScreens,
  ...occupationalScreens,
  ...videoScreens,
  ...accountScreens,
  ...benefitsScreens,
  ...sessionInsideScreens,
};

type Place = { path: string[]; row: ScreenRow };

const getPlaces = (screens: Record<string, ScreenRow>, above: string[] = []): Place[] =>
  Object.entries(screens).flatMap(([name, row]) => {
    const path = [...above, name];
    return row.inner ? getPlaces(row.inner, path) : [{ path, row }];
  });

/** Every screen inside the app, with the routes on the way to it. */
export const insidePlaces = getPlaces(insideScreens);
