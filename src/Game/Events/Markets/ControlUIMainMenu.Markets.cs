namespace Game;

/// <summary>A market may open a window by itself, unless another one has today. It comes again at the next start, until the player has had enough.</summary>
public sealed partial class ControlUIMainMenu
{
    /// <summary>Looks again and again, as the schedule and the first quiet second may come late.</summary>
    void ListenToMarkets()
    {
        Cancel(CallToMarket);
        Every(1, 1, CallToMarket, real: true);
    }

    void CallToMarket()
    {
        if (!IsArriving || IsJourneyDue || !OfferPause.IsFirstHourOver || MarketCall.Next is not { } call) return;
        if (!WindowOfTheDay.Take(call.Window, again: true)) return;
        Cancel(CallToMarket);
        call.Heard();
        Navigator.OpenPopupAndCloseParent(call.Window);
    }
}
