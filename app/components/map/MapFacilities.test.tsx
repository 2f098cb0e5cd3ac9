import { act, fireEvent, render, screen } from "@testing-library/react-native";
import { CoveredNamesContext, FacilityMarker } from "app/components/map/FacilityMarker";
import { MapFacilities } from "app/components/map/MapFacilities";

const facilities = [
  { id: 1, title: "ZEL Łódź", address: { latitude: 51.7, longitude: 19.4 } },
  { id: 2, title: "ZEL bez miejsca", address: { latitude: 0, longitude: 19.4 } },
  { id: 3, title: "ZEL Gdynia", address: { latitude: 54.5, longitude: 18.5 } },
].map((facility) => facility as typeof facility & { address: never });

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test("places whose position is known get a marker, and a row too when no streets appear", async () => {
  const onPressMarker = jest.fn();
  await render(
    <MapFacilities
      facilities={facilities}
      initialRegion={{ latitude: 52, longitude: 21, latitudeDelta: 1, longitudeDelta: 1 }}
      renderMarkerItem={(facility) => <FacilityMarker facility={facility} onPressMarker={onPressMarker} />}
    />,
  );
  expect(screen.getAllByText(/^ZEL/).map(({ props }) => props.children)).toEqual(["ZEL Łódź", "ZEL Gdynia"]);
  expect(screen.queryAllByRole("button")).toHaveLength(0);
  await act(async () => jest.advanceTimersByTime(10_000));
  await fireEvent.press(screen.getAllByRole("button")[1]);
  expect(onPressMarker).toHaveBeenCalledWith(facilities[2]);
});

test("a pin whose name has been covered shows it once there is room", async () => {
  const draw = (covered: number[]) => (
    <CoveredNamesContext value={new Set(covered)}>
      <FacilityMarker facility={facilities[0]} />
    </CoveredNamesContext>
  );
  await render(draw([1]));
  expect(screen.getByText("ZEL Łódź")).toHaveStyle({ opacity: 0 });
  await screen.rerender(draw([]));
  expect(screen.getByText("ZEL Łódź")).not.toHaveStyle({ opacity: 0 });
});
