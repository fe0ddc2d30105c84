/*
 * Runs a chat from a fixed script and keeps what was said in a log per profile. One route opens
 * the conversation or carries it on and returns a page of the log; the other records a reply and
 * answers with the node that follows. Both get add and say from conversationOf, where say turns a
 * script node into a message and add stamps it and appends it. The variables come with each
 * request and are stored with the messages.
 */
import type { ContextFlowAnswer } from 'app/services/context-flow/ContextFlowApiModule';
import type { ContextFlowMessage } from 'app/services/context-flow/ContextFlowMessage';
import type { FastifyInstance, FastifyRequest } from 'fastify';
import { requireProfile } from 'local-service/credentials/requireProfile';
import { BOT_SCRIPT, FIRST_NODE_BY_FLOW, TIPS_FLOW } from 'local-service/data/botScript';
import { EXERCISE_SCRIPTS } from 'local-service/data/exerciseScripts';
import { Fields } from 'local-service/http/Fields';
import { Refusal } from 'local-service/http/Refusal';
import type { Service } from 'local-service/Service';

const PAGE_SIZE = 20;

/** The scripted bot, with one log for each profile, and the scripts of the exercises. */
export function botRoutes(server: FastifyInstance, service: Service) {
  function conversationOf(request: FastifyRequest) {
    const profileId = requireProfile(request);
    const log = service.state.botLogByProfile.get(profileId) ?? [];
    // Puts a new log into the state at once, so that messages pushed later are kept.
    service.state.botLogByProfile.set(profileId, log);

    // If the last message has time 1000 and the clock also says 1000, the new one gets 1001. For
    // an empty log the parse gives NaN, which becomes 0, and the clock decides.
    function add(message: Omit<ContextFlowMessage, 'id' | 'createdAt'>): ContextFlowMessage {
      // The app orders by time, and reverses messages of equal times.
      const time = Math.max(service.now().getTime(), Date.parse(log.at(-1)?.createdAt ?? '') + 1 || 0);
      // A phone's stored log outlives a restart of this service, so an id must never come twice.
      const added = { ...message, id: `${profileId}-${time}`, createdAt: new Date(time).toISOString() };
      log.push(added);
      return added;
    }

    function say(nodeId: string | undefined, contextVariables: Record<string, unknown>): ContextFlowMessage[] {
      const node = BOT_SCRIPT[nodeId ?? ''];
      // A script that has ended, or an unknown node, adds no message and is no error.
      if (!nodeId || !node) return [];
      // Options meant for visitors are left out once the variables say that the person is logged
      // in.
      const options = node.userInput?.options?.filter((option) => !option.isForVisitors || !contextVariables.loggedIn);
      const userInput = node.userInput && { ...node.userInput, options };
      return [add({ nodeId, content: node.content, userInput, contextVariables })];
    }

    return { log, add, say };
  }

  server.post('/context-flow/main', async (request): Promise<ContextFlowAnswer> => {
    const { log, say } = conversationOf(request);
    const body = new Fields(request.body);
    const skip = body.number('skip', 0);
    const { nextFlowId, moodtracker, ...variables } = body.record('variables').values;
    const newest = log.at(-1);

    // A named flow or an empty log starts a flow, and an unknown flow number falls back to the
    // tips. Otherwise a recorded mood is answered, or the script moves on if the newest message
    // asks for nothing. Loading older messages, with skip above 0, must not advance it.
    if (nextFlowId || !newest) say(FIRST_NODE_BY_FLOW[Number(nextFlowId)] ?? FIRST_NODE_BY_FLOW[TIPS_FLOW], variables);
    else if (moodtracker) say('moodRecorded', variables);
    else if (skip === 0 && !newest.userInput) say(BOT_SCRIPT[newest.nodeId]?.next, variables);

    // skip counts from the end, after anything just said. With 50 messages and a skip of 20, the
    // page holds those at 10 to 29.
    const end = Math.max(0, log.length - skip);
    return { messages: log.slice(Math.max(0, end - PAGE_SIZE), end) };
  });

  server.post('/context-flow/main/reply', async (request): Promise<ContextFlowAnswer> => {
    const { add, say } = conversationOf(request);
    const body = new Fields(request.body);
    // Replies to nodes that the script does not have are refused before anything is logged.
    const nodeId = body.oneOf('repliedNodeId', Object.keys(BOT_SCRIPT));
    const { saveAs, next } = BOT_SCRIPT[nodeId] ?? {};
    const input = body.record('userInput');
    const [text, type] = [input.text('text'), input.optionalText('type')];
    const variables = {
      ...body.record('variables').values,
      ...(input.has('sets') && input.record('sets').values),
      ...(saveAs && { [saveAs]: text }),
    };

    const isPassword = type === 'password';
    const answer = add({
      nodeId,
      inputReceived: { text: isPassword ? '*'.repeat(text.length) : text, type },
      contextVariables: variables,
    });
    // The target of the chosen option goes before the node's own next.
    const messages = [answer, ...say(input.optionalText('targetNodeId') ?? next, variables)];
    // The session names only the typed address. The app's sign-in finds out whether the password is right.
    return { messages, variables: isPassword ? { ...variables, session: { email: variables.email } } : variables };
  });

  server.get('/content-bucket/typeform/:file', async (request) => {
    const script = EXERCISE_SCRIPTS[new Fields(request.params).text('file').replace(/\.json$/, '')];
    if (!script) throw new Refusal(404, 'NotFound', 'Este exercício não tem roteiro.');
    return script;
  });
}
