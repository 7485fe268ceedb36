/// <summary>
/// Follows SceneController.LoadScence from a battle to the main menu by way of loadingScene,
/// together with the change of music that goes with it. Start puts each test into a running battle
/// with its tune playing. The tests then step frames and compare Scenes.Current, the controller's
/// CurrentScene and the clip in SoundManager.
/// </summary>
public class SceneChangeTests
{
    static Headless Start()
    {
        var game = Headless.Start(1, [new Inline(("Scenes/gameplayPVEMode", () => new SceneObject("battle")), ("Scenes/mainMenu", () => new SceneObject("menu"))), .. GameContent.Sources]);
        game.Load("gameplayPVEMode");
        // Sound is set up and run for a while before the test begins, because the tests compare
        // the battle's tune with the one that follows.
        SoundManager.Instance.Init();
        game.Run(1);
        return game;
    }

    static SceneController Scene => SceneController.Instance;

    [Fact]
    public void A_paused_battle_leaves_through_the_loading_scene()
    {
        using var game = Start();
        // Time stands still from here on, so the change passes only if it does not wait on scaled
        // game time.
        Clock.Scale = 0;
        Assert.True(Scene.LoadScence(NameScene.mainMenu, true));
        game.Frames(3);
        Assert.Equal(("loadingScene", NameScene.loadingScene), (Scenes.Current, Scene.CurrentScene));
        // Without a key the loading scene is still there after 101 frames and gone by frame 106.
        game.Frames(98);
        Assert.Equal("loadingScene", Scenes.Current);
        game.Frames(5);
        Assert.Equal(("mainMenu", NameScene.mainMenu), (Scenes.Current, Scene.CurrentScene));
        Assert.Equal(Assets.Get<Sound>("Music/Camp"), SoundManager.Instance.audioPlayBgm.Clip);
        game.Frames(20);
        Assert.Equal(0, SoundManager.Instance.GetAudioTransVal());
    }

    [Fact]
    public void Any_key_ends_the_wait_and_the_old_tune_makes_way_behind_the_new_scene()
    {
        using var game = Start();
        var old = SoundManager.Instance.audioPlayBgm.Clip;
        Scene.LoadScence(NameScene.mainMenu, true);
        game.Frames(10);
        Assert.Equal("loadingScene", Scenes.Current);
        // The key cuts the wait to 13 frames, too short for the music to change, so the menu opens
        // with the old clip still set.
        game.Application.Input.KeyDown("G");
        game.Frames(3);
        Assert.Equal(("mainMenu", old), (Scenes.Current, SoundManager.Instance.audioPlayBgm.Clip));
        game.Run(2);
        Assert.Equal((Assets.Get<Sound>("Music/Camp"), 0), (SoundManager.Instance.audioPlayBgm.Clip, SoundManager.Instance.GetAudioTransVal()));
    }

    [Fact]
    public void A_scene_that_is_not_there_changes_nothing()
    {
        using var game = Start();
        var log = game.Listen();
        // Without its entry in listScene the scene counts as unknown: LoadScence returns false and
        // warns once. The run afterwards gives a late change time to show itself.
        Scene.listScene.RemoveAll(scene => scene.nameScene == NameScene.gameplayPVPMode);
        Assert.False(Scene.LoadScence(NameScene.gameplayPVPMode, true));
        game.Run(3);
        Assert.Equal(("gameplayPVEMode", "Warning: Don't have same scence to load!"), (Scenes.Current, log.Single()));
    }
}
