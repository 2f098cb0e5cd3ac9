/*
 * Draws a page of samples in titled sections, so that the basic components can be compared by eye.
 * Button variants, text styles and icons are listed from their own tables, so a new entry there
 * appears here without a change; the other samples are written out by hand to show particular
 * states. The page holds no state of its own, and its handlers do nothing or merely wait.
 */
import { StyleSheet, View } from "react-native";
import { Button } from "app/components/buttons/Button";
import { type ButtonPreset, viewPresets } from "app/components/buttons/buttonPresets";
import { KitSection } from "app/components/kit/KitSection";
import { Icon } from "app/components/media/Icon";
import { Header } from "app/components/screen/Header";
import { Screen } from "app/components/screen/Screen";
import { Text } from "app/components/texts/Text";
import { presets, type TextPreset } from "app/components/texts/textPresets";
import { Icons } from "app/core/icons/Icons";
import { palette } from "app/core/theme/palette";
import { spacing } from "app/core/theme/spacing";

/**
 * Long enough to wrap, with one very long word that tests how a narrow button, header or line
 * copes with it.
 */
const LONG = "Konsultacja otolaryngologiczna z konstantynopolitańczykowianeczką w Konstancinie-Jeziornie";
/**
 * Object.keys is typed as plain strings, so the cast gives the names back their type. The samples
 * follow the order of the table.
 */
const textNames = Object.keys(presets) as TextPreset[];
const buttonNames = Object.keys(viewPresets) as ButtonPreset[];
const nothing = () => {};
/**
 * Unlike `nothing`, it returns a promise, which settles after three seconds. That gives the button
 * a piece of work to wait for.
 */
const waitAMoment = () => new Promise((resolve) => setTimeout(resolve, 3000));

/** Text, buttons, icons, headers and screens in their states. */
export const BasicsKit = () => (
  <View>
    <KitSection title="Przycisk">
      <Button text="Umów wizytę" onPress={nothing} />
      <Button text="Czeka na koniec pracy" onPress={waitAMoment} />
      <Button text="Umów wizytę" isLoading onPress={nothing} />
      <Button text="Umów wizytę" disabled style={styles.dimmed} />
      <Button text="Przejdź dalej" goArrow onPress={nothing} />
      <Button text={LONG} goArrow onPress={nothing} />
    </KitSection>
    <KitSection title="Odmiany przycisku">
      {buttonNames.map((preset) => (
        <View key={preset} style={preset.includes("hite") || preset === "schedule" ? styles.dark : undefined}>
          <Button preset={preset} text={preset} onPress={nothing} />
        </View>
      ))}
    </KitSection>
    <KitSection title="Tekst">
      {textNames.map((preset) => (
        <View key={preset} style={preset.includes("hite") ? styles.dark : undefined}>
          <Text preset={preset} text={`${preset}: zażółć gęślą jaźń`} />
        </View>
      ))}
      <Text text={LONG} />
      <Text preset="small">
        Zdanie z <Text preset="linkSmallColored" text="odnośnikiem" onPress={nothing} /> w środku.
      </Text>
    </KitSection>
    <KitSection title="Ikony">
      <View style={styles.icons}>
        {Object.values(Icons).map((icon) => (
          <Icon key={icon} icon={icon} size={32} />
        ))}
      </View>
    </KitSection>
    <KitSection title="Nagłówek">
      <Header headerText="Moje wizyty" leftIcon={Icons.BACK} leftIconSize={20} preset="border" onLeftPress={nothing} />
      <Header headerText={LONG} leftIcon={Icons.BACK} leftIconSize={20} preset="border" onLeftPress={nothing} />
      <Header
        headerText="Filtry"
        leftIcon={Icons.BACK}
        leftIconSize={20}
        preset="border"
        rightText="Wyczyść"
        onLeftPress={nothing}
        onRightPress={nothing}
      />
      <Header headerText="Dokument" rightIcon={Icons.DOWNLOAD_ARROW} onRightPress={nothing} />
      <View style={styles.floating}>
        <Header headerType="back" onLeftPress={nothing} />
      </View>
    </KitSection>
    <KitSection title="Ekran">
      <View style={styles.screen}>
        <Screen preset="scroll" unsafe headerOptions={{ headerText: "Ekran", onLeftPress: nothing }}>
          <Text text={LONG.repeat(10)} />
          <Button text="Dalej" onPress={nothing} />
        </Screen>
      </View>
    </KitSection>
  </View>
);

/**
 * `dark` goes behind the variants with "hite" in their name, which catches both "white" and
 * "White", and behind the "schedule" button; pale text would be lost on the page. `screen`
 * confines a whole Screen to a 300 high frame, where its text, repeated ten times, can be
 * scrolled.
 */
const styles = StyleSheet.create({
  dimmed: { opacity: 0.5 },
  dark: { backgroundColor: palette.lightGrey },
  icons: { flexDirection: "row", flexWrap: "wrap", gap: spacing.s },
  floating: { height: 80, backgroundColor: palette.lightPink },
  screen: { height: 300, borderWidth: 1, borderColor: palette.lighterGrey },
});
