import { act, renderHook } from "@testing-library/react-native";
import { useAppForm } from "app/core/helpers/useAppForm";

test("tells whether a field is empty while the user types", async () => {
  const { result } = await renderHook(() => useAppForm({ defaultValues: { nip: "", position: "" } }));
  const states = [result.current.isEmptyFields];
  const change = async (step: () => void) => {
    await act(async () => step());
    states.push(result.current.isEmptyFields);
  };
  const type = (name: "nip" | "position", value: string) => () =>
    result.current.register(name).onChange({ type: "change", target: { name, value } });
  await change(type("nip", "5260001246"));
  await change(type("position", "kierowca"));
  await change(() => result.current.setValue("nip", ""));
  await change(() => result.current.reset({ nip: "5260001246", position: "kierowca" }));
  expect(states).toEqual([true, true, false, true, false]);
});

test("sends a form once, however often it is asked to while it is being sent", async () => {
  const { result } = await renderHook(() => useAppForm({ defaultValues: { email: "a@b.pl" } }));
  let end = () => {};
  const answer = new Promise<void>((resolve) => {
    end = resolve;
  });
  const send = jest.fn(() => answer);
  const submit = () => result.current.handleSubmit(send)();
  await act(async () => {
    const first = submit();
    await submit();
    end();
    await first;
  });
  expect(send).toHaveBeenCalledTimes(1);
  await act(submit);
  expect(send).toHaveBeenCalledTimes(2);
});
