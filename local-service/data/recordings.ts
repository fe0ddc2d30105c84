import type { PictureName } from './pictures';

/** The files in `media/recordings`, with their seconds. */
export const RECORDING_SECONDS = { 'breath.mp3': 60, 'bells.mp3': 45, 'rain.mp3': 90, 'breath.mp4': 30 };

const ANXIETY = 'reason:anxiety';
const SLEEP = 'reason:sleep';
const WELL_BEING = 'reason:happiness';
const WORK = 'reason:career-change';
const LOVE = 'reason:love-relationship';
const FAMILY = 'reason:family-conflicts';

type Recording = [
  id: number,
  title: string,
  description: string,
  file: keyof typeof RECORDING_SECONDS,
  picture: PictureName,
  topics: string[],
];

// biome-ignore format: one recording to a line.
export const RECORDINGS: Recording[] = [
  [30, 'Respire com o som', 'Inspire quando o som crescer e solte o ar quando ele diminuir. Um minuto basta para o corpo perceber que pode desacelerar.', 'breath.mp3', 'lotus', [ANXIETY, WELL_BEING]],
  [31, 'Chuva para dormir', 'Deite, apague a luz e deixe a chuva ocupar o lugar dos pensamentos.', 'rain.mp3', 'rain', [SLEEP]],
  [32, 'Respiração guiada', 'Acompanhe o círculo: inspire enquanto ele cresce, solte o ar enquanto ele diminui.', 'breath.mp4', 'wave', [ANXIETY, WELL_BEING]],
  [33, 'Sinos para voltar ao presente', 'Ouça cada sino até o som sumir. Quando a mente se distrair, espere o próximo.', 'bells.mp3', 'bell', [ANXIETY, WORK]],
  [34, 'Um minuto antes da reunião', 'Apoie os pés no chão e respire com calma antes de começar.', 'breath.mp3', 'briefcase', [WORK, ANXIETY]],
  [35, 'Boa noite, corpo', 'Solte a testa, os ombros e as mãos, uma parte a cada respiração.', 'breath.mp3', 'moon', [SLEEP]],
  [36, 'Começar o dia com calma', 'Antes de olhar o celular, fique um pouco com você.', 'bells.mp3', 'sun', [WELL_BEING]],
  [37, 'Quando o coração acelera e os pensamentos não dão trégua', 'Você não precisa resolver nada agora. Só acompanhe o som e alongue a saída do ar.', 'breath.mp3', 'heart', [ANXIETY]],
  [38, 'Pausa para o chá', 'Uma pausa sem tela, com som de chuva, para cuidar da saúde emocional no meio da tarde.', 'rain.mp3', 'tea', [WORK, WELL_BEING]],
  [39, 'Três respirações', 'Meio minuto de calma que cabe em qualquer lugar.', 'breath.mp4', 'balloon', [ANXIETY, WORK]],
  [40, 'Antes de responder', 'Uma pausa entre o que você sentiu e o que vai dizer.', 'bells.mp3', 'chat', [LOVE, FAMILY]],
  [41, 'Acordei de madrugada', 'Sem olhar as horas: deixe a chuva fazer companhia até o sono voltar.', 'rain.mp3', 'candle', [SLEEP, ANXIETY]],
  [42, 'Gratidão em nove sinos', 'A cada sino, lembre de uma coisa pequena que fez bem. Um treino de amor próprio.', 'bells.mp3', 'rainbow', [WELL_BEING]],
  [43, 'Firme como uma montanha', 'Sente com a coluna ereta e respire. O tempo muda, a montanha fica.', 'breath.mp3', 'mountain', [ANXIETY, WELL_BEING]],
  [44, 'Fechar o expediente', 'Um pequeno ritual para deixar o trabalho no trabalho.', 'bells.mp3', 'calendar', [WORK]],
  [45, 'Respirar a dois', 'Sentem lado a lado e acompanhem o círculo, sem precisar falar.', 'breath.mp4', 'happy', [LOVE]],
  [46, 'Deixar passar', 'Observe cada pensamento chegar e ir embora. Autoconhecimento começa por reparar.', 'rain.mp3', 'butterfly', [ANXIETY, WELL_BEING]],
  [47, 'Debaixo da árvore', 'Imagine um lugar seguro enquanto a chuva cai nas folhas.', 'rain.mp3', 'tree', [SLEEP, ANXIETY]],
  [48, 'Desacelerar para deitar', 'Diminua o brilho da tela e respire no ritmo do círculo.', 'breath.mp4', 'sparkles', [SLEEP]],
  [49, 'Um respiro no almoço de família', 'Saia um instante, respire com calma e volte quando quiser.', 'breath.mp3', 'leaf', [FAMILY, ANXIETY]],
];
