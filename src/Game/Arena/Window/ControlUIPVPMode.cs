namespace Game;

/// <summary>Three ways to fight other heroes.</summary>
public sealed partial class ControlUIPVPMode : AnimatorPanel
{
    public ControlUnlockMode arenaMode = null!, ladderMode = null!, friendMode = null!;

    /// <summary>What the arena's points go by, and how long the duels' scores last.</summary>
    public Label pvpRule = null!, timeResetFriend = null!;

    static DataPlayer Hero => Hub.currentDataPlayer!;
    static ModeManager Modes => ModeManager.Instance;

    protected override void OnOpen()
    {
        ControlUnlockMode[] cards = [arenaMode, ladderMode, friendMode];
        foreach (var card in cards) card.UpdateUnlock();
        ladderMode.SetNoti(Modes.CanPlayLadder && !Hero.isPlayedLadder);
        arenaMode.SetNoti(Modes.CanPlayPVPMode && !Hero.isPlayedPVP);
        pvpRule.Text = ControlUIPVPMainMenu.RulesText;
        ShowDuels();
        if (cards.FirstOrDefault(card => card.btnPlay is { Shown: true })?.btnPlay is { } way) Focus.GoTo(way);
    }
}
