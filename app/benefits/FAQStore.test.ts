import { startTestApp } from "app/startTestApp";

const app = startTestApp();

const createdAt = "2027-01-01T08:00:00Z";
const entry = (id: number, priority: number | null, questions: object[] = []) => {
  const attributes = { title: "", content: "", createdAt, priority, faq_items: { data: questions } };
  return { id, attributes };
};

test("help shows the most important sections first, and so their questions", async () => {
  const { faqStore } = app.stores;
  const data = [entry(1, null), entry(2, 1, [entry(21, 1), entry(22, 3)]), entry(3, 5)];
  app.backend.faults.add({ path: "/strapi/api/faqs", status: 200, body: { data } });
  await faqStore.getFAQs();
  const shown = faqStore.faqs.map(({ id, attributes }) => [id, attributes.faq_items.data.map(({ id }) => id)]);
  expect(shown).toEqual([
    [3, []],
    [2, [22, 21]],
    [1, []],
  ]);
});
