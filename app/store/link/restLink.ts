/*
 * Answers GraphQL operations over HTTP. Every top-level field with a `rest` directive becomes one
 * request: the directive's arguments give the endpoint, path, method and body serializer, and the
 * field's own arguments fill the path and the body. The fields of an operation load at the same
 * time, share one AnswerShaper that fits each answer to its selection, and come back as a single
 * result. One failing field fails the whole operation. An operation without such a field goes on
 * to the next link.
 */
import { ApolloLink, Observable } from '@apollo/client';
import { ServerError } from '@apollo/client/errors';
import {
  argumentsObjectFromField,
  createFragmentMap,
  getFragmentDefinitions,
  getMainDefinition,
} from '@apollo/client/utilities/internal';
import type { FieldNode, OperationDefinitionNode } from 'graphql';

import { isNetworkError, messageOf } from '@/core/logger';

import { type BodySerializer, jsonSerializer } from './bodySerializers';
import { type RestEndpoint, readJson } from './endpoints';
import { NoAnswerError, wasDropped } from './openOperations';
import { fillPath } from './path';
import { AnswerShaper, directive, isSet, type TypePatchers, textArgument } from './shape';

export interface RestLinkOptions {
  uri: string;
  fetch: (address: string, options: RequestInit) => Promise<Response | undefined>;
  endpoints: Record<string, RestEndpoint>;
  bodySerializers: Record<string, BodySerializer>;
  typePatchers: TypePatchers;
  /** Gives the error for a good answer whose content is of no use. */
  onUnreadable: (response: Response, failure: unknown, request: RequestInit) => Error;
}

const NO_CONTENT = 204;

/** Without an answer it may have arrived: sent once more, the second answer tells. */
const sendAgain = <Answer>(send: () => Promise<Answer>, { signal }: RequestInit) =>
  send().catch((failure) => {
    // Only a network failure is worth a second try, and not once the request was dropped. The
    // second failure goes to the caller, so there are two attempts at most.
    if (wasDropped(signal) || !isNetworkError(messageOf(failure))) throw failure;
    return send();
  });

const isRestField = (node: { kind: string }): node is FieldNode =>
  node.kind === 'Field' && Boolean(directive(node as FieldNode, 'rest'));

/** Serves every operation whose fields carry a REST directive; passes the others on. */
export class RestLink extends ApolloLink {
  constructor(private readonly options: RestLinkOptions) {
    super();
  }

  override request(operation: ApolloLink.Operation, forward: ApolloLink.ForwardFunction) {
    const definition = getMainDefinition(operation.query) as OperationDefinitionNode;
    const fields = definition.selectionSet.selections.filter(isRestField);
    if (fields.length === 0) return forward(operation);

    const shaper = new AnswerShaper(
      createFragmentMap(getFragmentDefinitions(operation.query)),
      this.options.typePatchers,
    );
    return new Observable<ApolloLink.Result>((observer) => {
      Promise.all(fields.map((field) => this.load(field, operation, shaper)))
        .then((entries) => {
          observer.next({ data: Object.fromEntries(entries) });
          observer.complete();
        })
        .catch((failure) => observer.error(failure));
    });
  }

  private async load(
    field: FieldNode,
    { variables, getContext, operationType }: ApolloLink.Operation,
    shaper: AnswerShaper,
  ): Promise<[string, unknown]> {
    const rest = directive(field, 'rest');
    const args = (argumentsObjectFromField(field, variables) ?? {}) as Record<string, unknown>;
    const endpoint = this.options.endpoints[textArgument(rest, 'endpoint') ?? ''];
    // An endpoint's own address goes before the link's. With the uri "/api" and the path
    // "/patients/{args.id}", an id of 7 gives "/api/patients/7".
    const address =
      (endpoint?.uri ?? this.options.uri) + fillPath(textArgument(rest, 'path') ?? '', args);
    const method = textArgument(rest, 'method') ?? 'GET';

    const context = getContext() as {
      headers?: Record<string, string>;
      fetchOptions?: RequestInit;
    };
    const headers = new Headers(context.headers);
    // The spread comes first, so the directive's method and these headers win over `fetchOptions`.
    // An abort signal in there comes along, and both sendAgain and the catch below look at it.
    const request: RequestInit = { ...context.fetchOptions, method, headers };
    // The serializer gets the same Headers object that `request` holds, so a header it sets goes
    // out with the body.
    if (method !== 'GET' && method !== 'DELETE' && args.input !== undefined) {
      const serialize = this.options.bodySerializers[textArgument(rest, 'bodySerializer') ?? ''];
      request.body = await (serialize ?? jsonSerializer)(args.input as never, headers);
    }

    const send = () => this.options.fetch(address, request);
    // Deleting twice leaves the same state as deleting once. Any other method has to declare
    // `repeatable: true` on its directive.
    const isRepeatable = method === 'DELETE' || isSet(rest, 'repeatable');
    const response = await (isRepeatable ? sendAgain(send, request) : send());
    if (!response) throw new NoAnswerError();
    if (!response.ok) {
      throw new ServerError(`Response not successful: Received status code ${response.status}`, {
        response,
        bodyText: '',
      });
    }
    const name = field.alias?.value ?? field.name.value;
    try {
      const read = endpoint?.responseTransformer ?? readJson;
      // Without content there is nothing to read. The shaper turns `undefined` into [] for a list
      // type; a single record becomes null if it answers a mutation or is nullable, and fails
      // otherwise.
      const answer = response.status === NO_CONTENT ? undefined : await read(response);
      return [name, shaper.shapeAnswer(answer, field, operationType === 'mutation')];
    } catch (failure) {
      if (request.signal?.aborted) throw failure;
      throw this.options.onUnreadable(response, failure, request);
    }
  }
}
