import { NavigationContext, type ParamListBase, type StackNavigationState } from "@react-navigation/native";
import type { NativeStackNavigationOptions } from "@react-navigation/native-stack";
import { type ReactElement, type ReactNode, useContext, useEffect, useRef, useState } from "react";
import { StyleSheet, View, type ViewInstance, type ViewStyle } from "react-native";
import { goToCard } from "app/platform/browser/goToCard";
import { enterScene } from "app/platform/browser/titleFocus";
import { isWeb } from "app/platform/flags";

type Descriptor = { options: NativeStackNavigationOptions; render: () => ReactElement };
type StackViewProps = { state: StackNavigationState<ParamListBase>; descriptors: Record<string, Descriptor> };

/**
 * The screens of a stack in a browser. It takes the place of the navigation library's own view, whose headers no
 * screen uses: they would be a tenth of what the first visit loads.
 */
export const NativeStackView = ({ state, descriptors }: StackViewProps) => {
  const isOpen = useRef(false);
  const isInner = useContext(NavigationContext) !== undefined;
  useEffect(() => {
    isOpen.current = true;
  }, []);
  return state.routes.map(({ key, name }, index) => {
    const { options, render } = descriptors[key];
    return (
      <Scene
        key={key}
        name={name}
        isFocused={index === state.index}
        slidesIn={isOpen.current}
        isInner={isInner}
        style={options.contentStyle}
      >
        {render()}
      </Scene>
    );
  });
};

type SceneProps = {
  name: string;
  isFocused: boolean;
  /** It opens above or in place of another one, and not with its stack. */
  slidesIn: boolean;
  /** Its stack lies within a scene itself. */
  isInner: boolean;
  style: NativeStackNavigationOptions["contentStyle"];
  children: ReactNode;
};

const Scene = ({ name, isFocused, slidesIn, isInner, style, children }: SceneProps) => {
  const [entrance] = useState(() => slidesIn && styles.entrance);
  const scene = useRef<ViewInstance>(null);
  const lastFocus = useRef<HTMLElement>(null);
  const isPartOfPage = useRef(!slidesIn && (isInner || !navigator.userActivation?.hasBeenActive));
  useEffect(() => {
    if (isFocused) {
      enterScene(scene.current as unknown as HTMLElement, {
        isPartOfPage: isPartOfPage.current,
        lastFocus: lastFocus.current,
      });
    }
    // What the page has opened with, but under another screen, hasn't been read yet.
    isPartOfPage.current = false;
  }, [isFocused]);
  return (
    <View
      ref={scene}
      testID={`screen ${name}`}
      aria-hidden={!isFocused}
      style={[StyleSheet.absoluteFill, !isFocused && styles.hidden, entrance, style]}
      onKeyDown={({ nativeEvent, currentTarget }) =>
        goToCard(nativeEvent as unknown as KeyboardEvent, currentTarget as unknown as HTMLElement)
      }
      onFocus={({ target }) => {
        const element = target as unknown as HTMLElement;
        // A text field would bring up the keyboard of a phone, and what only scrolls or takes touches tells nothing.
        if (!element.matches("input, div:not([role]), [role=group]")) lastFocus.current = element;
        // Browsers leave what Tab leads to where it is if a sliver of it can be seen. A press must
        // move nothing: the finger would lift off something else.
        if (element.tabIndex === 0 && element.matches(":focus-visible")) {
          element.scrollIntoView({ block: "nearest", inline: "nearest" });
        }
      }}
    >
      {children}
    </View>
  );
};

const wantsMotion = !isWeb && !window.matchMedia("(prefers-reduced-motion: reduce)").matches;

/** As on a phone, a screen comes in from the side that "back" leads away from. */
const entrance = {
  animationDuration: "180ms",
  animationTimingFunction: "ease-out",
  animationKeyframes: { from: { opacity: 0.4, transform: "translateX(32px)" }, to: { opacity: 1, transform: "none" } },
} as ViewStyle;

/** A covered screen keeps its layout, so that going back needn't find it anew; older browsers know only the other way. */
const hidden = CSS.supports("content-visibility", "hidden") ? { contentVisibility: "hidden" } : { display: "none" };

const styles = StyleSheet.create({ hidden: hidden as ViewStyle, entrance: wantsMotion ? entrance : {} });
