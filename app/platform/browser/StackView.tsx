import type { ParamListBase, StackNavigationState } from "@react-navigation/native";
import type { NativeStackNavigationOptions } from "@react-navigation/native-stack";
import type { ReactElement } from "react";
import { StyleSheet, View } from "react-native";

type Descriptor = { options: NativeStackNavigationOptions; render: () => ReactElement };
type StackViewProps = { state: StackNavigationState<ParamListBase>; descriptors: Record<string, Descriptor> };

/**
 * The screens of a stack in a browser. It takes the place of the navigation library's own view, whose headers no
 * screen uses: they would be a tenth of what the first visit loads.
 */
export const NativeStackView = ({ state, descriptors }: StackViewProps) =>
  state.routes.map(({ key }, index) => {
    const { options, render } = descriptors[key];
    const isFocused = index === state.index;
    return (
      <View
        key={key}
        aria-hidden={!isFocused}
        style={[StyleSheet.absoluteFill, !isFocused && styles.hidden, options.contentStyle]}
      >
        {render()}
      </View>
    );
  });

const styles = StyleSheet.create({ hidden: { display: "none" } });
