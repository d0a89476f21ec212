import { StyleSheet } from 'react-native';

const create = StyleSheet.create as (styles: object) => Record<string, object>;

/**
 * Browsers get a rule of CSS for each line of a style, by default as soon as its file is loaded: most are for what no
 * first screen shows, and took a tenth of the start. So each style waits until somebody reads it. Loading this module
 * is enough; styles that were made before stay as they are.
 */
function createLater(styles: Record<string, object>) {
  const later = {};
  for (const [name, style] of Object.entries(styles)) {
    const get = () => {
      const { [name]: value } = create({ [name]: style });
      Object.defineProperty(later, name, { value, enumerable: true });
      return value;
    };
    Object.defineProperty(later, name, { get, enumerable: true, configurable: true });
  }
  return later;
}

Object.assign(StyleSheet, { create: createLater });
