import { act, fireEvent, render, screen, waitFor } from "@testing-library/react-native";
import type { UseFormReturn } from "react-hook-form";
import type { AddressFields } from "app/components/fields/useAddressFields";
import { EMPTY_ADDRESS, EMPTY_PLACE } from "app/core/entities/emptyAddress";
import { useAppForm } from "app/core/helpers/useAppForm";
import { startTestApp } from "app/startTestApp";

const app = startTestApp();
let FormAddress: typeof import("app/components/fields/FormAddress").FormAddress;
let form: UseFormReturn<AddressFields>;
let isDirty: boolean;

beforeAll(() => {
  ({ FormAddress } = require("app/components/fields/FormAddress"));
});
beforeEach(() => {
  app.backend.reset();
  app.rootStore.resetStores();
});

const Address = ({ values }: { values?: Partial<AddressFields> }) => {
  form = useAppForm({ defaultValues: { ...EMPTY_ADDRESS, ...values } });
  ({ isDirty } = form.formState);
  return <FormAddress form={form} />;
};

const submit = async () => {
  const send = jest.fn();
  await act(() => form.handleSubmit(send)());
  return send.mock.calls.length > 0;
};

const typeCode = (text: string) => fireEvent.changeText(screen.getByLabelText("Kod pocztowy*"), text);

/** One key after another, as a person does. */
const typeDigits = async (digits: string) => {
  for (const digit of digits) await typeCode(form.getValues("code") + digit);
};

const nameOf = (field: "voivodeship" | "county" | "municipality" | "city") => form.getValues(field).name;
const lookups = () => app.requestsTo("/Dictionary/PostCodes");

const choose = async (field: string, name: string) => {
  await fireEvent.press(screen.getByTestId(field));
  await fireEvent.press(await screen.findByText(name));
};

test("a postal code gets its dash, typed or pasted over another, and one look-up fills in the places", async () => {
  await render(<Address />);
  await typeDigits("00123");
  expect(form.getValues("code")).toBe("00-123");
  await waitFor(() => expect(nameOf("city")).toBe("Warszawa"));
  expect([nameOf("voivodeship"), nameOf("county"), nameOf("municipality")]).not.toContain("");
  expect(lookups()).toHaveLength(1);

  await typeCode("84200");
  expect(form.getValues("code")).toBe("84-200");
  await waitFor(() => expect(nameOf("county")).toBe("wejherowski"));
});

test("an answer that comes after the postal code has changed is dropped", async () => {
  await render(<Address />);
  const letGo = app.holdAnswers("/Dictionary/PostCodes", 1);
  await typeDigits("00123");
  await typeCode("");
  await typeDigits("84200");
  await waitFor(() => expect(nameOf("county")).toBe("wejherowski"));
  await act(letGo);
  expect(nameOf("county")).toBe("wejherowski");
});

test("an unknown postal code is said to be so, clears the places and isn't sent", async () => {
  await render(<Address values={{ city: { id: 1, name: "Warszawa" }, local1: "7" }} />);
  await typeDigits("99999");
  await waitFor(() => expect(app.stores.modalStore.isVisibleModal).toBe(true));
  expect(app.stores.modalStore.alertModal?.title).toMatch("Podany kod pocztowy jest nieprawidłowy");
  expect(form.getValues()).toMatchObject({ code: "99-999", city: EMPTY_PLACE });
  await fireEvent.press(screen.getByRole("checkbox"));
  expect(await submit()).toBe(false);
  await typeCode("00123");
  await waitFor(() => expect(nameOf("city")).toBe("Warszawa"));
  await fireEvent.press(screen.getByRole("checkbox"));
  expect(await submit()).toBe(true);
});

test("a postal code that couldn't be looked up isn't called wrong, and is looked up again", async () => {
  const { modalStore } = app.stores;
  app.backend.faults.add({ path: "/Dictionary/PostCodes", cut: true, times: 1 });
  await render(<Address />);
  await typeCode("00123");
  await waitFor(() => expect(modalStore.alertModal?.title).toMatch("Nie udało się sprawdzić kodu"));
  await act(async () => modalStore.alertModal?.buttons?.[0].onPress());
  await waitFor(() => expect(nameOf("city")).toBe("Warszawa"));
});

test("another county narrows the places, and a place and a street are chosen from lists", async () => {
  await render(<Address />);
  await typeDigits("05830");
  await waitFor(() => expect(nameOf("municipality")).toBe("Nadarzyn"));
  await choose("city", "Rusiec");
  await choose("street", "Osiedlowa");
  expect(form.getValues("street")).toMatchObject({ id: expect.any(Number), name: "Osiedlowa" });
  await choose("county", "piaseczyński");
  await waitFor(() => expect(nameOf("city")).toBe("Wola Mrokowska"));
  expect(form.getValues()).toMatchObject({ municipality: { name: "Lesznowola" }, street: EMPTY_PLACE });
});

test("streets of the last town aren't offered for one whose streets can't be loaded", async () => {
  await render(<Address />);
  await typeDigits("05830");
  await waitFor(() => expect(nameOf("municipality")).toBe("Nadarzyn"));
  await choose("city", "Rusiec");
  await choose("street", "Osiedlowa");
  await choose("city", "Nadarzyn");
  app.backend.faults.add({ path: "/Dictionary/Streets", status: 500 });
  await fireEvent.press(screen.getByTestId("street"));
  await waitFor(() => expect(app.requestsTo("/Dictionary/Streets")).toHaveLength(2));
  await waitFor(() => expect(screen.queryByText("Osiedlowa")).toBeNull());
});

test("an address from elsewhere stays as it is, and comes with the lists to change it", async () => {
  const values = {
    code: "05-830",
    voivodeship: { id: 14, name: "mazowieckie" },
    county: { id: 1421, name: "pruszkowski" },
    municipality: { id: 142105, name: "Nadarzyn" },
    city: { id: 921202, name: "Rusiec" },
    street: { id: 92120201, name: "Osiedlowa" },
  };
  await render(<Address />);
  await act(() => form.reset({ ...EMPTY_ADDRESS, ...values }));
  await screen.findByTestId("city");
  expect(form.getValues()).toMatchObject(values);
  await choose("city", "Nadarzyn");
  await act(() => form.reset(EMPTY_ADDRESS));
  expect(screen.queryByTestId("city")).toBeNull();
});

const voivodeship = { id: 14, name: "mazowieckie" };

test.each([
  ["gaps are filled where the code leaves no choice", { code: "00-123" }, ["mazowieckie", "Warszawa", "Warszawa"], {}],
  ["gaps are left open to choice", { code: "05-830" }, ["mazowieckie", "", ""], {}],
  [
    "lists that the answer lacks are empty",
    { voivodeship, code: "00-123" },
    ["mazowieckie", "", ""],
    { body: { code: "00-123", counties: null, municipalities: null } },
  ],
  ["nothing follows from a missing code", {}, ["", "", ""], {}],
])("what is known of an incomplete address stays, and %s", async (_, given, places, fault) => {
  if ("body" in fault) app.backend.faults.add({ path: "/Dictionary/PostCodes", ...fault });
  const known = { ...given, city: { id: 1, name: "Wola" }, street: { id: 2, name: "Prosta" } };
  await render(<Address values={known} />);
  await waitFor(() => expect(lookups()).toHaveLength("code" in given ? 1 : 0));
  await waitFor(() => expect([nameOf("voivodeship"), nameOf("county"), nameOf("municipality")]).toEqual(places));
  expect(form.getValues()).toMatchObject(known);
  // Nobody is asked whether to save it.
  expect(isDirty).toBe(false);
});

test("a list that was closed while it loaded opens again", async () => {
  await render(<Address />);
  await typeDigits("05830");
  await waitFor(() => expect(nameOf("municipality")).toBe("Nadarzyn"));
  await choose("city", "Rusiec");
  const lists = () => screen.queryAllByTestId("backdrop", { includeHiddenElements: true });
  await waitFor(() => expect(lists()).toEqual([]));
  app.backend.faults.add({ path: "/Dictionary/Streets", delayMs: 300, times: 1 });
  await fireEvent.press(screen.getByTestId("street"));
  await fireEvent(lists()[0], "responderRelease");
  await choose("street", "Osiedlowa");
  expect(form.getValues("street")).toMatchObject({ name: "Osiedlowa" });
});

test("a street that isn't listed is typed, and may be left out", async () => {
  await render(<Address values={{ code: "00-123", local1: "7" }} />);
  await waitFor(() => expect(nameOf("city")).toBe("Warszawa"));
  expect(await submit()).toBe(false);
  expect(screen.getByTestId("street")).toHaveProp("accessibilityLabel", "Ulica, Pole jest wymagane");

  await fireEvent.press(screen.getByRole("checkbox"));
  expect(await submit()).toBe(true);
  await fireEvent.changeText(screen.getByLabelText("Ulica"), "Nowa");
  expect(form.getValues("street")).toBe("Nowa");

  await fireEvent.press(screen.getByRole("checkbox"));
  expect(form.getValues("street")).toEqual(EMPTY_PLACE);
});
