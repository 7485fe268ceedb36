using static Content.Kit;

namespace Content;

/// <summary>Windows for the hero's name among other players.</summary>
static class League
{
    /// <summary>Says that the opponents are those of the local league, when they are.</summary>
    public static SceneObject Note(float width = 240, float height = 24) => Title("arena_league", "", TextStyle.Small, width, height);

    public static SceneObject Title(string local, string elsewhere, TextStyle style, float width, float height) =>
        Text(out _, "", style, width: width, height: height).With(new LeagueNote { local = local, elsewhere = elsewhere });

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
