import { deployment } from "app/core/config/deployment";

export const support = {
  getHelpOn:
    "Dzień dobry! Zebraliśmy tutaj najpotrzebniejsze informacje o usługach Grupy ZEL. Pozostałe znajdziesz na naszej stronie: ",
  helpLink: deployment.helpHost,
};
