export const contractServices = { title: "Pozostałe usługi w pakiecie" };
