import { act, fireEvent, render, screen } from "@testing-library/react-native";
import { PhotoGallery } from "app/components/media/PhotoGallery";
import { goBack, openBesides } from "app/core/navigation/navigationService";
import { nothing, prepareStack } from "app/core/navigation/testing";

type PagesProps = import("react").ComponentProps<typeof import("app/components/media/GalleryPages").GalleryPages>;

// Its gestures need a device; what is left of it is to tell which picture it shows.
jest.mock("app/components/media/GalleryPages", () => ({
  GalleryPages: ({ ref, onIndexChange }: PagesProps) => {
    require("react").useImperativeHandle(ref, () => ({ goTo: (index: number) => onIndexChange(index) }));
    return null;
  },
}));

const pictures = ["a", "b", "c"].map((name) => ({ url: `https://zel.test/${name}.png` }));

test("the picture after the last is the first; saving takes the one that is shown", async () => {
  const [hideGallery, onPressSave] = [jest.fn(), jest.fn()];
  const gallery = { documentFilesImage: pictures, initialIndex: 1, hideGallery, onPressSave, infoVisible: true };
  await render(<PhotoGallery {...gallery} isGalleryOpen />);
  expect(await screen.findByText("2 z 3")).toBeTruthy();
  await fireEvent.press(screen.getByText("Następne"));
  await fireEvent.press(screen.getByText("Następne"));
  expect(screen.getByText("1 z 3")).toBeTruthy();
  await fireEvent.press(screen.getByText("Poprzednie"));
  await fireEvent.press(screen.getByLabelText("Zapisz plik"));
  expect(onPressSave).toHaveBeenCalledWith(pictures[2], hideGallery);
});

test("each opening starts at the picture that was asked for, and an empty list saves nothing", async () => {
  const onPressSave = jest.fn();
  const gallery = { hideGallery: jest.fn(), onPressSave, infoVisible: true };
  const { rerender } = await render(
    <PhotoGallery {...gallery} documentFilesImage={pictures} initialIndex={0} isGalleryOpen />,
  );
  await rerender(<PhotoGallery {...gallery} documentFilesImage={pictures} initialIndex={2} isGalleryOpen={false} />);
  await rerender(<PhotoGallery {...gallery} documentFilesImage={pictures} initialIndex={2} isGalleryOpen />);
  expect(await screen.findByText("3 z 3")).toBeTruthy();
  await rerender(<PhotoGallery {...gallery} documentFilesImage={[]} initialIndex={0} isGalleryOpen />);
  await fireEvent.press(screen.getByLabelText("Zapisz plik"));
  expect(onPressSave).not.toHaveBeenCalled();
});

const Pictures = () => (
  <PhotoGallery infoVisible isGalleryOpen documentFilesImage={pictures} initialIndex={0} hideGallery={() => {}} />
);

test("what a message opens isn't hidden by the pictures, which are there again afterwards", async () => {
  await prepareStack({ Home: { screen: Pictures }, FaqMenu: nothing })();
  await screen.findByText("1 z 3");
  await act(async () => openBesides("FaqMenu"));
  expect(screen.queryByText("1 z 3", { includeHiddenElements: true })).toBeNull();
  await act(async () => goBack());
  await screen.findByText("1 z 3");
});
