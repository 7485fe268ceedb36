/*
 * Brings the cards up to date on opening and moves the focus to a mode that can be played. While
 * the window is open, each late frame looks up the card that holds the focus and shows its rules.
 * The three modes share this flow, and each adds its own button handler.
 */
namespace Game;

/// <summary>Lets the player choose between arena, ladder and duels.</summary>
public sealed partial class ControlUIPVPMode : AnimatorPanel
{
    public ControlUnlockMode arenaMode = null!, ladderMode = null!, friendMode = null!;

    /// <summary>The rules of what the keys or the mouse are at, and how long the duels' scores last.</summary>
    public Label ruleTitle = null!, pvpRule = null!, timeResetFriend = null!;

    public Focus focus = null!;
    ControlUnlockMode? told;

    static DataPlayer Hero => Hub.currentDataPlayer!;
    static ModeManager Modes => ModeManager.Instance;

    protected override void OnOpen()
    {
        ControlUnlockMode[] cards = [arenaMode, ladderMode, friendMode];
        foreach (var card in cards) card.UpdateUnlock();
        ladderMode.SetNoti(Modes.CanPlayLadder && !Hero.isPlayedLadder);
        arenaMode.SetNoti(Modes.CanPlayPVPMode && !Hero.isPlayedPVP);
        ShowDuels();
        // Takes the first card, in the order above, whose play button is shown. With none the
        // focus stays where it was.
        if (cards.FirstOrDefault(card => card.btnPlay is { Shown: true })?.btnPlay is { } way) Focus.GoTo(way);
    }

    protected override void OnFrameLate(float dt)
    {
        // The texts are written only when the card changes. If the focus leaves the cards, the
        // last rules stay.
        if (!IsOpened || focus.Target?.Object.Above<ControlUnlockMode>() is not { } card || card == told) return;
        told = card;
        (ruleTitle.Text, pvpRule.Text) =
            card == arenaMode ? (Localize.Text("pvp_rule_title"), ControlUIPVPMainMenu.RulesText)
            : card == ladderMode ? (Localize.Text("ladder_rule_title"), Localize.Text("ladder_rule"))
            : (Localize.Text("duel_rule_title"), Localize.Text("duel_rule"));
    }
}
