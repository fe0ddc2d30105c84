import type { WebSocket } from '@fastify/websocket';
import type { FastifyInstance } from 'fastify';
import type { IBrokerConnection } from 'local-service/broker/Broker';
import { readFrame, writeFrame } from 'local-service/broker/stompFrames';
import { localSecret } from 'local-service/credentials/localSecret';
import { isQueueOf } from 'local-service/rules/urgentCare';
import type { Service } from 'local-service/Service';

/** The urgent-care queue's broker: as much of STOMP over WebSocket as the app speaks. */
export function queueRoutes(server: FastifyInstance, service: Service) {
  server.register(async (scope) => scope.get('/queue', { websocket: true }, (socket) => serve(socket, service)));
}

function serve(socket: WebSocket, service: Service) {
  const { broker } = service.state;
  const destinationBySubscription = new Map<string, string>();
  let login: string | undefined;

  const connection: IBrokerConnection = {
    drop: () => socket.terminate(),
    deliver({ destination, body }) {
      for (const [subscription, wanted] of destinationBySubscription) {
        if (wanted !== destination) continue;
        const headers = { destination, subscription, 'message-id': String(service.nextId()) };
        socket.send(writeFrame('MESSAGE', headers, JSON.stringify(body)));
      }
    },
  };

  function refuse(message: string) {
    socket.send(writeFrame('ERROR', { message }, JSON.stringify({ message })));
    socket.close();
  }

  socket.on('close', () => broker.connections.delete(connection));
  socket.on('message', (data: Buffer) => {
    const { command, headers } = readFrame(data.toString());
    const { id = '', destination = '', receipt } = headers;
    if (command === 'CONNECT') {
      if (headers.passcode !== localSecret('broker', headers.login ?? '')) return refuse('AccessRefused');
      login = headers.login;
      broker.connections.add(connection);
      socket.send(writeFrame('CONNECTED', { version: '1.2', 'heart-beat': '0,0' }));
    }
    if (command === 'SUBSCRIBE') {
      if (!login || !isQueueOf(login, destination)) return refuse('AccessRefused');
      destinationBySubscription.set(id, destination);
      // Tests wait for this entry, since an event from before the subscription is lost.
      service.state.requests.push({ method: command, path: destination, query: {}, headers, body: null });
    }
    if (command === 'UNSUBSCRIBE') destinationBySubscription.delete(id);
    if (command === 'DISCONNECT') broker.connections.delete(connection);
    if (receipt) socket.send(writeFrame('RECEIPT', { 'receipt-id': receipt }));
  });
}
