import { useRef, useState } from "react";
import { ActivityIndicator, type RefreshControlProps, StyleSheet, View } from "react-native";
import { translate } from "app/core/translate";

type Pull = { currentTarget: unknown; touches?: ArrayLike<{ clientY: number }>; clientY?: number };

/** Pulled further than this, a list refreshes when it is let go. */
const FAR_ENOUGH = 80;

const heightOf = ({ touches, clientY = 0 }: Pull) => touches?.[0]?.clientY ?? clientY;

/** Browsers draw none. On the simulated phone a finger pulls the list down, or the mouse does. */
const RefreshControl = ({ refreshing, onRefresh, tintColor, style, children }: RefreshControlProps) => {
  const start = useRef<number>(undefined);
  const [isPulled, setIsPulled] = useState(false);

  const begin = (event: Pull) => {
    const list = (event.currentTarget as Element).firstElementChild;
    start.current = list?.scrollTop === 0 ? heightOf(event) : undefined;
  };
  const pull = (event: Pull) => {
    if (start.current !== undefined) setIsPulled(heightOf(event) - start.current > FAR_ENOUGH);
  };
  const letGo = () => {
    start.current = undefined;
    setIsPulled(false);
    if (isPulled) onRefresh?.();
  };
  const mouse = { onMouseDown: begin, onMouseMove: pull, onMouseUp: letGo, onMouseLeave: letGo };
  return (
    <View style={style} onTouchStart={begin} onTouchMove={pull} onTouchEnd={letGo} {...mouse}>
      {children}
      {(refreshing || isPulled) && (
        <ActivityIndicator
          size="large"
          color={tintColor}
          accessibilityLabel={translate("overlays.loading")}
          style={styles.sign}
        />
      )}
    </View>
  );
};

export default RefreshControl;

const styles = StyleSheet.create({ sign: { position: "absolute", top: 16, alignSelf: "center" } });
