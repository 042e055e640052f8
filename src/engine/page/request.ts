/*
 * Sends a request by fetch and returns status and text; an error status does not throw.
 */
import type { Transport } from '../http';

export const request: Transport = async ({ url, method, body, type }, signal) => {
  const headers = type ? { 'Content-Type': type } : undefined;
  const reply = await fetch(url, { method, body, headers, signal });
  return { status: reply.status, text: await reply.text() };
};
