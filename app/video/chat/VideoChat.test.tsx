import { fireEvent, render, screen } from "@testing-library/react-native";
import { DocumentMediaType } from "app/core/entities/document";
import { provideStores } from "app/core/useStores";
import type { RootStore } from "app/RootStore";
import type { ChatMessage } from "app/video/ChatMessage";
import { VideoChat } from "app/video/chat/VideoChat";

const { DOCX, PDF, PNG } = DocumentMediaType;

const message = (change: Partial<ChatMessage>): ChatMessage => ({
  status: "SENT",
  index: 7,
  id: "7",
  author: "lek. Jan Nowak",
  authorType: "OTHER_USER",
  message: "Dzień dobry",
  date: new Date(),
  ...change,
});
const file = (mediaType: string, name: string) =>
  message({ message: name, media: { mediaUri: "https://zel.test/file", mediaType, mediaFileName: name } });

const renderChat = async (chatList: ChatMessage[], { chatLoading = false } = {}) => {
  provideStores({ stores: { appStore: { chatLoading } } } as RootStore);
  const names = ["onUserSendMessage", "resendMessage", "setImageIndex", "setDocument", "onEndReached"] as const;
  const handlers = Object.fromEntries(names.map((name) => [name, jest.fn()])) as Record<
    (typeof names)[number],
    jest.Mock
  >;
  await render(<VideoChat {...handlers} chatList={chatList} setShowChat={jest.fn()} addMedia={jest.fn()} />);
  return handlers;
};

const pdf = { url: "https://zel.test/file", b64Content: "", mediaType: PDF, fileId: "Zalecenia.pdf" };

test.each([
  ["a picture opens in the gallery", file(PNG, "wysypka.png"), "Zdjęcie", "setImageIndex", 7],
  ["a document opens", file(PDF, "Zalecenia.pdf"), "Zalecenia.pdf", "setDocument", pdf],
  ["another file can be saved", file("text/plain", "a.txt"), "a.txt", "setDocument", { fileId: "a.txt" }],
  ["a lost text is sent again", message({ status: "FAILED" }), /Dzień dobry/, "resendMessage", { id: "7" }],
  [
    "a lost picture, too",
    { ...file(PNG, "a.png"), status: "FAILED" },
    /^Zdjęcie.*ponownie/,
    "resendMessage",
    { id: "7" },
  ],
  [
    "a lost document, too",
    { ...file(DOCX, "a.docx"), status: "FAILED" },
    /^a.docx.*ponownie/,
    "resendMessage",
    { id: "7" },
  ],
] as const)("a press on a message: %s", async (_, pressed, name, handler, given) => {
  const handlers = await renderChat([pressed]);
  await fireEvent.press(screen.getByRole("button", { name }));
  expect(handlers[handler]).toHaveBeenCalledWith(typeof given === "object" ? expect.objectContaining(given) : given);
  const calls = Object.values(handlers).flatMap(({ mock }) => mock.calls);
  expect(calls).toHaveLength(1);
});

test("long file names are cut after 30 letters", async () => {
  await renderChat([file(PDF, `${"a".repeat(26)}.pdf`), { ...file(PDF, `${"b".repeat(27)}.pdf`), id: "8" }]);
  screen.getByText(`${"a".repeat(26)}.pdf`);
  screen.getByText(`${"b".repeat(27)}.pd...`);
});

test("only messages of earlier days carry their date", async () => {
  const daysAgo = (days: number) => new Date(Date.now() - days * 24 * 3600 * 1000);
  await renderChat([message({ date: daysAgo(0.9) }), message({ id: "8", date: daysAgo(1.1) })]);
  expect(screen.getAllByText(/^\d\d:\d\d$/)).toHaveLength(1);
  expect(screen.getAllByText(/^\d\d\/\d\d \d\d:\d\d$/)).toHaveLength(1);
});

test("whoever scrolls up to the first message gets older ones", async () => {
  const { onEndReached } = await renderChat([message({})]);
  const scrollTo = (y: number) => {
    const sizes = { contentSize: { width: 300, height: 1000 }, layoutMeasurement: { width: 300, height: 100 } };
    return fireEvent.scroll(screen.getByText("Dzień dobry"), { nativeEvent: { contentOffset: { x: 0, y }, ...sizes } });
  };
  await scrollTo(900);
  expect(onEndReached).not.toHaveBeenCalled();
  await scrollTo(0);
  expect(onEndReached).toHaveBeenCalled();
});

test("the messages are read from old to new", async () => {
  await renderChat([message({ id: "8", message: "Odpowiedź" }), message({ message: "Pytanie" })]);
  const words = screen.getAllByText(/Pytanie|Odpowiedź/).map(({ props }) => props.children);
  expect(words).toEqual(["Pytanie", "Odpowiedź"]);
});

test.each([
  ["as it is, and once", false, [[" Boli mnie gardło "]]],
  ["only after the older messages have come", true, []],
])("what was typed is sent %s", async (_, chatLoading, sent) => {
  const { onUserSendMessage } = await renderChat([], { chatLoading });
  const send = () => fireEvent.press(screen.getByRole("button", { name: "Wyślij" }));
  await send();
  await fireEvent.changeText(screen.getByLabelText("Napisz wiadomość"), " Boli mnie gardło ");
  await send();
  await send();
  expect(onUserSendMessage.mock.calls).toEqual(sent);
});
