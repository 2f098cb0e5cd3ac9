export type DrugReorderModalData = {
  drugsOrderableNames: string[];
  drugsUnorderableNames: string[];
  buttonsVertical: boolean;
  buttons: { title: string; onPress: () => void }[];
};
