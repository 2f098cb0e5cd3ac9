import { createRef } from "react";
import { trackEvent } from "app/core/analytics";
import { BaseStore } from "app/core/BaseStore";
import {
  DEFAULT_LATITUDE,
  DEFAULT_LATITUDE_DELTA,
  DEFAULT_LONGITUDE,
  DEFAULT_LONGITUDE_DELTA,
} from "app/core/constants";
import type { Facility } from "app/core/entities/search";
import { consoleDev } from "app/core/helpers/consoleDev";
import { hasPosition } from "app/core/helpers/hasPosition";
import { toGenerator } from "app/core/helpers/toGenerator";
import { getPosition, requestLocationPermission } from "app/platform/location";
import type { MapHandle } from "app/platform/map";

type Point = { latitude?: number; longitude?: number };
type Region = Required<Point> & { latitudeDelta: number; longitudeDelta: number };

const DEFAULT_SPANS = { latitudeDelta: DEFAULT_LATITUDE_DELTA, longitudeDelta: DEFAULT_LONGITUDE_DELTA };

/** Where the patient is, and what the facility map shows. */
// biome-ignore lint/suspicious/noShadowRestrictedNames: the store is called so wherever it is spoken of.
export class Map extends BaseStore {
  /** The patient may have gone to the system settings to allow the position. */
  showAlertLocation = false;
  locationPermissionsGranted = false;
  userCurrentLocation = { latitude: DEFAULT_LATITUDE, longitude: DEFAULT_LONGITUDE, heading: 0 as number | null };
  currentMapCoordinates: Region = { latitude: DEFAULT_LATITUDE, longitude: DEFAULT_LONGITUDE, ...DEFAULT_SPANS };
  readonly #mapRef = createRef<MapHandle>();

  get mapRef() {
    return this.#mapRef;
  }

  setCurrentMapCoordinates(region?: Point & Partial<Region>) {
    if (!hasPosition(region)) return;
    const { latitude, longitude } = region;
    this.currentMapCoordinates = { latitude, longitude, ...DEFAULT_SPANS };
    this.mapRef.current?.animateToRegion({ ...DEFAULT_SPANS, ...region });
  }

  centerMapOnUser() {
    const { latitude, longitude } = this.userCurrentLocation;
    this.setCurrentMapCoordinates({ latitude, longitude, ...DEFAULT_SPANS });
  }

  centerMapOnFacilityMarker({ address, isSelected }: Pick<Facility, "address" | "isSelected">) {
    if (!isSelected && hasPosition(address)) {
      this.setCurrentMapCoordinates({ latitude: address.latitude, longitude: address.longitude, ...DEFAULT_SPANS });
    }
  }

  /** Reads the position quietly: a refusal or a failure shows nothing. */
  *getCurrentUserLocation() {
    try {
      if (!(yield* toGenerator(requestLocationPermission()))) return;
      this.locationPermissionsGranted = true;
      trackEvent("permission_location_granted");
      this.userCurrentLocation = yield* toGenerator(getPosition());
    } catch (error) {
      consoleDev("Get current user location", error);
    }
  }

  onAppWillGoToForeground() {
    if (!this.showAlertLocation) return;
    this.getCurrentUserLocation();
    this.rootStore.stores.modalStore.setVisibleModal(false);
    this.showAlertLocation = false;
  }
}
