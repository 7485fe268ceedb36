/*
 * Registers the rules of five kinds of hero fights as templates, and builds the two scenes in
 * which they take place. Fighting serves the arena and the ladder, Watching serves duels, event
 * raids and team fights. Each scene carries a ModeChoice that holds the templates of its modes,
 * and Scene connects it to the screen, the controls and the banner.
 */
namespace Content;

/// <summary>Heroes against heroes: the scenes of all such fights, and the rules of each.</summary>
static class VersusBattle
{
    [Template("Battle/Rules/Arena")] static SceneObject ArenaRules() => Rules(new ManagerPVPMode());
    [Template("Battle/Rules/Ladder")] static SceneObject LadderRules() => Rules(new ManagerLadderMode());
    [Template("Battle/Rules/Duel")] static SceneObject DuelRules() => Rules(new ManagerTeamBattleMode());
    [Template("Battle/Rules/EventRaid")] static SceneObject EventRules() => Rules(new ManagerEventRaidBotMode());
    [Template("Battle/Rules/Teams")] static SceneObject TeamRules() => Rules(new ManagerFullTeamBattleMode());

    static SceneObject Rules(ManagerPVPMode battle) => BattleScene.Run(new("Battle"), battle, new FieldLoot());

    /// <summary>
    /// The name must match the end of a Template path above, as "Duel" does for
    /// "Battle/Rules/Duel". The compiler cannot check this, and the exclamation mark only silences
    /// its null warning.
    /// </summary>
    static SceneObject RulesOf(string rules) => Assets.Get<SceneObject>("Battle/Rules/" + rules)!;

    [Template("Scenes/gameplayPVPMode")]
    static SceneObject Fighting()
    {
        var screen = new ControlUIPVP();
        // The screen is made first because the result builders write their controllers into it.
        // Both result windows are built, whichever mode is played.
        var over = VersusScreen.Build(screen, out var controls, VersusResults.Arena(screen), VersusResults.Ladder(screen));
        screen.fight.Add(VersusScreen.Auto(screen));
        var choice = new FightingControlMode { modePVPTemplate = RulesOf("Arena"), modeLadderTemplate = RulesOf("Ladder") };
        return Scene("Arena", new ManagerMapPVP(), over, choice, screen, controls);
    }

    [Template("Scenes/gameplayAutoMode")]
    static SceneObject Watching()
    {
        var screen = new ControlUITeamBattle();
        var over = VersusScreen.Build(screen, out var controls,
            DuelResult.Build(screen),
            VersusResults.EventRaid(screen),
            TeamScreen.Over(screen));
        screen.fight.Add(TeamScreen.Columns(screen));
        // A new mode needs its rules template above, a field here and a result among those passed
        // to VersusScreen.Build.
        var choice = new AutoControlMode
        {
            modeDuelTemplate = RulesOf("Duel"),
            modeEventRaidTemplate = RulesOf("EventRaid"),
            modeFullTeamBattleTemplate = RulesOf("Teams"),
        };
        return Scene("Duel", new ManagerMapTeamBattle(), over, choice, screen, controls);
    }

    static SceneObject Scene(
        string name, ManagerMapPVP map, SceneObject over, ModeChoice choice, ControlUIPVP screen, InputGameController controls)
    {
        var banner = ReadyFight.Banner();
        var scene = Stage.Build(name, [Land.Ring(map)], [over, banner], Land.RingEye());
        // Relies on Stage.Build having made a child of exactly this name, otherwise this line
        // throws. Below, only Y is replaced, so the camera keeps its X and Z.
        var camera = scene.Child("Main Camera")!.With(new ManagerStateCamera());
        camera.Place = camera.Place with { Y = Land.RingMiddle };
        choice.controlUIPVP = screen;
        choice.inputControlUI = controls;
        choice.controlUIReadyFight = banner.Get<ControlUIReadyFight>()!;
        // The choice is attached last, when its references are all set.
        return scene.With(choice);
    }
}
