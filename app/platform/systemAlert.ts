import { Alert } from "react-native";

export type AlertButton = { text: string; onPress?: () => void };

export const showSystemAlert = (title: string, message?: string, buttons?: AlertButton[]): void =>
  Alert.alert(title, message, buttons);
