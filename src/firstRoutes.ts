// A browser fetches each route's code when it is first shown. What nearly every start shows comes with the entry
// instead: in one piece rather than in eighty, and without a wait between one layout and the next.
import '@/routes/_layout'
import '@/routes/index'
import '@/routes/(tabs)/_layout'
import '@/routes/(tabs)/home'
