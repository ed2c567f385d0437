/*
 * Sends the router to /home as soon as it renders.
 */
import { Redirect } from 'expo-router'

export function HomeRedirect() {
  return <Redirect href="/home" />
}
