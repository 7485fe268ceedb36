using static Content.Kit;

namespace Content;

/// <summary>The buttons of all windows that lead into a battle.</summary>
static class RequestButtons
{
    public static SceneObject Fight(ControlRequestMapBase request, float width = 300)
    {
        var face = Beside(8,
            Text("to_fight", TextStyle.BigButton),
            Image("stamina", 48),
            Text(out request.txtNumStatmina, "", TextStyle.BigButton.Sized(30)));
        return Button(face, request.PlayGame, Tone.Green, width, 88);
    }

    /// <summary>What is missing. A press tells what skipping is.</summary>
    public static SceneObject WhyNoSkip(string needs, Action tell, float width) =>
        Tappable(Text(needs, TextStyle.Small, width: width, height: 24).With(new Widget()), tell);

    /// <param name="needs">Shown instead while the stage can't be skipped: says why.</param>
    public static SceneObject Skip(ControlRequestMapBase request, Action skip, SceneObject needs)
    {
        request.notiSkip = needs;
        var face = Beside(6, Text("skip_stage", TextStyle.Button), Image("ticket", 36));
        var button = Button(face, skip, width: 170).Into(out request.btnSkipBattle);
        return new SceneObject("Skip", button, needs).With(new Widget { Width = 170, Height = 64 });
    }
}
