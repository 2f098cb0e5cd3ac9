import type { NavigationProp } from "@react-navigation/native";
import type { NativeStackNavigationOptions, NativeStackScreenProps } from "@react-navigation/native-stack";
import type { FunctionComponent } from "react";
import type { ForWhom, InsideParams, RouteName, RouteParams } from "app/core/navigation/RouteParams";

export type ScreenProps<Name extends RouteName> = NativeStackScreenProps<RouteParams, Name>;

/** A screen's own, for what leads on from it: who has left the screen by then stays where they are. */
export type OwnNavigation = Pick<NavigationProp<RouteParams>, "dispatch" | "goBack" | "navigate">;

/** An iPhone shows no alert over a screen whose `presentation` makes it a window. */
export type ScreenOptions = Omit<NativeStackNavigationOptions, "presentation">;

export type ScreenRow<Props = never> = {
  screen: FunctionComponent<Props>;
  options?: ScreenOptions;
  /**
   * By it mails and other pages lead here on the web. It is no address of the screen's own: once open, the screen stands
   * in the address bar by its route's name. A reload finds it by that, too, but before the sign-in only if `isReopened`.
   */
  entryAddress?: string;
  /**
   * A reload or a bookmark opens it again, and the browser's buttons do if it has no `entryAddress`. The other screens
   * live on what was chosen before them, so they lead home.
   */
  isReopened?: boolean;
  /** What its address may tell it: values of a type, or just the ones that there are. Anybody can write an address. */
  addressValues?: Record<string, "number" | "number or null" | "boolean" | readonly unknown[]>;
  /**
   * It is for one person at a time, so whoever is chosen there is never chosen for home and the lists. Any other screen has
   * an account of its own only where it is opened for somebody.
   */
  hasOwnAccount?: boolean;
  /** It shows one record, such as a visit, and so opens above whatever led to it, be it the same screen. */
  hasOwnRecord?: boolean;
  /** In a large window of the web version the menu stands beside it. */
  hasSideMenu?: boolean;
  onlyOn?: "phone" | "web";
  /** The table of the stack that the screen is. */
  inner?: Record<string, ScreenRow>;
};

/** The row of a screen that is told for whom it is says whether it always has an account of its own. */
type OwnAccount<Params> = Params extends ForWhom ? { hasOwnAccount: boolean } : unknown;

/** A screen that has to be told more than that shows one record. */
type OwnRecord<Params> =
  Partial<Omit<Params, keyof ForWhom>> extends Omit<Params, keyof ForWhom> ? unknown : { hasOwnRecord: true };

/** A feature tells its screens in such tables, from which navigation builds all that it knows of them. */
export type ScreenTable<Params> = {
  [Name in keyof Params]: ScreenRow<ScreenProps<Name & RouteName>> & OwnAccount<Params[Name]> & OwnRecord<Params[Name]>;
};

/** A feature's part of the screens inside the app. */
export type InsideScreens = Partial<ScreenTable<InsideParams>>;
