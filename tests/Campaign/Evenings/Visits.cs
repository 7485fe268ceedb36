/// <summary>He looks in on each guest, takes what is ready, and buys with his points what he can.</summary>
static class Visits
{
    public static void All()
    {
        // A guest with steps is served by them, whatever its kind; only the others are told apart
        // by Kind.
        foreach (var guest in LimitedEvents.Now.All.Where(static guest => guest.IsHere))
        {
            Hub.managerFeatureMain.See(guest.Seen);
            if (guest.Steps is { } steps) Take(steps);
            else if (guest.Kind == LimitedEventType.Event7ChallengeDays) RunErrands();
            else if (guest.Kind == LimitedEventType.EventAmazing)
                foreach (var offer in Encore.Offers.OrderByDescending(static offer => offer.score))
                    while (Encore.Change(offer) != null) { }
        }
        Hub.PostEvent(EventID.UpdateNotiEvent);
    }

    /// <summary>Where he may choose he takes the first.</summary>
    static void Take(EventSteps guest)
    {
        guest.Visit();
        // Looks afresh after each step taken, since taking one can make another ready.
        while (guest.Now.FirstOrDefault(static step => step.IsReady) is { } step)
        {
            // Random entries are dropped, and an empty choice adds nothing.
            var things = step.Rewards.allItem.Where(static item => item.type != TypeResources.Random).Concat(step.Choice.allItem.Take(1));
            // A refusal ends the visit; otherwise a step that stays ready would be tried forever.
            if (guest.Take(step, things) == null) return;
        }
    }

    static void RunErrands()
    {
        // All claims come before the look at curMission, so he accepts what stands there after
        // them.
        while (Errands.Claim() != null) { }
        if (Errands.curMission != null && !Errands.Progress.isAppceptedChallenge) Errands.Accept();
        // The dearest pack comes first, until Buy returns null; cheaper ones get the points left
        // over.
        foreach (var pack in Errands.Shop.OrderByDescending(static pack => pack.pointExchange))
            while (Errands.Buy(pack) != null) { }
    }
}
