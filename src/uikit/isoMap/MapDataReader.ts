/** Reads map files: big-endian numbers, one after another. What is cut off throws a `RangeError`. */
export class MapDataReader {
  recvBufOffset = 0;
  private readonly view: DataView;

  constructor(bytes: ArrayBuffer | Uint8Array) {
    this.view = ArrayBuffer.isView(bytes)
      ? new DataView(bytes.buffer, bytes.byteOffset, bytes.byteLength)
      : new DataView(bytes);
  }

  readByte() {
    return this.view.getInt8(this.step(1));
  }
  readShort() {
    return this.view.getInt16(this.step(2));
  }
  readInt() {
    return this.view.getInt32(this.step(4));
  }

  /** Its length in bytes, then characters of up to three bytes. None of them is checked. */
  readString() {
    const length = this.view.getUint16(this.step(2));
    const end = this.recvBufOffset + length;
    const codes: number[] = [];
    const next = () => this.view.getUint8(this.step(1));
    while (this.recvBufOffset < end) {
      const first = next();
      if (first < 128) codes.push(first);
      else if (first < 224) codes.push((first - 192) * 64 + next() - 128);
      else codes.push((first - 224) * 4096 + (next() - 128) * 64 + next() - 128);
    }
    this.recvBufOffset = end;
    return codes.map((code) => String.fromCharCode(code)).join('');
  }

  private step(bytes: number) {
    const at = this.recvBufOffset;
    this.recvBufOffset += bytes;
    return at;
  }
}
