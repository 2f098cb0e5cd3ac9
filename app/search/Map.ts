import type { AlertModalConfig } from "app/core/AlertModalConfig";
import { trackEvent } from "app/core/analytics";
import { BaseStore } from "app/core/BaseStore";
import { DEFAULT_LATITUDE, DEFAULT_LONGITUDE } from "app/core/constants";
import { Loadings } from "app/core/enums";
import { consoleDev } from "app/core/helpers/consoleDev";
import { titleCase } from "app/core/helpers/texts";
import { within } from "app/core/helpers/timing";
import { watchLeaving } from "app/core/navigation/navigationService";
import { translate } from "app/core/translate";
import { isWeb } from "app/platform/flags";
import { getPosition, isLocationAllowed, requestLocationPermission, switchLocationOn } from "app/platform/location";
import { openAppSettings } from "app/platform/permissions";

/** Milliseconds that a patient who has asked for it waits for the position. */
const POSITION_TIMEOUT = 7500;

const inTime = async <Answer>(answer: Promise<Answer>) => {
  const result = await within(POSITION_TIMEOUT, answer);
  if (result === undefined) throw new Error("Timeout");
  return result;
};

/** Where the patient is. */
// biome-ignore lint/suspicious/noShadowRestrictedNames: the store is called so wherever it is spoken of.
export class Map extends BaseStore {
  /** The patient may have gone to the system settings to allow the position. */
  showAlertLocation = false;
  locationPermissionsGranted = false;
  userCurrentLocation = { latitude: DEFAULT_LATITUDE, longitude: DEFAULT_LONGITUDE, heading: 0 as number | null };
  #permissionAlert?: AlertModalConfig;

  /** For a patient who has asked to be found. Answers whether they are; if not, they have been told why. */
  async getLocationWithTimeout() {
    const hasLeft = watchLeaving();
    // A phone's question must be answered before anything else is pressed. A browser's can be left open for good.
    const findOnPhone = async () => {
      await switchLocationOn();
      return inTime(getPosition());
    };
    const reading = isWeb ? inTime(this.readPosition(getPosition)) : this.readPosition(findOnPhone);
    const options = {
      log: "Get location with timeout",
      loading: Loadings.LOCATION,
      onFailure: () => hasLeft() || this.showLocationUnavailable(),
    };
    const position = await this.request(reading, options, (found) => {
      if (found) this.setUserCurrentLocation(found);
      else if (!hasLeft()) this.showLocalizationPermissionModal();
    });
    return Boolean(position);
  }

  /** Reads the position quietly: a refusal or a failure shows nothing. */
  async getCurrentUserLocation() {
    try {
      const position = await this.readPosition(getPosition);
      if (position) this.setUserCurrentLocation(position);
    } catch (error) {
      consoleDev("Get current user location", error);
    }
  }

  showLocalizationPermissionModal() {
    const { modalStore } = this.rootStore.stores;
    const leave = () => {
      modalStore.setVisibleModal(false);
      this.setShowAlertLocation(false);
    };
    const change = () => modalStore.hideThen(openAppSettings);
    this.setShowAlertLocation(true);
    modalStore.openAlert({
      title: translate("map.noPermissionForLocalization"),
      description: translate("map.noPermissionForLocalizationInfo"),
      buttons: isWeb
        ? [{ title: translate("common.ok"), onPress: leave }]
        : [
            { title: titleCase(translate("common.change")), onPress: change },
            { title: translate("common.dontChange"), preset: "border", onPress: leave },
          ],
    });
    this.#permissionAlert = modalStore.alertModal;
  }

  /** The patient may be back from the system settings, or, on an iPhone, only from the system's own question. */
  async onAppWillGoToForeground() {
    if (!this.showAlertLocation || !(await isLocationAllowed())) return;
    const { modalStore } = this.rootStore.stores;
    this.getCurrentUserLocation();
    if (modalStore.alertModal === this.#permissionAlert) modalStore.setVisibleModal(false);
    this.setShowAlertLocation(false);
  }

  private setShowAlertLocation(value: boolean) {
    this.showAlertLocation = value;
  }

  private setUserCurrentLocation(position: typeof this.userCurrentLocation) {
    this.userCurrentLocation = position;
  }

  /** None when the patient doesn't allow it. */
  private async readPosition(read: typeof getPosition) {
    if (!(await requestLocationPermission())) return null;
    this.setLocationAllowed();
    return read();
  }

  private setLocationAllowed() {
    this.locationPermissionsGranted = true;
    trackEvent("permission_location_granted");
  }

  private showLocationUnavailable() {
    const { modalStore } = this.rootStore.stores;
    modalStore.openAlert({
      onlyTitle: true,
      title: translate("notification.locationUnavailable"),
      backdropCloseDisabled: true,
      buttons: [{ title: translate("alerts.ok") }],
    });
  }
}
