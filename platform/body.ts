import type { IncomingMessage } from 'node:http';

/** The parsed body; what can't be parsed is a SyntaxError. */
export async function bodyOf(request: IncomingMessage): Promise<unknown> {
  let text = '';
  for await (const chunk of request.setEncoding('utf8')) text += String(chunk);
  if (!text) return undefined;
  try {
    return JSON.parse(text);
  } catch (failure) {
    return failure;
  }
}
