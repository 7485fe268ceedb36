using static Content.Kit;

namespace Content;

/// <summary>Where heroes meet heroes, and the name that they have there.</summary>
static class League
{
    [Template("UI/ArenaMode")]
    static SceneObject Hub()
    {
        var hub = new ControlUIPVPMode();
        var ladder = hub.ladderMode = new ControlUnlockLadder();
        return Window(hub, "league", 620, 500,
            Text("league_says", TextStyle.Body, width: 540, height: 30).At(0, 192),
            Modes.Card(ladder, "feature_ladder", "ladder_pays", Modes.Play(ladder, hub.ButtonPlayLadderOnClick)).At(0, -28));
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
