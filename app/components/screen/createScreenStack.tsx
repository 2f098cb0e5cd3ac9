import { NavigationContext } from "@react-navigation/native";
import { createNativeStackNavigator } from "@react-navigation/native-stack";
import { type FunctionComponent, use } from "react";
import { BackGesture } from "app/components/screen/BackGesture";
import { guardScreen } from "app/components/screen/guardScreen";
import { ScreenStores, type ScreenStoresProps } from "app/components/screen/ScreenStores";
import { SwipeBack, type SwipeBackProps } from "app/components/screen/SwipeBack";
import type { ScreenOptions, ScreenRow } from "app/core/navigation/ScreenTable";
import { stackOptions } from "app/core/navigation/stackOptions";
import { stackRouter } from "app/core/navigation/stackRouter";
import { isIOS, isWeb } from "app/platform/flags";

const createLayout =
  ({ hasOwnAccount }: ScreenRow) =>
  (screen: ScreenStoresProps & SwipeBackProps) => (
    <>
      {isIOS && <SwipeBack {...screen} />}
      <ScreenStores {...screen} hasOwnAccount={hasOwnAccount}>
        <BackGesture>{guardScreen(screen)}</BackGesture>
      </ScreenStores>
    </>
  );

/** By it a second press is known, which opens nothing more. */
const getRecordId = ({ params = {} }: { params?: object }) => JSON.stringify(params);

const BUILD = isWeb ? "web" : "phone";

type ScreenStackProps<Params> = {
  /** The table's first screen unless told otherwise. */
  initialRouteName?: keyof Params & string;
};

type Rows<Params> = { [Name in keyof Params]: ScreenRow };

export const createScreenStack = <Params,>(screens: Rows<Params>, options?: ScreenOptions) => {
  const Stack = createNativeStackNavigator();
  const rows = Object.entries<ScreenRow>(screens)
    .filter(([, { onlyOn = BUILD }]) => onlyOn === BUILD)
    .map(([name, row]) => ({ name, row, layout: createLayout(row) }));
  return ({ initialRouteName }: ScreenStackProps<Params>) => {
    const around = use(NavigationContext);
    return (
      <Stack.Navigator
        initialRouteName={initialRouteName}
        screenOptions={{ ...stackOptions, ...options }}
        UNSTABLE_router={(original) => stackRouter(original, around)}
      >
        {rows.map(({ name, row, layout }) => (
          <Stack.Screen
            key={name}
            name={name}
            component={row.screen as FunctionComponent}
            options={row.options}
            getId={row.hasOwnRecord ? getRecordId : undefined}
            layout={layout}
          />
        ))}
      </Stack.Navigator>
    );
  };
};

/** The members of a row whose screen is a stack of its own. */
export const innerStack = <Params,>(inner: Rows<Params>, options?: ScreenOptions) => {
  const screen: FunctionComponent = createScreenStack(inner, options);
  return { screen, inner };
};
