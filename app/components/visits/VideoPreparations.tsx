import { FormattedTextItem } from "app/components/texts/FormattedTextItem";
import { Heading } from "app/components/texts/Heading";
import type { TextPreset } from "app/components/texts/textPresets";
import { color } from "app/core/theme/color";

type VideoPreparationsProps = { titlePreset: TextPreset; preset: TextPreset };

const PREPARATIONS = [
  "bookings.prepareToVideoCall_1",
  "bookings.prepareToVideoCall_2",
  "bookings.prepareToVideoCall_3",
] as const;

/** What to have ready for a visit that takes place on the screen. */
export const VideoPreparations = ({ titlePreset, preset }: VideoPreparationsProps) => (
  <>
    <Heading preset={titlePreset} tx="bookings.howToPrepareToVideoCall" />
    {PREPARATIONS.map((tx) => (
      <FormattedTextItem key={tx} preset={preset} tx={tx} color={color.secondary} />
    ))}
  </>
);
