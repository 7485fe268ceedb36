using System.Collections.Immutable;

namespace Game;

public enum HalloweenTab { Campaign, Survival, TrickMode }

/// <summary>A page of the feast.</summary>
/// <param name="Steps">The steps to do there. Nothing in survival, where monsters drop the gifts.</param>
public sealed record HalloweenPage(HalloweenTab Tab, SeenOf Seen, HalloweenSteps? Steps)
{
    /// <summary>In the order of the tabs.</summary>
    public static readonly ImmutableArray<HalloweenPage> All =
    [
        new(HalloweenTab.Campaign, static today => ref today.wasNotiHalloweenCampaign, new HalloweenCampaign()),
        new(HalloweenTab.Survival, static today => ref today.wasNotiHalloweenSurvival, null),
        new(HalloweenTab.TrickMode, static today => ref today.wasNotiHalloweenTrickMode, new HalloweenTrickMode()),
    ];

    public bool IsThere => Steps?.Now.Any() ?? DynamicDataLoader.Instance.EventData.rateSurvivalHalloween != null;

    /// <summary>Something can be taken, or the page wasn't opened today.</summary>
    public bool HasNews =>
        IsThere && (!Seen(Hub.managerFeatureMain.dataDaiLyResetOnDay) || Steps is { HasGift: true });
}
