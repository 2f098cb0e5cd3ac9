import { act, fireEvent, render, screen } from "@testing-library/react-native";
import { Image, StyleSheet } from "react-native";
import { AnimatedCarousel } from "app/components/media/AnimatedCarousel";
import { AutoImage } from "app/components/media/AutoImage";
import { Icon } from "app/components/media/Icon";
import { fitImage } from "app/components/media/useAutoImage";
import { Icons } from "app/core/icons/Icons";

// The device's own driver moves pictures without telling the test.
jest.mock("app/platform/animationDriver", () => ({ useNativeDriver: false }));

test.each<[string, [number, number], [number?, number?], [number, number]]>([
  ["into a box", [400, 200], [100, 100], [100, 50]],
  ["to a width", [400, 200], [100], [100, 50]],
  ["to a height", [400, 200], [undefined, 100], [200, 100]],
  ["up to a larger box", [40, 20], [100, 100], [100, 50]],
  ["not at all before it is measured", [0, 0], [100, 100], [0, 0]],
])("a picture is scaled %s", (_, size, room, expected) => expect(fitImage(size, room)).toEqual(expected));

test("a remote picture takes its size from itself; a size in its style wins", async () => {
  jest
    .spyOn(Image, "getSize")
    .mockImplementation(((_: string, keep: (width: number, height: number) => void) => keep(400, 200)) as never);
  await render(
    <AutoImage testID="picture" source={{ uri: "https://zel.test/a.png" }} maxWidth={100} style={{ height: 7 }} />,
  );
  expect(StyleSheet.flatten(screen.getByTestId("picture").props.style)).toMatchObject({ width: 100, height: 7 });
});

test("an icon without an action takes no press", async () => {
  await render(<Icon icon={Icons.HOME} accessibilityLabel="Dom" />);
  expect(screen.queryByRole("button")).toBeNull();
  expect(screen.getByRole("img", { name: "Dom" })).toBeTruthy();
});

describe("the carousel", () => {
  const slides = ["a", "b", "c"].map((name, id) => ({
    id,
    attributes: { image: { data: { attributes: { url: `/${name}.png` } } } },
  }));
  const picturePlaces = () =>
    screen.getAllByTestId("slide").map((slide) => StyleSheet.flatten(slide.props.style).transform[0].translateX);
  const wait = (time: number) => act(async () => jest.advanceTimersByTime(time));
  /** They are drawn after the rest of the screen. */
  const drawPictures = () => wait(50);

  beforeEach(() => jest.useFakeTimers());
  afterEach(() => jest.useRealTimers());

  test("turns by itself, endlessly, until a dot is pressed, whose entry stays", async () => {
    await render(<AnimatedCarousel data={slides} />);
    await drawPictures();
    const [here, next, before] = picturePlaces();
    expect([here, Math.sign(next), Math.sign(before)]).toEqual([0, 1, -1]);
    await wait(2500 + 600);
    expect(picturePlaces()[1]).toBeCloseTo(0);
    await wait(2 * 2500);
    expect(picturePlaces()[0]).toBeCloseTo(0);
    await fireEvent.press(screen.getByLabelText("Grafika 3 z 3"));
    await wait(600);
    await wait(2 * 2500);
    expect(picturePlaces()[2]).toBeCloseTo(0);
  });

  test("waits for its pictures and starts with the first", async () => {
    const { rerender } = await render(<AnimatedCarousel data={[]} />);
    await wait(10_000);
    await rerender(<AnimatedCarousel data={slides} />);
    expect(screen.getAllByRole("button")).toHaveLength(3);
    expect(picturePlaces()[0]).toBe(0);
  });
});
