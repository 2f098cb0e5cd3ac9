import { render, screen } from "@testing-library/react-native";
import type { ScheduleSlot, Service } from "app/core/entities/search";
import { ServiceInfoRow } from "app/search/slots/ServiceInfoRow";

const address = { city: "Warszawa", street: "Polna", local1: "1" };

test.each<[string, Service["serviceGroup"], boolean]>([
  ["ZEL Polna", "Stationary", false],
  ["Telekonsultacja", "Call", false],
  ["Telekonsultacja dyżur", "Call", true],
  ["Wideokonsultacja", "VideoCall", false],
])("a free visit says how the doctor sees the patient: %s", async (text, serviceGroup, isExternalDoctor) => {
  const schedule = { facility: { name: "ZEL Polna", address }, personnel: { isExternalDoctor } };
  await render(<ServiceInfoRow schedule={schedule as ScheduleSlot} service={{ serviceGroup }} />);
  expect(screen.getAllByText(/./)[0].props.children).toBe(text);
});
