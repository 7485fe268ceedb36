namespace Game;

/// <summary>Lets the player choose between arena, ladder and duels.</summary>
public sealed partial class ControlUIPVPMode : AnimatorPanel
{
    public ControlUnlockMode arenaMode = null!, ladderMode = null!, friendMode = null!;

    /// <summary>The rule for the arena's points, and how long the duels' scores last.</summary>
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
