import { fireEvent, render, screen } from "@testing-library/react-native";
import { Image } from "react-native";
import { FormattedTextItem } from "app/components/texts/FormattedTextItem";
import { Markdown } from "app/components/texts/Markdown";
import { ParsedLabel } from "app/components/texts/ParsedLabel";
import { useFormattedDescription } from "app/components/texts/useFormattedDescription";
import { FormattedTextVariant } from "app/core/AlertModalConfig";
import * as flags from "app/platform/flags";
import { openAddress } from "app/platform/links";
import { WebView } from "app/platform/webView";

jest.mock("app/platform/flags", () => ({ __esModule: true, isWeb: false, isAndroid: true, isIOS: false }));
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

test.each([
  ['<a class="b" href="www.zel.test/dieta">dieta</a>', 'href="https://www.zel.test/dieta"'],
  ["<a href='mailto:dieta@zel.test'>napisz</a>", "href='mailto:dieta@zel.test'"],
])("a link in HTML leads where its editor meant: %s", async (description, link) => {
  await render(<Description description={description} htmlFormatting />);
  expect(jest.mocked(WebView).mock.calls[0][0].html).toContain(link);
});

test("a label's link opens its address", async () => {
  await render(<ParsedLabel label='Akceptuję <a href="https://zel.test/regulamin">regulamin</a>' />);
  await fireEvent.press(screen.getByText("regulamin"));
  expect(openAddress).toHaveBeenCalledWith("https://zel.test/regulamin");
});

test("a consent's text isn't named like its only link, as an iPhone would press the text in its place", async () => {
  Object.assign(flags, { isIOS: true });
  const link = '<a href="https://zel.test/regulamin">regulamin</a>';
  await render(<ParsedLabel onlyLinksAreRead label={`Akceptuję ${link}`} />);
  const { accessibilityLabel } = screen.getByLabelText(/regulamin/).props;
  expect(accessibilityLabel).not.toBe("regulamin");
  Object.assign(flags, { isIOS: false });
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

test("a link alone on its line lies in no other text, as Android's screen reader would press beside it", async () => {
  await render(<Markdown text={"Zobacz też:\n\n[Sen](https://zel.test/sen)"} />);
  expect(screen.getByRole("link", { name: "Sen" }).parent?.type).toBe("View");
});

test.each([
  [
    "a block of HTML",
    "<div>\n  <p>Śpij <b>osiem</b><br>godzin</p>\n  <ul><li>cisza</li></ul>\n</div>",
    "Śpij osiem\ngodzin|cisza",
  ],
  ["a tag alone on its line", "<center>\nWażne\n</center>\n\nDalej", "Ważne|Dalej"],
  ["a tag that nobody closed", "<div class=a\nWażne: x < 5", "<div class=a\nWażne: x < 5"],
  [
    "entities",
    "&bdquo;Sen&rdquo; &ndash; &#8222;oacute&#x201D; &oacute;&zdot;&lstrok;&Eogon; &nieznane;",
    "„Sen” – „oacute” óżłĘ &nieznane;",
  ],
  ["a crossed-out word", "~~10~~ 12 zł", "10 12 zł"],
  ["no script and no remark", "A<!-- b --> <script>c</script>d\n\n<script>e", "A d"],
])("Markdown keeps the words of %s", async (_, text, words) => {
  await render(<Markdown text={text} />);
  expect(
    screen
      .getAllByText(/./)
      .map(({ children }) => children.join(""))
      .join("|"),
  ).toBe(words);
});

test("Markdown shows pictures within links and bold text, which still open their links", async () => {
  jest
    .spyOn(Image, "getSize")
    .mockImplementation(((_: string, keep: (width: number, height: number) => void) =>
      keep(2, 1)) as typeof Image.getSize);
  await render(
    <Markdown text="Zobacz [mapę ![Plan](/plan.png)](https://zel.test/mapa), **a tu ![Wejście](/w.png)**" />,
  );
  expect(screen.getByLabelText("Wejście")).toBeTruthy();
  expect(screen.getByText("mapę ")).toBeTruthy();
  await fireEvent.press(screen.getByRole("link", { name: "Plan" }));
  expect(openAddress).toHaveBeenCalledWith("https://zel.test/mapa");
});
