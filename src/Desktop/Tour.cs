using System.Collections.Immutable;
using Game;

namespace Desktop;

/// <summary>Lets the game play itself: hero after hero fights in all lands, and opens some windows before each fight.</summary>
sealed class Tour : Component
{
    const float Look = 1, ResultTime = 10;
    const double LongestFight = 600;

    public static readonly ImmutableArray<TypeWindowInMainMenu> Windows =
    [
        TypeWindowInMainMenu.MapSelect, TypeWindowInMainMenu.Skill, TypeWindowInMainMenu.Accessories, TypeWindowInMainMenu.Collection,
        TypeWindowInMainMenu.CharacterInfomation, TypeWindowInMainMenu.PetSupport,
    ];

    double lastResult;

    public int Fights { get; private set; }

    /// <summary>No fight has ended for longer than any can last.</summary>
    public bool IsStuck => Clock.Real > lastResult + LongestFight;

    /// <summary>Begins with the start screen.</summary>
    public static Tour Begin()
    {
        var tour = new Tour();
        Scenes.Keep(new SceneObject("Tour").With(tour));
        return tour;
    }

    protected override void OnStarted() => Run(Play());

    IEnumerator<Wait> Play()
    {
        yield return Wait.Until(() => Scenes.Find<ControlUILoadingScene>() is { panelTab.Object.On: true });
        var hub = GameManager.Instance;
        for (var hero = hub.dataCreatePlayer!.listPlayerCreated.Count; hero < UtilityGame.MAX_HERO; hero++)
            hub.CreateHero(hero, $"Hero {hero}");
        for (; ; Fights++)
        {
            hub.SelectPlayerStartGame(Fights % UtilityGame.MAX_HERO);
            SceneController.Instance.LoadScence(NameScene.mainMenu, true);
            yield return Arrival(NameScene.mainMenu);
            foreach (var window in Windows)
            {
                Navigator.OpenPopupAndKeepParent(window);
                yield return Wait.RealSeconds(Look);
                Navigator.BackGlobalWindow();
                yield return Wait.RealSeconds(Look);
            }

            // In the long run each hero fights in each land.
            var land = (Fights + Fights / UtilityGame.MAX_HERO) % UtilityGame.MAX_HERO;
            MapLevelManager.Instance.StartMapLevel(TypeLevelMap.Normal, land, Fights % UtilityGame.MAX_STAGE_IN_MAP, []);
            yield return Arrival(NameScene.gameplayPVEMode);
            yield return Wait.Until(() => ManagerModeBase.Instance is { mController.isControl: true });
            var battle = ManagerModeBase.Instance;
            battle.mController!.autoController.SetAutoPlayer(true);
            yield return Wait.Until(() => GoesOn(battle) && battle.isFinishGame);
            yield return Wait.RealSeconds(ResultTime);
            lastResult = Clock.Real;
        }
    }

    /// <summary>Ends the pause that begins when the developer works in another window.</summary>
    static bool GoesOn(ManagerModeBase battle)
    {
        if (battle.controlUI is { dialogSetting.IsOpen: true }) battle.ResumeGame();
        return true;
    }

    static Wait Arrival(NameScene scene) => Wait.Until(() => Scenes.Current == scene.ToString());
}
