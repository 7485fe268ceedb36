/*
 * Builds the start scene: a road at dusk, the crest, a loading bar, the prompt to tap, two buttons
 * and the message windows. LoadingMenu makes the SceneLoadData first, because the prompt and the
 * welcome message take its methods as their actions, and then fills its fields from the finished
 * pieces. Each helper returns an object for the scene, and some also hand back the live part
 * through an out parameter. At the end, start and its controlUI are attached to the scene itself.
 */
using static Content.Kit;

namespace Content;

/// <summary>The start screen.</summary>
static class StartScreen
{
    [Template("Scenes/loadingMenu")]
    static SceneObject LoadingMenu()
    {
        var start = new SceneLoadData();
        var bar = Progress(out var progress).At(0, -276);
        var prompt = Prompt(start).At(0, -274);
        var elsewhere = Elsewhere();
        var settings = Settings();
        // These three are built switched off and handed on to controlUI. The bar stands at -276
        // and the prompt at -274, so the two would cover each other if the prompt were on from the
        // start.
        prompt.On = elsewhere.On = settings.On = false;
        var cover = LoadingScreen.Cover();
        var version = NewVersion(out start.requiredUpdate);
        var welcome = Welcome(start, out var panel);
        start.controlUI = new()
        {
            panelWellcome = panel,
            loading = progress,
            panelTab = prompt.Get<Reveal>()!,
            elsewhere = elsewhere,
            settings = settings,
            controlUILoading = cover.Get<ControlUILoading>()!,
        };

        SceneObject[] world =
        [
            DuskRoad.Build(),
            DuskRoad.Hero(0, -5.1f, "idle"),
            DuskRoad.Hero(1, 5.1f, "idle", facesLeft: true),
            DuskRoad.Fireflies(),
        ];
        var scene = Stage.Build("loadingMenu", world, [Curtain.Build(), Crest().At(0, 108), bar, prompt, elsewhere, settings, new SceneObject("Windows").With(new PanelController()), welcome, version, cover]);
        // This relies on the first child that Stage.Build gives the scene: with another order
        // there, another object would sway. It drifts 0.22 to either side of its place, and one
        // round takes 20 seconds.
        scene.Children[0].With(new Sway { Reach = new(0.22f, 0), Seconds = 20 });
        return scene.With(start.controlUI, start);
    }

    /// <summary>The emblem with the game's name on its band.</summary>
    static SceneObject Crest()
    {
        var style = TextStyle.Title.Sized(66) with { Colour = Colour.Of(0xfff4c8), Edge = 5 };
        var name = Text(out var label, "game_title", style, width: 420, height: 80);
        label.Foot = Colour.Of(0xffb640);
        // Sway reads the resting place when it starts, so the crest moves around the height of 108
        // that LoadingMenu sets: 113 after 1.5 seconds, 103 after 4.5. The name is a child and
        // moves along.
        return new SceneObject("Crest", Image("title", 640), name.At(0, -48)).With(new Sway { Reach = new(0, 5), Seconds = 6 });
    }

    static SceneObject Progress(out Bar bar)
    {
        var piece = Kit.Bar(out bar, Fill.Gold, 520, 34);
        piece.Add(Text("loading", TextStyle.Caption.Sized(22)).At(0, 38));
        return piece;
    }

    /// <summary>For players who come from another computer: here their heroes come before the first fight.</summary>
    static SceneObject Elsewhere() =>
        Kit.Button(Beside(10, KeyCap.Of(Camp.New, "N"), Text("heroes_elsewhere", TextStyle.Button.Sized(21))), ProfileWindow.AskForCopy, Tone.Blue, 330, 54)
            .ByKey(Camp.New).AtScreen(0, 1, 186, -46);

    static SceneObject Settings() => Kit.Button(
        Beside(10, KeyCap.Of(Controls.Next, "E"), Text("settings", TextStyle.Button.Sized(21))),
        static () => Navigator.OpenPopupAndKeepParent(TypeWindowInMainMenu.Setting), Tone.Blue, 210, 54)
        .ByKey(Controls.Next).AtScreen(1, 1, -126, -46);

    /// <summary>A tap anywhere begins the game. Keys press the words, so that a window over them comes first.</summary>
    static SceneObject Prompt(SceneLoadData start)
    {
        // Two areas share one action, since only `words` listens to keys, while `everywhere` is
        // stretched over the screen for taps.
        TapArea everywhere = new(), words = new() { Control = Controls.Any };
        everywhere.Tapped.Add(start.LoadTapToScence);
        words.Tapped.Add(start.LoadTapToScence);
        return new SceneObject("Prompt",
            new SceneObject("Everywhere").With(new Widget(), new Anchor { ToScreen = true, Stretch = Vector2.One }, everywhere),
            new SceneObject("Words", Text("tap_to_play", TextStyle.Reward.Sized(44) with { Edge = 5 }))
                .With(new Widget(), words, new Sway { Growth = 0.04f, Seconds = 2.4f }))
            .Fades();
    }

    /// <summary>
    /// The label is dropped because this text is fixed; NewVersion keeps its label, whose text
    /// starts empty.
    /// </summary>
    static SceneObject Welcome(SceneLoadData start, out UIAniamtionOnOff panel) =>
        Message(out panel, out _, "welcome", "welcome_text", Kit.Button("to_heroes", start.LoadNextScene, Tone.Green, 220));

    const float Width = 150;

    static SceneObject NewVersion(out VersionRequired required)
    {
        // The object comes before its buttons, which need its Close method. Both conditions are
        // functions, so the addresses are read when somebody asks and not while the scene is
        // built.
        required = new VersionRequired
        {
            hasMarket = static () => FBManager.Instance.StorePage != "",
            hasFanpage = static () => FBManager.Instance.Fanpage != "",
        };
        required.btnCancel = Kit.Button("later", required.Close, width: Width);
        required.btnQuit = Kit.Button("quit", UtilityGame.QuitGame, width: Width);
        required.btnFanpage = Kit.Button("help_page", static () => FBManager.Instance.LikeFB(), width: Width);
        required.btnMarket = Kit.Button("get_new_version", static () => FBManager.Instance.OpenMarket(), Tone.Green, Width);
        return Message(out required.panel, out required.txtDes, "new_version", "",
            Beside(Near, required.btnCancel, required.btnQuit, required.btnFanpage, required.btnMarket)).With(required);
    }
}
