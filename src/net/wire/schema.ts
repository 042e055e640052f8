/**
 * The words of the wire schema. The files beside this one describe every record and message as plain data, one file a
 * message family; `npm run wire` writes the code from them.
 */
export const int8 = 'int8';
export const int16 = 'int16';
export const int32 = 'int32';
export const uint32 = 'uint32';
export const float64 = 'float64';
/** UTF-8 after a 16-bit byte count. It arrives in the player's language. */
export const text = 'text';
/**
 * What players write, in the bytes of a `text`: names, chat, mails, guild texts. It arrives as it was written. Where the
 * server has its say in the same field, `MsgHandler.stringFormat` turns that into the player's language.
 */
export const written = 'written';

/** A type word or the name of a record. */
export type Simple = string;
export type FieldType = Simple | { readonly list: Simple };
export type Fields = { readonly [name: string]: FieldType };

export interface RecordSchema {
  readonly kind: 'record';
  readonly fields: Fields;
}
export interface SentSchema {
  readonly kind: 'sent';
  readonly id: number;
  readonly fields: Fields;
}
export interface ReceivedSchema {
  readonly kind: 'received';
  readonly id: number;
  readonly fields: Fields;
}
export type Schema = RecordSchema | SentSchema | ReceivedSchema;

/** A 16-bit count, then so many of them. */
export const list = (of: Simple): FieldType => ({ list: of });
/** A group of fields that messages and other records carry inline. */
export const record = (fields: Fields): RecordSchema => ({ kind: 'record', fields });
/** From the client to the server. */
export const sent = (id: number, fields: Fields = {}): SentSchema => ({ kind: 'sent', id, fields });
/** From the server to the client. */
export const received = (id: number, fields: Fields = {}): ReceivedSchema => ({ kind: 'received', id, fields });
