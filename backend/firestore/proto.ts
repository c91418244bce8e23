import { createRequire } from 'node:module';
import { fromProto3JSON, toProto3JSON } from 'proto3-json-serializer';
import protobuf from 'protobufjs';
import type { Requests } from './messages.js';
import { RpcError } from './rpcError.js';

// The official server library describes all messages, except for the pipelines and for what only browsers send.
const root = protobuf.Root.fromJSON(
  createRequire(import.meta.url)('@google-cloud/firestore/build/protos/v1.json'),
);
const PACKAGE = 'google.firestore.v1';
const CALL = {
  fields: {
    name: { type: 'string', id: 1 },
    args: { rule: 'repeated', type: 'Value', id: 2 },
    options: { keyType: 'string', type: 'Value', id: 3 },
  },
};
root.define(PACKAGE, {
  Function: CALL,
  Pipeline: { fields: { stages: { rule: 'repeated', type: 'Stage', id: 1 } }, nested: { Stage: CALL } },
  StructuredPipeline: { fields: { pipeline: { type: 'Pipeline', id: 1 } } },
  ExecutePipelineRequest: {
    fields: {
      database: { type: 'string', id: 1 },
      structuredPipeline: { type: 'StructuredPipeline', id: 2 },
    },
  },
  ExecutePipelineResponse: {
    fields: {
      results: { rule: 'repeated', type: 'Document', id: 2 },
      executionTime: { type: 'google.protobuf.Timestamp', id: 3 },
    },
  },
});
root
  .lookupType(`${PACKAGE}.Value`)
  .add(new protobuf.Field('fieldReferenceValue', 19, 'string'))
  .add(new protobuf.Field('functionValue', 20, 'Function'));
// For what a transaction has read but not written.
root.lookupType(`${PACKAGE}.Write`).add(new protobuf.Field('verify', 5, 'string'));

const types = new Map<string, protobuf.Type>();
function messageType(name: string): protobuf.Type {
  const type = types.get(name) ?? root.lookupType(`${PACKAGE}.${name}`);
  types.set(name, type);
  return type;
}

const toJson = (message: protobuf.Message) => toProto3JSON(message, { numericEnums: false });

/** The request in the JSON form that the rest of this code speaks. */
export function decodeRequest<T extends keyof Requests>(name: T, bytes: Uint8Array): Requests[T] {
  return checked(() => toJson(messageType(name).decode(bytes)));
}

/** Checks JSON from outside against the message type; unknown keys go, enums become names. */
export function readRequest<T extends keyof Requests>(name: T, json: unknown): Requests[T] {
  if (!json || typeof json !== 'object') throw new RpcError('INVALID_ARGUMENT', 'A JSON object is expected.');
  return checked(() => toJson(fromProto3JSON(messageType(name), json as Record<string, never>)!));
}

export function encodeResponse(name: string, json: unknown): Uint8Array {
  const type = messageType(name);
  return type.encode(fromProto3JSON(type, json as Record<string, never>)!).finish();
}

function checked<T>(read: () => unknown): T {
  try {
    return read() as T;
  } catch (error) {
    throw new RpcError('INVALID_ARGUMENT', `The request cannot be read: ${(error as Error).message}`);
  }
}
