import { expect, type Page } from '@playwright/test';

const call = (page: Page) => page.frameLocator('[title="Sessão por vídeo"]');

export const expectCall = (page: Page) => expect(call(page).getByText('Você está na sala')).toBeVisible();

export const hangUp = (page: Page) => call(page).getByRole('button', { name: 'Desligar' }).click();
