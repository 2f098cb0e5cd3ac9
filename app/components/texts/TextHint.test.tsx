import { fireEvent, render, screen } from "@testing-library/react-native";
import { TextHint } from "app/components/texts/TextHint";
import { trackEvent } from "app/core/analytics";
import { openAddress } from "app/platform/links";

jest.mock("app/core/analytics", () => ({ trackEvent: jest.fn() }));
jest.mock("app/platform/links", () => ({ openAddress: jest.fn() }));

test("the link calls back, or opens the box's own sheet and says so", async () => {
  const onPressLink = jest.fn();
  const hint = { title: "Na czczo.", linkText: "Dlaczego?", onPressLink, analyticsTrackEvent: "hint_opened" };
  const { rerender } = await render(<TextHint {...hint} />);
  await fireEvent.press(screen.getByText("Dlaczego?"));
  expect(onPressLink).toHaveBeenCalledTimes(1);
  expect(trackEvent).not.toHaveBeenCalled();
  await rerender(<TextHint {...hint} enableBottomSheetModal bottomModalDescription="Bo tak jest dokładniej." />);
  expect(screen.queryByText("Bo tak jest dokładniej.")).toBeNull();
  await fireEvent.press(screen.getByText("Dlaczego?"));
  expect(screen.getByText("Bo tak jest dokładniej.")).toBeTruthy();
  expect(trackEvent).toHaveBeenCalledWith("hint_opened");
  expect(onPressLink).toHaveBeenCalledTimes(1);
});

test("more text comes and goes on demand, and the addresses in it open", async () => {
  await render(<TextHint title="Na czczo." showMoreText="Pytania są na https://zel.test/pomoc. Jest tam też cennik" />);
  expect(screen.queryByText(/też cennik/)).toBeNull();
  await fireEvent.press(screen.getByText("Zobacz więcej"));
  await fireEvent.press(screen.getByText("https://zel.test/pomoc"));
  expect(openAddress).toHaveBeenCalledWith("https://zel.test/pomoc");
  await fireEvent.press(screen.getByText("Zobacz mniej"));
  expect(screen.queryByText(/też cennik/)).toBeNull();
});
