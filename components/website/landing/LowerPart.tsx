/*
 * Gathers everything below the hero into one component, which LandingPage can mount late as a
 * single piece. The order here is the order down the page, except for HelpWidget, which is fixed
 * to the corner.
 */
import { AiMatching } from './AiMatching';
import { BlogTeasers } from './BlogTeasers';
import { Features } from './Features';
import { Footer } from './Footer';
import { HelpWidget } from './HelpWidget';
import { HowItWorks } from './HowItWorks';
import { JoinPanel } from './JoinPanel';
import { Reviews } from './Reviews';
import { Stats } from './Stats';

export const LowerPart = () => (
  <>
    <Stats />
    <HowItWorks />
    <Features />
    <AiMatching />
    <Reviews />
    <BlogTeasers />
    <JoinPanel />
    <Footer />
    <HelpWidget />
  </>
);
