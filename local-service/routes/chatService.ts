import type { WebSocket } from '@fastify/websocket';
import { parseJson } from 'app/utils/parseJson';
import type { FastifyInstance, FastifyRequest } from 'fastify';
import { localSecret } from 'local-service/credentials/localSecret';
import type { IChatParticipant } from 'local-service/data/conversations';
import { ALL_PROFESSIONALS } from 'local-service/data/professionals';
import { Fields } from 'local-service/http/Fields';
import { found } from 'local-service/http/found';
import { Refusal } from 'local-service/http/Refusal';
import { sendScript } from 'local-service/pages/sendApplication';
import { addMessage, announceChange, conversationsOf, unreadIn } from 'local-service/rules/conversations';
import type { Service } from 'local-service/Service';

const BASE = '/chat-service';

/** Stands in for the chat service, which knows a user by the signature that the main API gave them. */
export function chatServiceRoutes(server: FastifyInstance, service: Service) {
  function ownConversation(request: FastifyRequest) {
    const userId = requireChatUser(request);
    const id = new Fields(request.params).text('id');
    const conversation = conversationsOf(service, userId).find((candidate) => candidate.id === id);
    return { userId, conversation: found(conversation, 'ConversationNotFound') };
  }

  server.get(`${BASE}/talk.js`, async (_, reply) => sendScript(reply, 'chatService'));

  server.get(`${BASE}/conversations`, async (request) => {
    const userId = requireChatUser(request);
    return conversationsOf(service, userId)
      .flatMap((conversation) => {
        const { id, participants, messages } = conversation;
        const lastMessage = messages.at(-1);
        const others = participants.filter((participant) => participant.id !== userId);
        const unread = unreadIn(conversation, userId).length;
        // Somebody whom everybody else has left is named as the other one, as by the real service.
        return lastMessage ? { id, others: others.length > 0 ? others : participants, lastMessage, unread } : [];
      })
      .sort((one, other) => other.lastMessage.createdAt.getTime() - one.lastMessage.createdAt.getTime());
  });

  // Opens a conversation, which may be new.
  server.put(`${BASE}/conversations/:id`, async (request) => {
    requireChatUser(request);
    const id = new Fields(request.params).text('id');
    const participants = new Fields(request.body).list('participants').map(readParticipant);
    const { conversations } = service.state;
    if (!conversations.some((known) => known.id === id)) conversations.push({ id, participants, messages: [] });
    return ownConversation(request).conversation;
  });

  server.put(`${BASE}/read/:id`, async (request) => {
    const { userId, conversation } = ownConversation(request);
    const unread = unreadIn(conversation, userId);
    for (const message of unread) message.isRead = true;
    if (unread.length > 0) announceChange(service, conversation);
    return {};
  });

  server.post(`${BASE}/conversations/:id/messages`, async (request) => {
    const { userId, conversation } = ownConversation(request);
    addMessage(service, conversation, userId, new Fields(request.body).text('text'));
    return {};
  });

  // No push leaves the local service, so only the caller is checked.
  server.put(`${BASE}/push-registration`, async (request) => ({ userId: requireChatUser(request) }));

  server.register(async (scope) =>
    scope.get(`${BASE}/changes`, { websocket: true }, (socket) => tellChanges(socket, service)),
  );
}

/** The page first proves whose it is. Then it is told whenever one of that user's conversations has changed. */
function tellChanges(socket: WebSocket, service: Service) {
  socket.once('message', (data: Buffer) => {
    const { userId, signature } = new Fields(parseJson(data.toString())).values;
    if (!isSigned(userId, signature)) return socket.close();
    const tell = () => socket.send('changed');
    socket.on('close', service.state.chatChanges.on(userId, tell));
    // A conversation may have changed while the page was not connected.
    tell();
  });
}

function isSigned(userId: unknown, signature: unknown): userId is string {
  return typeof userId === 'string' && signature === localSecret('chat', userId);
}

function requireChatUser({ headers }: FastifyRequest): string {
  const userId = headers['x-chat-user'];
  if (isSigned(userId, headers['x-chat-signature'])) return userId;
  throw new Refusal(401, 'InvalidSignature', 'Entre na sua conta para continuar.');
}

function readParticipant(given: unknown): IChatParticipant {
  const fields = new Fields(given);
  const id = fields.text('id');
  // An id alone stands for somebody whom the service knows, if only without a name.
  const known = ALL_PROFESSIONALS.find((professional) => String(professional.id) === id);
  const name = fields.optionalText('name') ?? known?.displayName ?? '';
  return { id, name, photoUrl: fields.optionalText('photoUrl') };
}
