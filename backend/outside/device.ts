/*
 * Answers for a phone's contacts with a fixed list. The entries differ on purpose in shape:
 * several numbers or none, no email, no family name, letters beyond ASCII.
 */
import type { Routes } from '../http/router';

/**
 * A missing email becomes an empty list, not an entry without an address.
 */
const contact = (givenName: string, familyName: string, numbers: string[], email?: string) => ({
  givenName,
  familyName,
  phoneNumbers: numbers.map((number) => ({ number })),
  emailAddresses: email ? [{ email }] : [],
});

/** What a phone has and a browser lacks. */
export const device: Routes = {
  'GET /contacts-access': () => 'granted',
  'GET /contacts': () => [
    contact('Adela', 'Prieto', ['+34 600 111 201'], 'adela@example.com'),
    contact('Bruno', 'Núñez', ['+34 600 111 202', '+34 910 111 202']),
    contact('Carla', "D'Amico", ['+39 345 111 2203']),
    contact('Mum', '', ['+34 600 111 204']),
    contact('Pizzeria', 'Napoli', []),
    contact('Ömer', 'Şahin', ['+90 532 111 22 05'], 'omer@example.com'),
  ],
};
