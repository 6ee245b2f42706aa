// The demo platform builds the addresses in its answers from the host that the browser asked.
const target = process.env.PLATFORM ?? 'http://127.0.0.1:4201';
const paths = ['/api', '/core', '/cashier', '/locate', '/pictures', '/control', '/hub', '/outside'];

export default Object.fromEntries(
  paths.map((path) => [path, { target, changeOrigin: false, ws: true }]),
);
