import { StackActions } from "@react-navigation/native";
import { act, fireEvent, screen } from "@testing-library/react-native";
import { useEffect } from "react";
import { Platform, Text } from "react-native";
import { BackButton } from "app/components/screen/BackButton";
import { innerStack } from "app/components/screen/createScreenStack";
import type { Booking } from "app/core/entities/booking";
import type { MyDocumentRecord } from "app/core/entities/document";
import { goBack, navigate, navigationRef, openBesides } from "app/core/navigation/navigationService";
import type { OwnNavigation, ScreenProps } from "app/core/navigation/ScreenTable";
import { nothing, prepareStack } from "app/core/navigation/testing";
import * as flags from "app/platform/flags";
import { startTestApp } from "app/startTestApp";

jest.mock("app/platform/flags", () => ({ __esModule: true, isWeb: false, isAndroid: true, isIOS: false }));

startTestApp();
afterEach(() => {
  Object.assign(flags, { isIOS: false });
  jest.restoreAllMocks();
});

let documents: OwnNavigation;
const onOpen = jest.fn();

const MyDocuments = ({ navigation }: ScreenProps<"MyDocuments">) => {
  documents = navigation;
  useEffect(() => onOpen(navigation), [navigation]);
  return null;
};

const record = { ...nothing, hasOwnRecord: true };
const renderStack = prepareStack({
  HomeMenu: nothing,
  HomeBookingArchival: record,
  MyDocumentsNavigator: innerStack({ MyDocuments: { screen: MyDocuments }, MyDocumentDetails: record }),
});

type Open = { name: string; state?: { routes: Open[] } };
const listOpen = (routes: Open[] = navigationRef.getRootState()?.routes ?? []): string[] =>
  routes.flatMap(({ name, state }) => (state ? listOpen(state.routes) : name));

test("a record opens above the others, also above itself, but not by a second press", async () => {
  await renderStack();
  for (const bookingId of [1, 2, 2, 1]) await act(async () => navigate("HomeBookingArchival", { bookingId }));
  const visits = navigationRef.getRootState()?.routes.flatMap(({ params }) => params ?? []);
  expect(visits).toEqual([{ bookingId: 1 }, { bookingId: 2 }, { bookingId: 1 }]);
});

const openVisit = ({ navigate: lead }: OwnNavigation) => lead("HomeBookingArchival", { bookingId: 1 });
const openDetails = () => documents.navigate("MyDocumentDetails", { document: {} as MyDocumentRecord });
const openMessage = () => openBesides("HomeBookingArchival", { bookingId: 1 });
const end = (navigation: OwnNavigation) => navigation.goBack();
const giveWay = ({ dispatch }: OwnNavigation) => dispatch(StackActions.replace("HomeBookingArchival"));

test.each([
  ["leads on", openVisit, ["MyDocuments", "HomeBookingArchival"]],
  ["ends", end, []],
  ["gives way to another", giveWay, ["HomeBookingArchival"]],
])("the first screen of an inner stack %s as soon as it opens", async (_, lead, opened) => {
  onOpen.mockImplementationOnce(lead);
  await renderStack();
  await act(async () => navigate("MyDocumentsNavigator"));
  expect(listOpen()).toEqual(["HomeMenu", ...opened]);
});

test.each([
  ["ends below the next one", end, openDetails, ["MyDocumentDetails"]],
  ["ends below a message", end, openMessage, ["HomeBookingArchival"]],
  ["can't give way below the next one", giveWay, openDetails, ["MyDocuments", "MyDocumentDetails"]],
])("the first screen of an inner stack %s without closing it", async (_, lead, cover, opened) => {
  await renderStack();
  await act(async () => navigate("MyDocumentsNavigator"));
  await act(async () => cover());
  await act(async () => lead(documents));
  expect(listOpen()).toEqual(["HomeMenu", ...opened]);
});

const ask = jest.fn();
const Asking = () => (
  <>
    <Text>Pytanie</Text>
    <BackButton onPress={ask} />
  </>
);

test('VoiceOver\'s gesture for "back" asks what the screen in front does then', async () => {
  Object.assign(flags, { isIOS: true });
  await prepareStack({ HomeMenu: nothing, Video: { screen: Asking } })();
  await act(async () => openBesides("Video", { booking: {} as Booking }));
  await fireEvent(screen.getByText("Pytanie"), "accessibilityEscape");
  expect([ask.mock.calls.length, listOpen()]).toEqual([1, ["HomeMenu", "Video"]]);
});

test.each([
  ["may be swiped away alone", nothing, [false, true, true]],
  ["forbids it", { ...nothing, options: { gestureEnabled: false } }, [false, false, false]],
  ["has a way back of its own", { screen: Asking }, [false, false, false]],
])("on an iPhone no swipe closes a whole stack while the screen in front %s", async (_, Question, expected) => {
  Object.assign(flags, { isIOS: true });
  jest.replaceProperty(Platform, "OS", "ios");
  const draw = prepareStack({
    HomeMenu: nothing,
    MyDocumentsNavigator: innerStack({
      MyDocuments: { screen: MyDocuments },
      MyDocumentDetails: innerStack({ Question }),
    }),
  });
  const canSwipe = () =>
    screen.root
      ?.queryAll(({ type, props }) => type === "RNSScreen" && !props["aria-hidden"])
      .map(({ props }) => props.gestureEnabled !== false);
  await draw();
  await act(async () => navigate("MyDocumentsNavigator"));
  expect(canSwipe()).toEqual([true, true]);
  await act(async () => openDetails());
  expect(canSwipe()).toEqual(expected);
  await act(async () => goBack());
  expect(canSwipe()).toEqual([true, true]);
});
