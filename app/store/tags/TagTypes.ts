export const TagTypes = {
  MainTopic: 'main-topic',
  Subtopic: 'subtopic',
  Specialty: 'specialty',
} as const;

export type TagType = (typeof TagTypes)[keyof typeof TagTypes];
