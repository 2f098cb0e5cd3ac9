import { fireEvent, render, screen } from "@testing-library/react-native";
import { FormattedTextItem } from "app/components/texts/FormattedTextItem";
import { Markdown } from "app/components/texts/Markdown";
import { ParsedLabel } from "app/components/texts/ParsedLabel";
import { useFormattedDescription } from "app/components/texts/useFormattedDescription";
import { FormattedTextVariant } from "app/core/AlertModalConfig";
import { openAddress } from "app/platform/links";
import { WebView } from "app/platform/webView";

jest.mock("app/platform/links", () => ({ openAddress: jest.fn() }));
jest.mock("app/platform/webView", () => ({ WebView: jest.fn(() => null) }));

const Description = (options: Parameters<typeof useFormattedDescription>[0]) =>
  useFormattedDescription(options).renderFormattedDescription();

beforeEach(() => jest.clearAllMocks());

test("a description with HTML becomes a page without scripts, but only where that is asked for", async () => {
  const description = "<b>Na czczo</b>";
  const { rerender } = await render(<Description description={description} />);
  expect(screen.getByText(description)).toBeTruthy();
  expect(WebView).not.toHaveBeenCalled();
  await rerender(<Description description={description} htmlFormatting fadeInAnimation />);
  const [page] = jest.mocked(WebView).mock.calls[0];
  expect(page.allowScripts).toBe(false);
  expect(page.html).toContain(`<body><div class="fade-in-text">${description}</div></body>`);
});

test("a label's link opens its address", async () => {
  await render(<ParsedLabel label='Akceptuję <a href="https://zel.test/regulamin">regulamin</a>' />);
  await fireEvent.press(screen.getByText("regulamin"));
  expect(openAddress).toHaveBeenCalledWith("https://zel.test/regulamin");
});

test("a numbered row counts from one", async () => {
  await render(<FormattedTextItem variant={FormattedTextVariant.NumberedListText} index={2} text="Usiądź" />);
  expect(screen.getByText("3.")).toBeTruthy();
});

test("Markdown shows its words without marks and scripts, and its links open", async () => {
  const line = "Śpij **osiem** godzin, [czytaj](https://zel.test/sen) więcej.<script>alert(1)</script>";
  await render(<Markdown text={`# Sen\n\n${line}\n\n3. cisza\n4. chłód`} />);
  expect(screen.queryByText(/alert/)).toBeNull();
  for (const words of ["Sen", "osiem", "3.", "cisza", "4.", "chłód"]) expect(screen.getByText(words)).toBeTruthy();
  await fireEvent.press(screen.getByText("czytaj"));
  expect(openAddress).toHaveBeenCalledWith("https://zel.test/sen");
});
