import { createRequire } from 'node:module';
import { fromProto3JSON, toProto3JSON } from 'proto3-json-serializer';
import protobuf from 'protobufjs';

// The descriptors come with the official server library; the JSON form is what the rest of this code speaks.
const root = protobuf.Root.fromJSON(
  createRequire(import.meta.url)('@google-cloud/firestore/build/protos/v1.json'),
);
const cache = new Map<string, protobuf.Type>();
const type = (name: string) => {
  let t = cache.get(name);
  if (!t) cache.set(name, (t = root.lookupType(`google.firestore.v1.${name}`)));
  return t;
};

export const decode = (name: string, bytes: Uint8Array): any =>
  toProto3JSON(type(name).decode(bytes) as any, { numericEnums: false });
export const encode = (name: string, json: unknown): Uint8Array =>
  type(name)
    .encode(fromProto3JSON(type(name) as any, json as any) as any)
    .finish();
/** Requests of the server library over REST carry enums as numbers. */
export const named = (name: string, json: unknown): any =>
  toProto3JSON(fromProto3JSON(type(name) as any, json as any) as any, { numericEnums: false });
