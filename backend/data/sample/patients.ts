import type { Patient } from '../types';

/** First names, last names, year of birth. The long ones are there to test the layout. */
const people: [string, string, number][] = [
  ['María de los Ángeles', 'Fernández de Córdoba y Álvarez de Toledo', 1948],
  ['Antonio', 'García López', 1961],
  ['Lucía', 'Sánchez Romero', 1990],
  ['Manuel', 'Pérez Molina', 1955],
  ['Carmen', 'Gómez Herrera', 1972],
  ['Javier', 'Díaz Castillo', 1983],
  ['Isabel', 'Moreno Vega', 1966],
  ['Pablo', 'Álvarez Ríos', 2001],
  ['Rosa', 'Jiménez Cano', 1943],
  ['Miguel', 'Hernández Prieto', 1979],
  ['Ana', 'Torres Nieto', 1987],
  ['Francisco José', 'Rodríguez-Villanueva Santamaría', 1952],
  ['Sofía', 'Ramos Pascual', 2016],
  ['David', 'Serrano Gallego', 1994],
  ['Pilar', 'Blanco Ortiz', 1959],
  ['Jorge', 'Suárez Medina', 1975],
  ['Elena', 'Castro Delgado', 1981],
  ['Luis', 'Ortega Marín', 1949],
  ['Marta', 'Rubio Santos', 1998],
  ['Ángel', 'Iglesias Peña', 1964],
  ['Teresa', 'Núñez Campos', 1937],
  ['Daniel', 'Cruz Aguilar', 2012],
  ['Beatriz', 'Flores Vidal', 1985],
  ['Óscar', 'Lorenzo Soto', 1970],
  ['Wolfgang', 'Oberstaufner-Hinterhuber', 1958],
  ['Li', 'Wu', 1992],
  ['Cristina', 'Méndez Parra', 1977],
  ['Raúl', 'Cabrera Montero', 1989],
  ['Julia', 'Vicente Bravo', 2019],
  ['Ignacio', 'Carrasco Rey', 1946],
  ['Nuria', 'Santana Lozano', 1995],
  ['Fernando', 'Gallardo Mora', 1968],
  ['Silvia', 'Pastor Crespo', 1980],
  ['Ricardo', 'Ferrer Benítez', 1956],
  ['Alba', 'Reyes Esteban', 2004],
  ['Emilio', 'Soler Roca', 1941],
];

const mailName = (text: string) =>
  text
    .normalize('NFD')
    .replace(/[^a-zA-Z ]/g, '')
    .toLowerCase()
    .split(' ')[0];

export const patients: Patient[] = people.map(([firstName, lastName, year], index) => ({
  id: 1001 + index,
  firstName,
  lastName,
  email: `${mailName(firstName)}.${mailName(lastName)}@example.com`,
  phone: `+346000${String(10001 + index * 137)}`,
  dateOfBirth: `${year}-${String(1 + (index % 12)).padStart(2, '0')}-${String(1 + ((index * 5) % 28)).padStart(2, '0')}T00:00:00`,
}));
