using static Content.Kit;

namespace Content;

/// <summary>Where heroes meet heroes, and the name that they have there.</summary>
static class League
{
    [Template("UI/ArenaMode")]
    static SceneObject Hub()
    {
        var hub = new ControlUIPVPMode();
        hub.ladderMode = new ControlUnlockLadder();
        hub.arenaMode = new ControlUnlockArena { isCommingSoon = !Built.Has(TypeWindowInMainMenu.PVPMainMenu) };
        hub.friendMode = new ControlUnlockDuelMode { isCommingSoon = !Built.Has(TypeWindowInMainMenu.DuelMode) };
        var cards = Row(Apart,
            Modes.Card(hub.ladderMode, "feature_ladder", "ladder_pays", Modes.Play(hub.ladderMode, hub.ButtonPlayLadderOnClick)),
            Modes.Card(hub.arenaMode, "feature_arena", "arena_pays", Modes.Play(hub.arenaMode, null)),
            Modes.Card(hub.friendMode, "feature_duel", "duel_pays", Modes.Play(hub.friendMode, null)));
        return Window(hub, "league", 920, 490, cards.At(0, -14));
    }

    [Template("UI/InputNamePVP")]
    static SceneObject Name()
    {
        var name = new ControlUINamePVP();
        return Window(name, "name_pvp", 560, 340,
            Text("name_pvp_says", TextStyle.Body, width: 470, height: 56).At(0, 80),
            TextBox(out name.txtNamePVP, "name_hint", 340, ControlUINamePVP.MaxLetter).At(0, 16),
            Text(out name.txtNotification, "", TextStyle.Loss, width: 480, height: 30).At(0, -34),
            Button("ok", name.OnSubmitName, Tone.Green, 200).At(0, -98));
    }
}
