import { RequestDetails } from './components/RequestDetails';
import { completedSteps } from './sampleRequests';

export default function ServiceTrackerDetails() {
  return <RequestDetails steps={completedSteps} />;
}
