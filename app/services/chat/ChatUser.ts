export const ChatRoles = { User: 'user', Specialist: 'specialist' } as const;

/** The signed-in user as the chat service knows them. */
export interface ChatUser {
  id: string;
  name: string;
  email: string;
  role: string;
  locale: string;
}

export interface ChatProfessional {
  id: string;
  name: string;
  photoUrl?: string;
}
