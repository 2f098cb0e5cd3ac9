import { render, renderHook, screen } from "@testing-library/react-native";
import { AccessibilityInfo } from "react-native";
import { Announcement } from "app/components/texts/Announcement";
import { useAnnouncement } from "app/components/texts/useAnnouncement";
import * as flags from "app/platform/flags";

jest.mock("app/platform/flags", () => ({ __esModule: true, isWeb: false, isAndroid: true, isIOS: false }));

const runOnIPhone = (isIOS: boolean) => Object.assign(flags, { isIOS, isAndroid: !isIOS });
const say = jest.mocked(AccessibilityInfo.announceForAccessibilityWithOptions);
const said = () => say.mock.calls.map(([words]) => words);

beforeEach(() => {
  say.mockClear();
  runOnIPhone(true);
});

test("Android makes a live region of words that are already there, as it is silent on a region that comes with them", async () => {
  runOnIPhone(false);
  const regions: unknown[] = [];
  const follow = () => void regions.push(useAnnouncement("Nie udało się", { isAlert: true }).accessibilityLiveRegion);
  await renderHook(follow);
  expect(regions).toEqual([undefined, "assertive"]);
  expect(said()).toEqual([]);
});

test("an iPhone is given the words when they come and when they change, each time once", async () => {
  await render(<Announcement text="" />);
  await screen.rerender(<Announcement text="Zły PIN" />);
  await screen.rerender(<Announcement text="Zły PIN" preset="error" />);
  await screen.rerender(<Announcement tx="search.emptyList" />);
  expect(said()).toEqual(["Zły PIN", "Brak wyników"]);
});

test("what stands there from the start is said only once it changes", async () => {
  await render(<Announcement onlyChanges text="maj 2026" />);
  expect(said()).toEqual([]);
  await screen.rerender(<Announcement onlyChanges text="czerwiec 2026" />);
  expect(said()).toEqual(["czerwiec 2026"]);
});
