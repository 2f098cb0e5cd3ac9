import { services } from "../data/catalogue/services.ts";
import { flagText, integerText, listOf, optional, text } from "../http/checks.ts";
import { pageOf, paging } from "../http/paging.ts";
import { guestCall } from "../http/route.ts";

const contains = (whole: string, part = "") =>
  whole.toLocaleLowerCase("pl").includes(part.trim().toLocaleLowerCase("pl"));

export const catalogueCalls = [
  guestCall("GET", "/Services", ({ query }) => {
    const wanted = query({
      ...paging,
      id: optional(integerText),
      name: optional(text),
      serviceMethods: optional(listOf(text)),
      serviceGroups: optional(listOf(text)),
      isActive: optional(flagText),
    });
    const matches = services.filter(
      ({ id, name, isActive, serviceMethod, serviceGroup }) =>
        (wanted.id ?? id) === id &&
        (wanted.isActive ?? isActive) === isActive &&
        contains(name, wanted.name) &&
        (wanted.serviceMethods?.includes(serviceMethod) ?? true) &&
        (wanted.serviceGroups?.includes(serviceGroup) ?? true),
    );
    return pageOf(matches, wanted);
  }),

  guestCall(
    "GET",
    "/Contracts",
    ({ user }) => user?.profile.contracts ?? [{ id: 0, name: "Pacjent Prywatny", type: "Prv" }],
  ),
];
