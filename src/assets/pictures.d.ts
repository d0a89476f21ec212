declare module '*.png' {
  const source: import('react-native').ImageRequireSource;
  export default source;
}
declare module '*.jpg' {
  const source: import('react-native').ImageRequireSource;
  export default source;
}
declare module '*.jpeg' {
  const source: import('react-native').ImageRequireSource;
  export default source;
}
declare module '*.gif' {
  const source: import('react-native').ImageRequireSource;
  export default source;
}
declare module '*.woff2' {
  const source: number;
  export default source;
}
