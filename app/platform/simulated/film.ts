const WIDTH = 960;
const HEIGHT = 720;
const FRAME = 70;

export type Person = { hair: string; clothes: string; wall: string };

const oval = (
  painter: CanvasRenderingContext2D,
  colour: string,
  x: number,
  y: number,
  width: number,
  height: number,
) => {
  painter.fillStyle = colour;
  painter.beginPath();
  painter.ellipse(x, y, width, height, 0, 0, 2 * Math.PI);
  painter.fill();
};

/** Somebody at a desk, who nods, blinks and talks. */
const paint = (canvas: HTMLCanvasElement, { hair, clothes, wall }: Person) => {
  const painter = canvas.getContext("2d") as CanvasRenderingContext2D;
  const seconds = performance.now() / 1000;
  const x = WIDTH / 2 + 12 * Math.sin(seconds * 0.9);
  const y = 330 + 6 * Math.sin(seconds * 1.7);
  const isBlinking = seconds % 4 < 0.2;
  painter.fillStyle = wall;
  painter.fillRect(0, 0, WIDTH, HEIGHT);
  oval(painter, hair, x, y - 20, 122, 150);
  oval(painter, "#e8b795", x, y + 140, 46, 80);
  oval(painter, clothes, WIDTH / 2, HEIGHT + 60, 320, 230);
  oval(painter, "#f0c3a2", x, y + 20, 98, 126);
  oval(painter, hair, x, y - 92, 100, 44);
  for (const side of [-1, 1]) oval(painter, "#33211c", x + side * 38, y, 9, isBlinking ? 2 : 11);
  oval(painter, "#a8443c", x, y + 74, 26, 5 + 7 * Math.abs(Math.sin(seconds * 5)));
};

const createCanvas = () => Object.assign(document.createElement("canvas"), { width: WIDTH, height: HEIGHT });

/** Runs until the track is stopped. */
export const film = (person: Person) => {
  const canvas = createCanvas();
  paint(canvas, person);
  const [track] = canvas.captureStream().getVideoTracks();
  const timer = setInterval(() => {
    if (track.readyState === "live") paint(canvas, person);
    else clearInterval(timer);
  }, FRAME);
  return track;
};

export const photograph = (person: Person) => {
  const canvas = createCanvas();
  paint(canvas, person);
  return new Promise<Blob>((resolve) => canvas.toBlob((picture) => resolve(picture as Blob)));
};

export const silence = () => new AudioContext().createMediaStreamDestination().stream.getAudioTracks()[0];
