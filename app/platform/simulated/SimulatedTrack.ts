/** A picture or a sound that elements of the page can show or play, as the video library has it. */
export class SimulatedTrack {
  readonly sid = crypto.randomUUID();
  readonly kind: string;
  private readonly elements = new Set<HTMLMediaElement>();

  constructor(private stream: MediaStreamTrack) {
    this.kind = stream.kind;
  }

  enable(isEnabled = true) {
    this.stream.enabled = isEnabled;
    return this;
  }

  stop() {
    this.stream.stop();
    return this;
  }

  async restart(video: MediaTrackConstraints) {
    const [next] = (await navigator.mediaDevices.getUserMedia({ video })).getTracks();
    this.stop();
    this.stream = next;
    for (const element of this.elements) this.attach(element);
  }

  attach(element: HTMLMediaElement = document.createElement("audio")) {
    element.srcObject = new MediaStream([this.stream]);
    element.autoplay = true;
    this.elements.add(element);
    return element;
  }

  detach(element?: HTMLMediaElement) {
    const leaving = element ? [element] : [...this.elements];
    for (const one of leaving) {
      one.srcObject = null;
      this.elements.delete(one);
    }
    return leaving;
  }
}
