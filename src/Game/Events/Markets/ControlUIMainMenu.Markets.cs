namespace Game;

/// <summary>A market calls the player: once a day, unless he wants to hear more of it, and never beside an offer.</summary>
public sealed partial class ControlUIMainMenu
{
    /// <summary>The schedule may come late, and so may the first quiet second after the gift of the day.</summary>
    void ListenToMarkets()
    {
        Cancel(CallToMarket);
        Every(1, 1, CallToMarket, real: true);
    }

    void CallToMarket()
    {
        if (!IsQuiet || IsJourneyDue || !OfferPause.IsAtHome || MarketCall.Next is not { } call) return;
        if (!WindowOfTheDay.Take(call.Window, again: true)) return;
        Cancel(CallToMarket);
        call.Heard();
        Navigator.OpenPopupAndCloseParent(call.Window);
    }
}
