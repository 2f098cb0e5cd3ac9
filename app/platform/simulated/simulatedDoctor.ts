import { delay } from "app/core/helpers/timing";
import { film, photograph, silence } from "app/platform/simulated/film";
import { controlAddress } from "app/platform/simulated/localBackend";
import type { SimulatedConversation } from "app/platform/simulated/SimulatedConversation";
import type { SimulatedRoom } from "app/platform/simulated/SimulatedRoom";

type Message = { author: string; body: string; attachedMedia: unknown[] };

const LOOKS = { hair: "#4a2c24", clothes: "#ffffff", wall: "#cfdedb" };
/** Before the doctor comes, and before each answer. */
const ARRIVAL = 1500;
const THOUGHT = 700;

const getRecommendations = async () => (await fetch(controlAddress("recommendations"))).blob();

/** Plays the doctor: comes after a moment, and does what the patient's message asks for. */
export const receivePatient = async (room: SimulatedRoom, chat: SimulatedConversation) => {
  const { doctor } = chat;
  const say = (body: string) => chat.write(doctor, { body });
  const send = (filename: string, media: Blob) =>
    chat.write(doctor, { file: { contentType: media.type, filename, media } });

  const requests: [RegExp, () => unknown][] = [
    [/zdjęcie/i, async () => send("zdjecie.png", await photograph(LOOKS))],
    [/zalecenia/i, async () => send("Zalecenia.pdf", await getRecommendations())],
    [/zerwij połączenie/i, () => room.disconnect(new Error("The connection is lost"))],
    [
      /do widzenia/i,
      async () => {
        await fetch(controlAddress("visitEnd"), { method: "POST", body: JSON.stringify({ token: chat.sid }) });
        room.disconnect(new Error("The doctor has closed the room"));
      },
    ],
  ];

  chat.on("messageAdded", async ({ author, body, attachedMedia }: Message) => {
    if (author === doctor || !room.isOpen) return;
    await delay(THOUGHT);
    const [, fulfil] = requests.find(([wish]) => wish.test(body)) ?? [];
    if (fulfil) fulfil();
    else say(attachedMedia.length > 0 ? "Dziękuję, już oglądam." : "Rozumiem.");
  });

  await delay(ARRIVAL);
  if (!room.isOpen) return;
  room.admit(doctor, [film(LOOKS), silence()]);
  await chat.add(doctor);
  await delay(THOUGHT);
  say("Dzień dobry! W czym mogę pomóc?");
};
