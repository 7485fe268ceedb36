namespace Game;

/// <summary>The pumpkin feast, which pays in the campaign, in survival and in the trick arena.</summary>
public static class PumpkinNights
{
    [LiveEvent]
    public static LiveEvent Row => new(LimitedEventType.Halloween,
        static account => account.dataEventHalloween,
        static account => account.dataEventHalloween.ClearData())
    {
        Title = "halloween_title",
        Window = TypeWindowInMainMenu.HalloweenPopup,
        StageWon = HalloweenCampaign.CheckEventHalloween,
        Earned = Count,
        TakeRest = static () => HalloweenPage.All.SelectMany(static page => page.Steps?.TakeRest() ?? []),
        Fault = static () => HalloweenPage.All.Select(static page => page.IsThere ? page.Steps?.Fault() ?? "" : "").FirstOrDefault(static fault => fault != "", ""),
        // A feast without gifts ends at once.
        Ends = static () => HalloweenPage.All.Any(static page => page.IsThere)
            ? Hub.dataAccount!.dataEventHalloween.timeEvent?.EndTime ?? default
            : default,
    };

    /// <summary>Counts earned pumpkins for the board of the best days.</summary>
    static void Count(ResourceChange gain)
    {
        if (gain is { Type: TypeResources.Resources, Id: (int)TypeResourcesValue.Pumpkin })
            GameCounter.Instance.allTimeAllSlotCounterData.PumkinScore += (int)gain.Amount;
    }

    [Dot(TypeWindowInMainMenu.HalloweenPopup)]
    static bool HasNews() => Row.IsHere && HalloweenPage.All.Any(static page => page.HasNews);
}
