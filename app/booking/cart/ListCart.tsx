import { Fragment } from "react";
import { ActivityIndicator, StyleSheet, View } from "react-native";
import { ListItemCart, type ListItemCartProps } from "app/booking/cart/ListItemCart";
import { Separator } from "app/components/screen/Separator";
import type { Booking } from "app/core/entities/booking";
import { color } from "app/core/theme/color";
import { spacing } from "app/core/theme/spacing";
import { translate } from "app/core/translate";

type ListCartProps = Omit<ListItemCartProps, "item"> & { bookingsCart: Booking[]; isCartLoading: boolean };

export const ListCart = ({ bookingsCart, isCartLoading, ...row }: ListCartProps) => (
  <View style={styles.list}>
    {bookingsCart.map((item, index) => (
      <Fragment key={item.id}>
        {index > 0 && <Separator />}
        <ListItemCart item={item} {...row} />
      </Fragment>
    ))}
    {isCartLoading && (
      <ActivityIndicator
        size={30}
        color={color.primary}
        accessibilityLabel={translate("overlays.loading")}
        style={styles.spinner}
      />
    )}
  </View>
);

const styles = StyleSheet.create({
  list: { gap: spacing.s },
  // In the gap to what follows, which must not jump with each refresh.
  spinner: { position: "absolute", bottom: -30, alignSelf: "center" },
});
