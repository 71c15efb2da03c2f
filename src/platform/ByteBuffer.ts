const encoder = new TextEncoder();
const decoder = new TextDecoder('utf-8', { ignoreBOM: true });

/** Bytes that are written at the end and read from `position` on, the highest byte of a number first. */
export class ByteBuffer {
  position = 0;
  private view: DataView;
  private _length: number;

  /** Reads the given bytes, or starts empty. */
  constructor(private data: Uint8Array = new Uint8Array()) {
    this.view = new DataView(data.buffer, data.byteOffset, data.byteLength);
    this._length = data.length;
  }

  get length(): number {
    return this._length;
  }

  /** A copy of all that it holds. */
  get bytes(): Uint8Array<ArrayBuffer> {
    return new Uint8Array(this.data.subarray(0, this._length));
  }

  writeShort(value: number): void {
    const at = this.grow(2);
    this.view.setInt16(at, value);
  }

  writeInt(value: number): void {
    const at = this.grow(4);
    this.view.setInt32(at, value);
  }

  writeFloat(value: number): void {
    const at = this.grow(4);
    this.view.setFloat32(at, value);
  }

  writeDouble(value: number): void {
    const at = this.grow(8);
    this.view.setFloat64(at, value);
  }

  /** A text with its length in bytes before it. */
  writeUTF(text: string): void {
    // Most texts of a long list are empty, and the encoder is slow to say so.
    if (!text) return this.writeShort(0);
    const bytes = encoder.encode(text);
    if (bytes.length > 0xffff) throw new RangeError(`A text of ${bytes.length} bytes is too long to be sent`);
    this.writeShort(bytes.length);
    this.writeBytes(bytes);
  }

  /** A text without its length. */
  writeText(text: string): void {
    this.writeBytes(encoder.encode(text));
  }

  writeBytes(bytes: Uint8Array): void {
    const at = this.grow(bytes.length);
    this.data.set(bytes, at);
  }

  // Reading past the end throws a RangeError.

  readShort(): number {
    const value = this.view.getInt16(this.position);
    this.position += 2;
    return value;
  }

  readInt(): number {
    const value = this.view.getInt32(this.position);
    this.position += 4;
    return value;
  }

  readFloat(): number {
    const value = this.view.getFloat32(this.position);
    this.position += 4;
    return value;
  }

  readDouble(): number {
    const value = this.view.getFloat64(this.position);
    this.position += 8;
    return value;
  }

  readUTF(): string {
    const length = this.view.getUint16(this.position);
    this.position += 2;
    return this.readText(length);
  }

  /** A text of so many bytes, or all that is left. */
  readText(length = this._length - this.position): string {
    const from = this.position;
    const to = from + length;
    if (to > this._length) throw new RangeError('A text ends before its length');
    this.position = to;
    return length > 48 ? decoder.decode(this.data.subarray(from, to)) : shortText(this.data, from, to);
  }

  private grow(by: number): number {
    const at = this._length;
    this._length += by;
    if (this._length > this.data.length) {
      const larger = new Uint8Array(Math.max(this._length, this.data.length * 2, 64));
      larger.set(this.data);
      this.data = larger;
      this.view = new DataView(larger.buffer);
    }
    return at;
  }
}

/** Names and the like: building them here is several times faster than calling the decoder for each. */
function shortText(data: Uint8Array, from: number, to: number): string {
  let text = '';
  for (let i = from; i < to; ) {
    const a = data[i++];
    if (a < 0x80) {
      text += String.fromCharCode(a);
    } else if (a >= 0xe1 && a <= 0xec && i + 1 < to && (data[i] & 0xc0) === 0x80 && (data[i + 1] & 0xc0) === 0x80) {
      text += String.fromCharCode(((a & 0x0f) << 12) | ((data[i] & 0x3f) << 6) | (data[i + 1] & 0x3f));
      i += 2;
    } else {
      return decoder.decode(data.subarray(from, to));
    }
  }
  return text;
}
