import {startPlatform} from './platform'

// The port is chosen by who starts the server: the app's bundler forwards to it.
void startPlatform({port: Number(process.env.PLATFORM_PORT)})
