import { makeAutoObservable } from "mobx";
import { observer } from "mobx-react-lite";
import { useEffect, useRef, useState } from "react";
import { Keyboard, StyleSheet, TextInput, type TextInputInstance, View } from "react-native";
import { BlinkingCursor } from "app/components/fields/BlinkingCursor";
import { noOutline } from "app/components/fields/noOutline";
import { placeholderIn } from "app/components/fields/placeholderIn";
import { Icon } from "app/components/media/Icon";
import { Text } from "app/components/texts/Text";
import { PIN_LENGTH } from "app/core/constants";
import { digitsOnlyRegex } from "app/core/helpers/patterns";
import { Icons } from "app/core/icons/Icons";
import { color } from "app/core/theme/color";
import { spacing } from "app/core/theme/spacing";
import { type TxKey, translate } from "app/core/translate";

type PinCodeFieldProps = {
  value: string;
  setValue: (value: string) => void;
  labelTx?: TxKey;
  /** With an eye that shows the digits; without it each digit can be read for a moment. */
  withMask?: boolean;
  withBlurOnFulfill?: boolean;
  /** Takes the focus a moment after it turns true. */
  withFocus?: boolean;
  autoFocus?: boolean;
  blurOnSubmit?: boolean;
  /** A digit typed after the last one starts a new PIN. */
  typesOver?: boolean;
};

const CELLS = Array.from({ length: PIN_LENGTH }, (_, index) => index);
const CELL_SIZE = 60;
const EYE_SIZE = 28;
const FOCUS_DELAY = 200;
const READABLE_FOR = 250;

/** After a touch, a browser would take the focus from the input again. */
const keepFocus = { onMouseDown: (event: Event) => event.preventDefault() };

class PinCodeLocalStore {
  enableMask = true;
  /** The value whose last digit can still be read. */
  freshValue = "";

  constructor() {
    makeAutoObservable(this, {}, { autoBind: true });
  }

  setEnableMask(value: boolean) {
    this.enableMask = value;
  }

  setFreshValue(value: string) {
    this.freshValue = value;
  }
}

/** The four digits of a PIN, each in its own cell. */
export const PinCodeField = observer(function PinCodeField({
  value,
  setValue,
  labelTx,
  withMask = true,
  withBlurOnFulfill = true,
  withFocus = false,
  autoFocus = false,
  blurOnSubmit = true,
  typesOver = false,
}: PinCodeFieldProps) {
  const [local] = useState(() => new PinCodeLocalStore());
  const { enableMask, setEnableMask, freshValue, setFreshValue } = local;
  const [isFocused, setIsFocused] = useState(false);
  const input = useRef<TextInputInstance>(null);

  useEffect(() => {
    if (!withFocus) return;
    const timer = setTimeout(() => input.current?.focus(), FOCUS_DELAY);
    return () => clearTimeout(timer);
  }, [withFocus]);

  useEffect(() => {
    if (!freshValue) return;
    const timer = setTimeout(() => setFreshValue(""), READABLE_FOR);
    return () => clearTimeout(timer);
  }, [freshValue, setFreshValue]);

  const change = (text: string) => {
    // A keyboard with letters can be connected to a phone.
    const typed = text.replace(digitsOnlyRegex, "");
    const digits = (typesOver && typed.slice(PIN_LENGTH)) || typed.slice(0, PIN_LENGTH);
    if (digits === value) return;
    if (digits.length > value.length) setFreshValue(digits);
    setValue(digits);
    if (withBlurOnFulfill && digits.length === PIN_LENGTH) input.current?.blur();
  };

  const editFrom = (index: number) => {
    if (index < value.length) setValue(value.slice(0, index));
    // The back button hides the keyboard but leaves the focus, and only a new focus brings the keyboard back.
    if (input.current?.isFocused() && !Keyboard.isVisible()) input.current.blur();
    input.current?.focus();
  };

  const name = translate(labelTx ?? "fields.pin");
  const isReadable = (index: number) => (withMask ? !enableMask : index === value.length - 1 && freshValue === value);

  return (
    <View style={styles.field}>
      {labelTx && <Text preset="regular" tx={labelTx} style={styles.label} />}
      <View style={withMask && styles.withEye}>
        <View style={styles.cells}>
          <TextInput
            ref={input}
            accessibilityLabel={name}
            {...placeholderIn(value, name)}
            value={value}
            onChangeText={change}
            keyboardType="number-pad"
            maxLength={typesOver ? PIN_LENGTH + 1 : PIN_LENGTH}
            autoFocus={autoFocus}
            submitBehavior={blurOnSubmit ? "blurAndSubmit" : "submit"}
            autoComplete="off"
            autoCorrect={false}
            spellCheck={false}
            importantForAutofill="no"
            textContentType="none"
            contextMenuHidden
            caretHidden
            underlineColorAndroid="transparent"
            style={styles.input}
            onFocus={() => setIsFocused(true)}
            onBlur={() => setIsFocused(false)}
          />
          {CELLS.map((index) => {
            const digit = value[index];
            const isNext = isFocused && index === value.length;
            return (
              <View
                key={index}
                aria-hidden
                importantForAccessibility="no-hide-descendants"
                style={styles.touchArea}
                {...keepFocus}
                onStartShouldSetResponder={() => true}
                onResponderRelease={() => editFrom(index)}
              >
                <View style={[styles.cell, isNext && styles.nextCell]}>
                  {isNext && <BlinkingCursor />}
                  {digit && (
                    <Text
                      allowFontScaling={false}
                      style={[styles.digit, !isReadable(index) && styles.masked]}
                      text={isReadable(index) ? digit : "*"}
                    />
                  )}
                </View>
              </View>
            );
          })}
          {withMask && (
            <Icon
              icon={enableMask ? Icons.EYE_CLOSED : Icons.EYE}
              size={EYE_SIZE}
              containerStyle={styles.eye}
              accessibilityLabel={translate(enableMask ? "fields.showPin" : "fields.hidePin")}
              onPress={() => setEnableMask(!enableMask)}
            />
          )}
        </View>
      </View>
    </View>
  );
});

const styles = StyleSheet.create({
  field: { alignItems: "center", gap: spacing.xxs },
  label: { textAlign: "center" },
  withEye: { maxWidth: "100%", paddingHorizontal: EYE_SIZE + spacing.xxs },
  cells: { flexDirection: "row", marginStart: -spacing.xxs },
  /** Lies unseen under the cells, where screen readers and the keyboard find it. */
  input: {
    ...StyleSheet.absoluteFill,
    ...noOutline,
    color: color.transparent,
  },
  /**
   * Takes in the gap beside its cell: a touch there would set the unseen input's cursor between two digits. On the
   * narrowest phones the cells make room for the eye.
   */
  touchArea: { flexShrink: 1, width: CELL_SIZE + spacing.xxs, paddingStart: spacing.xxs },
  cell: {
    height: CELL_SIZE,
    alignItems: "center",
    justifyContent: "center",
    borderWidth: 1,
    borderRadius: 8,
    borderColor: color.dim,
    backgroundColor: color.white,
  },
  nextCell: { borderWidth: 2, borderColor: color.border },
  digit: { color: color.black, fontSize: 36, lineHeight: 44 },
  /** The asterisk sits high on its line. */
  masked: { paddingTop: 14 },
  eye: { position: "absolute", top: (CELL_SIZE - EYE_SIZE) / 2, left: "100%", marginStart: spacing.xxs },
});
