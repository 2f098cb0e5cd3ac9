import { changeDeviceSettings, getDeviceSettings, type Permission } from "app/platform/simulated/deviceSettings";
import { element } from "app/platform/simulated/element";
import { foreground } from "app/platform/simulated/foreground";
import { askOnDevice } from "app/platform/simulated/systemDialog";

const PERMISSION_NAMES: Record<Permission, string> = {
  location: "Lokalizacja",
  camera: "Aparat",
  microphone: "Mikrofon",
  notifications: "Powiadomienia",
  calendar: "Kalendarz",
};

const LARGEST_TEXT = 2;

const toggle = (label: string, checked: boolean, onChange: (checked: boolean) => void) => {
  const box = element("input", { style: "width:20px;height:20px;margin:0 12px 0 0;" });
  box.type = "checkbox";
  box.checked = checked;
  box.addEventListener("change", () => onChange(box.checked));
  return element("label", {
    style: "display:flex;align-items:center;padding:8px 0;",
    children: [box, element("span", { text: label })],
  });
};

const permissionToggle = (permission: Permission) =>
  toggle(PERMISSION_NAMES[permission], !getDeviceSettings().denied.includes(permission), (isAllowed) => {
    const others = getDeviceSettings().denied.filter((name) => name !== permission);
    changeDeviceSettings({ denied: isAllowed ? others : [...others, permission] });
  });

/** The system settings of the simulated phone. Meanwhile the app is in the background, as on a real one. */
export const openSettingsApp = async () => {
  const { textScale } = getDeviceSettings();
  foreground.set(false);
  await askOnDevice({
    title: "Ustawienia telefonu",
    text: "Aplikacja ma dostęp do:",
    content: () =>
      element("div", {
        children: [
          ...(Object.keys(PERMISSION_NAMES) as Permission[]).map(permissionToggle),
          toggle("Czytnik linii papilarnych", getDeviceSettings().hasSensor, (hasSensor) =>
            changeDeviceSettings({ hasSensor }),
          ),
          toggle("Największy tekst", getDeviceSettings().textScale > 1, (isLargest) =>
            changeDeviceSettings({ textScale: isLargest ? LARGEST_TEXT : 1 }),
          ),
        ],
      }),
    buttons: ["Wróć do aplikacji"],
  });
  foreground.set(true);
  // A phone, too, starts the app anew for letters of another size.
  if (getDeviceSettings().textScale !== textScale) window.location.reload();
};
