/*
 * Builds a window with three cards side by side, for duels, the ladder and the arena. Each card
 * gets a mode object, which is marked as coming soon where Built doesn't have the window it leads
 * to.
 */
using static Content.Kit;
using static Game.TypeWindowInMainMenu;

namespace Content;

/// <summary>Three ways to fight other heroes.</summary>
static class ArenaHub
{
    [Template("UI/ArenaMode")]
    static SceneObject Build()
    {
        var hub = new ControlUIPVPMode();
        hub.arenaMode = new ControlUnlockArena { isCommingSoon = !Built.Has(PVPMainMenu) };
        // The enum has to be named here: inside this namespace a bare Ladder means the static
        // class Content.Ladder, which is found before the using static above.
        hub.ladderMode = new ControlUnlockLadder { isCommingSoon = !Built.Has(TypeWindowInMainMenu.Ladder) };
        hub.friendMode = new ControlUnlockDuelMode { isCommingSoon = !Built.Has(DuelMode) };
        var cards = Row(Apart,
            Modes.Card(hub.friendMode, "feature_duel", "duel_pays", Modes.Play(hub.friendMode, hub.PlayAutoMode)),
            Modes.Card(hub.ladderMode, "feature_ladder", "ladder_pays", Modes.Play(hub.ladderMode, hub.ButtonPlayLadderOnClick)),
            Modes.Card(hub.arenaMode, "feature_arena", "arena_pays", Modes.Play(hub.arenaMode, hub.ButtonPlayArenaOnClick)));
        var window = Window(hub, "rivals", 920, 620,
            cards.At(0, 46),
            Text(out hub.timeResetFriend, "", TextStyle.Small, width: 260, height: 24).At(-286, -122),
            Text(out hub.ruleTitle, "", TextStyle.Body.In(0xffd95e), width: 820, height: 28).At(0, -168),
            Text(out hub.pvpRule, "", TextStyle.Caption, width: 820, height: 84).At(0, -232));
        // The search runs through the finished tree, so it has to follow the Window call. A window
        // without a Focus would leave null in hub.focus.
        hub.focus = window.Below<Focus>(hidden: true)!;
        return window;
    }
}
