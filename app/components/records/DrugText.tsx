import { View } from "react-native";
import { LabelledText } from "app/components/texts/LabelledText";
import type { DrugPackages } from "app/core/entities/prescription";

/** Which drug it is, and how much of it. */
export const DrugText = ({ name, form, pack, lag }: DrugPackages) => (
  <View>
    <LabelledText labelTx="prescription.name" text={[name, form, pack].filter(Boolean).join(" ")} />
    {Boolean(lag) && <LabelledText labelTx="prescription.lag" text={String(lag)} />}
  </View>
);
