import { deployment } from "../../app/core/config/deployment.ts";
import { patientCall } from "../http/route.ts";

export const homeCalls = [
  /** What the system asks this patient to do. */
  patientCall("GET", "/ForYou/Items", ({ backend, user }) => {
    const picture = (name: string) => `${backend.address}/strapi/uploads/${name}.svg`;
    const documents = {
      originalId: 9001,
      title: "Dodaj swoją dokumentację",
      imageUrl: picture("start-results"),
      content: "Wypisy i wyniki z innych placówek pomogą lekarzowi przygotować się do wizyty.",
      secondaryContent: "",
      type: "MyDocuments",
      priority: 7,
      link: "",
      buttonTitle: "Dodaj dokument",
      buttonLink: "",
    };
    const coordinatedCare = {
      originalId: 9002,
      title: "Zaplanuj opiekę koordynowaną",
      imageUrl: picture("heart-health"),
      content: "Lekarz rodzinny ułoży z Tobą plan badań na cały rok.",
      secondaryContent: "",
      type: "CustomLink",
      priority: 6,
      link: "",
      buttonTitle: "Dowiedz się więcej",
      buttonLink: deployment.coordinatedCarePage,
    };
    const isFull = user.profile.level === "Full";
    return { results: isFull ? [documents, ...(user.profile.coordinatedCareServiceId ? [coordinatedCare] : [])] : [] };
  }),
];
