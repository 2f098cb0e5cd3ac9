/** A file of a form. Its bytes stay out of copies of the request, such as the log. */
export class Upload {
  name: string;
  type: string;
  size: number;
  #bytes: Buffer;

  constructor(name: string, type: string, bytes: Buffer) {
    this.name = name;
    this.type = type;
    this.size = bytes.length;
    this.#bytes = bytes;
  }

  get bytes() {
    return this.#bytes;
  }
}
