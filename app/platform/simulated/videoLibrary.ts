import { delay } from "app/core/helpers/timing";
import { film, silence } from "app/platform/simulated/film";
import { findConversation } from "app/platform/simulated/SimulatedConversation";
import { SimulatedRoom } from "app/platform/simulated/SimulatedRoom";
import { SimulatedTrack } from "app/platform/simulated/SimulatedTrack";
import { receivePatient } from "app/platform/simulated/simulatedDoctor";
import type { VideoLibrary } from "app/platform/videoLibraries.web";

const PATIENT = { hair: "#6b4a2b", clothes: "#5b7f95", wall: "#f3ead9" };
/** What the way to the service takes. */
const WAY = 300;

/** A computer without a camera gets one whose picture is drawn. */
const openDevices = async (devices: MediaStreamConstraints) => {
  try {
    return (await navigator.mediaDevices.getUserMedia(devices)).getTracks();
  } catch {
    return [silence(), film(PATIENT)];
  }
};

export const createLocalTracks = (async (devices: MediaStreamConstraints) =>
  (await openDevices(devices)).map(
    (stream) => new SimulatedTrack(stream),
  )) as unknown as VideoLibrary["createLocalTracks"];

export const connect = (async (token: string) => {
  await delay(WAY);
  const room = new SimulatedRoom();
  receivePatient(room, findConversation(token));
  return room;
}) as unknown as VideoLibrary["connect"];
