/*
 * Gives the cards of the other modes their own conditions. ControlUnlockMode does the work: its
 * UpdateUnlock asks these overrides whether level and stage are reached, then shows the content or
 * the reason for the lock. The raid card also replaces UpdateOthers, since it has three buttons
 * and turn counts in place of one play button.
 */
namespace Game;

public sealed class ControlUnlockTrickMode : ControlUnlockMode
{
    /// <summary>
    /// Only fills the text about the missing level; PassedRequireLeve decides whether the card
    /// opens, so the two have to agree.
    /// </summary>
    public override int levelRequire => Modes.RequireLevelToUnlockTrickMode;
    public override DataUnlock dataUnlock => Modes.dataUnlockTrickMode;
    public override bool PassedRequireLeve => Modes.CanPlayTrickMode;
    public override bool PassedRequireStage => Modes.CanUnlockTrickMode;
}

public sealed class ControlUnlockArena : ControlUnlockMode
{
    public override int levelRequire => Modes.RequireLevelToUnlockPVP;
    public override DataUnlock dataUnlock => Modes.dataUnlockPVP;
    public override bool PassedRequireLeve => Modes.CanPlayPVPMode;
    public override bool PassedRequireStage => Modes.CanUnlockPVPMode;
}

public sealed class ControlUnlockLadder : ControlUnlockMode
{
    public override int levelRequire => Modes.RequireLevelToUnlockLadder;
    public override DataUnlock dataUnlock => Modes.dataUnlockLadder;
    public override bool PassedRequireLeve => Modes.CanPlayLadder;
    public override bool PassedRequireStage => Modes.CanUnlockLadder;
}

public sealed class ControlUnlockDuelMode : ControlUnlockMode
{
    public override int levelRequire => Modes.RequireLevelToUnlockDuelMode;
    public override DataUnlock dataUnlock => Modes.dataUnlockDuelMode;
    public override bool PassedRequireLeve => Modes.CanPlayDuelMode;
    public override bool PassedRequireStage => Modes.CanUnlockDuelMode;
}

/// <summary>The card of the raids, with a button for each: gold, experience and items.</summary>
public sealed class ControlUnlockRaidMode : ControlUnlockMode
{
    public Button? btnGold, btnExp, btnItem;

    /// <summary>How often each raid may still be played today.</summary>
    public Label turnGold = null!, turnExp = null!, turnItem = null!;

    /// <summary>
    /// The position is the raid id used for RaidTurns and TurnRaid: 0 gold, 1 experience, 2 items.
    /// Another order would tie the buttons to the wrong raids.
    /// </summary>
    Button?[] Ways => [btnGold, btnExp, btnItem];

    /// <summary>The first raid that has a turn left, and a prize for the hero.</summary>
    public override Button? FirstWay => Ways.Where(IsWorthIt).FirstOrDefault(btnGold);

    /// <summary>
    /// Doesn't ask whether the mode itself is open.
    /// </summary>
    public bool HasTurn => Ways.Where(IsWorthIt).Any();

    static bool IsWorthIt(Button? way, int raid) => new RaidTurns(raid) is { HasPrize: true, Left: > 0 };

    public override int levelRequire => Modes.RequireLevelToUnlockRaid;
    public override DataUnlock dataUnlock => Modes.dataUnlockRaid;
    public override bool PassedRequireLeve => Modes.CanPlayRaidMode;
    public override bool PassedRequireStage => Modes.CanUnlockRaidMode;

    protected override void UpdateOthers()
    {
        // A raid without turns keeps its button; only a closed mode or a missing prize hides it.
        foreach (var (raid, play) in Ways.Index()) play?.On = IsOpen && new RaidTurns(raid).HasPrize;
        if (isCommingSoon) return;
        (turnGold.Text, turnExp.Text, turnItem.Text) = (GetTurnMode(0), GetTurnMode(1), GetTurnMode(2));
    }

    static string GetTurnMode(int indexMode)
    {
        // Without a prize the count doesn't matter. Otherwise, with 2 free turns, 1 bought and
        // TurnRaid at 1, the label reads "1/3".
        if (!new RaidTurns(indexMode).HasPrize) return Localize.Text("max");
        var account = Hub.dataCreatePlayer!;
        return $"{account.TurnRaid[indexMode]}/{UtilityGame.FreeTurnRaid + account.TurnRaidBuy[indexMode]}";
    }
}
