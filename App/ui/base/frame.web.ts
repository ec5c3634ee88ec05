/** The library that measures it on phones does not follow a window that changes its size. */
export { useScreenSize as useFrame } from './screen';
