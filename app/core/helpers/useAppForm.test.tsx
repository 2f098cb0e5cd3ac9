import { act, renderHook } from "@testing-library/react-native";
import { useAppForm } from "app/core/helpers/useAppForm";
import { pauseTyping } from "app/platform/pauseTyping";

jest.mock("app/platform/pauseTyping", () => ({ pauseTyping: jest.fn() }));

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

test("sends a form once, however often it is asked to while it is being sent, and takes no typing then", async () => {
  const goOn = jest.fn();
  jest.mocked(pauseTyping).mockReturnValue(goOn);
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
    expect([jest.mocked(pauseTyping).mock.calls.length, goOn.mock.calls.length]).toEqual([1, 0]);
    end();
    await first;
  });
  expect(send).toHaveBeenCalledTimes(1);
  expect(goOn).toHaveBeenCalledTimes(1);
  await act(submit);
  expect(send).toHaveBeenCalledTimes(2);
});
