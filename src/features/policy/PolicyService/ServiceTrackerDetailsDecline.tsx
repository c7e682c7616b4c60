import { RequestDetails } from './components/RequestDetails';
import { declinedSteps } from './sampleRequests';

export default function ServiceTrackerDetailsDecline() {
  return <RequestDetails steps={declinedSteps} />;
}
