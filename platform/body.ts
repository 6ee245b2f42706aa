import type { IncomingMessage } from 'node:http';

/** A file of a form that was sent. What is in it isn't kept. */
export interface SentFile {
  readonly name: string;
  readonly type: string;
  readonly size: number;
}

/** The parsed body; what can't be parsed is a SyntaxError. */
export async function bodyOf(request: IncomingMessage): Promise<unknown> {
  const chunks: Buffer[] = [];
  for await (const chunk of request) chunks.push(chunk as Buffer);
  const body = Buffer.concat(chunks);
  if (!body.length) return undefined;
  const type = request.headers['content-type'] ?? '';
  try {
    return type.startsWith('multipart/') ? await formIn(body, type) : JSON.parse(body.toString());
  } catch (failure) {
    return new SyntaxError('the body is of another kind', { cause: failure });
  }
}

/** Each field with its texts and files, in the order in which they came. */
async function formIn(
  body: Buffer<ArrayBuffer>,
  type: string,
): Promise<Record<string, (string | SentFile)[]>> {
  const form = await new Response(body, { headers: { 'Content-Type': type } }).formData();
  const fields: Record<string, (string | SentFile)[]> = {};
  for (const [field, value] of form) {
    const told =
      typeof value === 'string' ? value : { name: value.name, type: value.type, size: value.size };
    (fields[field] ??= []).push(told);
  }
  return fields;
}
