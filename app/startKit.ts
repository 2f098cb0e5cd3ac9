/** The developers' page of components, with the stores and texts that these look for. */
import "app/insideParts";
import "app/components/kit/start";
