import { act, screen } from "@testing-library/react-native";
import { benefitsScreens } from "app/benefits/screens";
import { prepareStack, pressText } from "app/core/navigation/testing";
import { startSessionTests } from "app/session/testing";

const { FaqMenu, FaqSubmenu, FaqDetails } = benefitsScreens;
const renderStack = prepareStack({ FaqMenu, FaqSubmenu, FaqDetails });

const app = startSessionTests();

const entry = (id: number, title: string, priority: number | null, questions?: object[]) => {
  const attributes = { title, content: `Odpowiedź: ${title}`, createdAt: "2027-01-01T08:00:00Z", priority };
  return { id, attributes: { ...attributes, faq_items: questions ? { data: questions } : null } };
};
const shown = (texts: RegExp) => screen.getAllByText(texts).map(({ props }) => props.children);

test("help shows the most important sections first, and so their questions, each with its answer", async () => {
  const questions = [entry(21, "Pytanie mniej ważne", 1), entry(22, "Pytanie ważne", 3)];
  const data = [entry(1, "Dział C", null), entry(2, "Dział B", 1, questions), entry(3, "Dział A", 5)];
  app.backend.faults.add({ path: "/strapi/api/faqs", body: { data } });
  await renderStack();
  await act(() => app.stores.faqStore.getFAQs());
  expect(shown(/^Dział/)).toEqual(["Dział A", "Dział B", "Dział C"]);
  await pressText("Dział B");
  await screen.findByText("Pytanie ważne");
  expect(shown(/^Pytanie/)).toEqual(["Pytanie ważne", "Pytanie mniej ważne"]);
  await pressText("Pytanie mniej ważne");
  await screen.findByText("Odpowiedź: Pytanie mniej ważne");
});
