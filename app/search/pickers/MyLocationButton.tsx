/*
 * Draws a round button that asks the map store for the patient's location and passes the position
 * to onFound. The loading flag in the app store turns the icon into a spinner and blocks further
 * presses, and the permission flag in the map store picks the icon's colour.
 */
import { observer } from "mobx-react-lite";
import { StyleSheet } from "react-native";
import { Touchable } from "app/components/buttons/Touchable";
import { Icon } from "app/components/media/Icon";
import { Spinner } from "app/components/screen/Spinner";
import type { Position } from "app/core/helpers/distance";
import { Icons } from "app/core/icons/Icons";
import { color } from "app/core/theme/color";
import { palette } from "app/core/theme/palette";
import { SHADOW_LIGHT } from "app/core/theme/shadows";
import { spacing } from "app/core/theme/spacing";
import { translate } from "app/core/translate";
import { useStores } from "app/core/useStores";

type MyLocationButtonProps = { onFound: (position: Position) => void };

/** Brings the map to where the patient is. */
export const MyLocationButton = observer(function MyLocationButton({ onFound }: MyLocationButtonProps) {
  const { appStore, mapStore } = useStores().stores;
  const { getLocationWithTimeout, locationPermissionsGranted } = mapStore;
  // The position is read from the store after the wait, since a value taken during the render
  // could be older than the location just found. When the request yields a falsy result, onFound
  // isn't called and the map stays where it is.
  const centerOnUser = async () => {
    if (await getLocationWithTimeout()) onFound(mapStore.userCurrentLocation);
  };
  // The spinner follows the shared loading flag and not this button's own press, so loading begun
  // elsewhere shows here too.
  return (
    <Touchable
      accessibilityLabel={translate("map.myLocation")}
      activeOpacity={0.75}
      disabled={appStore.locationLoading}
      style={styles.button}
      onPress={centerOnUser}
    >
      {appStore.locationLoading ? (
        <Spinner size="small" />
      ) : (
        <Icon icon={Icons.GPS} size={24} style={locationPermissionsGranted ? styles.allowed : styles.refused} />
      )}
    </Touchable>
  );
});

/**
 * Must stand above the styles, which read it as the module loads. Half of it, 25, as the radius
 * makes the square a circle.
 */
const SIZE = 50;

const styles = StyleSheet.create({
  button: {
    ...SHADOW_LIGHT,
    alignSelf: "flex-end",
    margin: spacing.s,
    width: SIZE,
    height: SIZE,
    alignItems: "center",
    justifyContent: "center",
    borderRadius: SIZE / 2,
    backgroundColor: palette.white,
  },
  allowed: { tintColor: color.text },
  refused: { tintColor: color.error },
});
