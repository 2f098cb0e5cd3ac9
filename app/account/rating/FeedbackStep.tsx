import { StyleSheet, useWindowDimensions } from "react-native";
import { Button } from "app/components/buttons/Button";
import { Icon } from "app/components/media/Icon";
import { Heading } from "app/components/texts/Heading";
import { Text } from "app/components/texts/Text";
import type { TextPreset } from "app/components/texts/textPresets";
import type { Icons } from "app/core/icons/Icons";
import type { TxKey } from "app/core/translate";

type FeedbackStepProps = {
  imageSource: Icons;
  titleTx: TxKey;
  titlePreset: TextPreset;
  secondaryTitleTx?: TxKey;
  positiveButtonTitleTx: TxKey;
  negativeButtonTitleTx: TxKey;
  onPressPositive: () => unknown;
  onPressNegative: () => unknown;
};

/** Of the window's width, on both sides of the picture. */
const IMAGE_MARGIN = 0.3;
/** Of the window's height below the picture. */
const IMAGE_DISTANCE = 0.035;
/** On a tablet, the question must not slip out of sight. */
const LARGEST_SHARE = 0.4;

/** A picture and a question with two answers. */
export const FeedbackStep = ({
  imageSource,
  titleTx,
  titlePreset,
  secondaryTitleTx,
  positiveButtonTitleTx,
  negativeButtonTitleTx,
  onPressPositive,
  onPressNegative,
}: FeedbackStepProps) => {
  const { width, height } = useWindowDimensions();
  const size = Math.min(width - Math.round(width * IMAGE_MARGIN), height * LARGEST_SHARE);
  return (
    <>
      <Icon
        icon={imageSource}
        size={size}
        containerStyle={[styles.picture, { marginBottom: Math.round(height * IMAGE_DISTANCE) }]}
      />
      <Heading level={1} preset={titlePreset} tx={titleTx} style={styles.centred} />
      {secondaryTitleTx && <Text preset="smallSection" tx={secondaryTitleTx} style={styles.centred} />}
      <Button tx={positiveButtonTitleTx} onPress={onPressPositive} />
      <Button preset="border" tx={negativeButtonTitleTx} onPress={onPressNegative} />
    </>
  );
};

const styles = StyleSheet.create({ picture: { alignSelf: "center" }, centred: { textAlign: "center" } });
