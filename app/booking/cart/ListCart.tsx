import { Fragment } from "react";
import { StyleSheet, View } from "react-native";
import { ListItemCart, type ListItemCartProps } from "app/booking/cart/ListItemCart";
import { GuardedRow } from "app/components/lists/GuardedRow";
import { Separator } from "app/components/screen/Separator";
import { Spinner } from "app/components/screen/Spinner";
import type { Booking } from "app/core/entities/booking";
import { spacing } from "app/core/theme/spacing";

type ListCartProps = Omit<ListItemCartProps, "item"> & { bookingsCart: Booking[]; isCartLoading: boolean };

export const ListCart = ({ bookingsCart, isCartLoading, ...row }: ListCartProps) => (
  <View style={styles.list}>
    {bookingsCart.map((item, index) => (
      <Fragment key={item.id}>
        {index > 0 && <Separator />}
        <GuardedRow row={{ item, index }} renderItem={() => <ListItemCart item={item} {...row} />} />
      </Fragment>
    ))}
    {isCartLoading && <Spinner size={spacing.s} style={styles.spinner} />}
  </View>
);

const styles = StyleSheet.create({
  list: { gap: spacing.s },
  // In the gap to what follows, which must not jump with each refresh.
  spinner: { position: "absolute", bottom: -spacing.ml, alignSelf: "center" },
});
