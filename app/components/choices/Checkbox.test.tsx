import { fireEvent, render, screen } from "@testing-library/react-native";
import { CheckableAccordion } from "app/components/choices/CheckableAccordion";
import { Checkbox } from "app/components/choices/Checkbox";
import { useAppForm } from "app/core/helpers/useAppForm";
import { openAddress } from "app/platform/links";

jest.mock("app/platform/links", () => ({ openAddress: jest.fn() }));

test("a box answers a press with its other state, unless it is off or nobody listens", async () => {
  const onToggle = jest.fn();
  await render(
    <>
      <Checkbox text="czynne" value onToggle={onToggle} />
      <Checkbox text="wyłączone" disabled onToggle={onToggle} />
      <Checkbox text="do odczytu" />
    </>,
  );
  for (const name of ["czynne", "wyłączone", "do odczytu"]) await fireEvent.press(screen.getByText(name));
  expect(onToggle.mock.calls).toEqual([[false]]);
});

test("a press on the link under a box opens it and leaves the box alone", async () => {
  const onToggle = jest.fn();
  await render(<Checkbox text="Regulamin" link="https://example.com" onToggle={onToggle} />);
  await fireEvent.press(screen.getByText("(Link)"));
  expect(openAddress).toHaveBeenCalledWith("https://example.com");
  expect(onToggle).not.toHaveBeenCalled();
});

const Consents = ({ send }: { send: () => void }) => {
  const { control, handleSubmit } = useAppForm({ defaultValues: { terms: false, news: false } });
  return (
    <>
      <CheckableAccordion control={control} name="terms" isRequired label="Regulamin" />
      <CheckableAccordion control={control} name="news" label="Nowości" />
      <Checkbox text="Wyślij" onToggle={() => handleSubmit(send)()} />
    </>
  );
};

test("a consent that is needed keeps its form from being sent until it is ticked", async () => {
  const send = jest.fn();
  await render(<Consents send={send} />);
  await fireEvent.press(screen.getByText("Wyślij"));
  expect(send).not.toHaveBeenCalled();
  await fireEvent.press(screen.getByLabelText("Regulamin *"));
  await fireEvent.press(screen.getByText("Wyślij"));
  expect(send.mock.calls[0][0]).toEqual({ terms: true, news: false });
});
