/*
 * Assembles the scene of the trick rounds from an arena, a battle and a screen. Trick makes the
 * screen and the battle first, since the spawner, the barn, the lever and the windows are wired to
 * one or the other. Result, LuckyWheel and WheelResult build one window each and store its
 * controller in a field of the same screen object, which is how battle code can reach the windows
 * later.
 */
using static Content.Kit;

namespace Content;

/// <summary>The trick rounds: their arena in the canyon of the five thieves, and their screen.</summary>
static class TrickBattle
{
    /// <summary>
    /// Places along the ground: the barn stands 4.6 further on than the lever.
    /// </summary>
    const float Barn = 13.4f, Lever = 8.8f;

    [Template("Scenes/gameplayTrickGameMode")]
    static SceneObject Trick()
    {
        var (screen, battle) = (new ControlUITrickMode(), new ManagerTrickMode());
        var spawner = new ManagerTrickModeSpawnEnemy { managerTrickMode = battle, fierceSign = Assets.Get<SceneObject>("Effect/Fierce") };
        // Field takes both the map base and the spawner, so the two have to be joined before the
        // field is built.
        battle.managerMapBase = new() { SpawnPoint = spawner };
        var land = Lands.EmberCanyon();
        land.Kind = TypeGround.Normal;
        var field = land.Field(battle.managerMapBase, spawner);
        field.Add(TrickArena.Barn(battle).At(Barn, Land.Ground + 0.2f));
        field.Add(TrickArena.Lever(battle).At(Lever, Land.Ground + 0.1f));
        battle.bgAudioSpin = Assets.Get<Sound>("Music/Wheel");
        battle.bgAudioPlay = Assets.Get<Sound>("Music/EmberCanyon");
        // Each name completes a path such as Battle/PotionAttack and must match a Template
        // attribute in Loot.
        string[] drinks = ["PotionAttack", "PotionDefence", "PotionHealth", "PotionSpeed", "Poison"];
        var loot = new TrickLoot { bonusInGames = [.. drinks.Select(name => Assets.Get<SceneObject>("Battle/" + name))] };
        // The arguments run before the body of Build, so Result has already filled dialogWinLose
        // and controlUIWinLose when the common parts are made.
        var over = BattleScreen.Build(screen, out var controls, Result(screen), BattleScreen.Boss(screen), WayToLever());
        return BattleScene.Build("Trick", battle, loot, [field], [over, Cheats.Round(battle), LuckyWheel(screen), WheelResult(screen)], screen, controls);
    }

    static SceneObject WayToLever()
    {
        var way = new LeverWay { left = Arrows.GoOn().AtScreen(0, 0.5f, 130, 40), right = Arrows.GoOn().AtScreen(1, 0.5f, -130, 40) };
        // The arrow points right. Mirroring the parent turns both the picture and its beckoning to
        // the left.
        way.left.Scale = new(-1, 1, 1);
        return new SceneObject("Way to the lever", way.left, way.right).With(way);
    }

    static SceneObject Result(ControlUITrickMode screen)
    {
        var result = new ControlUITrickModeWinLose();
        var rounds = Beside(Apart,
            Text("round", ResultScreen.Quiet),
            Text(out result.round, "", TextStyle.Clock.Sized(44)),
            Text("best_round", ResultScreen.Quiet),
            Text(out result.bestRound, "", ResultScreen.Best));
        // The result keeps these three buttons in fields, so they can be shown or hidden one by
        // one. Take and home differ in their words, but both call OnClickBack.
        result.luck = Button("try_your_luck", result.OnClickSpin, Tone.Purple, 206);
        result.take = BigButton("take_it", "", result.OnClickBack, width: 212, height: 86);
        result.home = BigButton("go_home", "", result.OnClickBack, width: 212, height: 86);
        var again = Button("replay", result.OnClickReplay, width: 146);
        var gift = ResultScreen.Gift(result, width: 150);
        var ways = Beside(14, again, gift, result.luck, result.take, result.home);
        // With all of them they would touch those below the hero.
        ways.Get<Line>()!.Most = 724;
        var buttons = new SceneObject("Buttons", ways, ResultScreen.Stronger());
        // Feast hands the dialog to the screen through its out argument; PlaceHero below needs
        // that dialog, so it has to come later.
        var window = Feast(out screen.dialogWinLose, BesideHero, DefeatCrest(), Ribbon(out result.lbTitle, width: 440), buttons,
            rounds.At(0, 112), ResultScreen.Loot().At(0, -16));
        ResultScreen.PlaceHero(screen.dialogWinLose, result);
        screen.controlUIWinLose = result;
        return window.With(result);
    }

    static SceneObject LuckyWheel(ControlUITrickMode screen)
    {
        var lucky = screen.controlSpinTrickMode = new();
        var wheel = Wheels.Build(out lucky.spin, out lucky.items, 1);
        var keep = Button("keep_it", lucky.Close, width: 250).Into(out lucky.btnBack);
        var turn = BigButton("turn_wheel", "", lucky.Rotate, width: 200, height: 86).Into(out lucky.btnRotate);
        return Dialog(lucky, Ribbon("lucky_wheel", 420), 800, 470,
            wheel.At(-190, -12),
            Text("lucky_wheel_ask", TextStyle.Body.Sized(24), width: 310, height: 170).At(206, 90),
            turn.At(206, -50),
            keep.At(206, -150));
    }

    static SceneObject WheelResult(ControlUITrickMode screen)
    {
        var result = screen.spinRewardController = new();
        // Both crests are built and kept, and they share one parent because Feast takes a single
        // object as its crest.
        result.won = ChestCrest();
        result.lost = DefeatCrest();
        var ribbon = Ribbon(out result.title, width: 520);
        // The line is 640 wide in a well of 664, which leaves 12 on either side.
        var things = Well(664, 124, Finds.Line(result.things = new(), 640)).With(result.things);
        result.comfort = Text("unlucky_comfort", ResultScreen.Quiet, width: 600, height: 60);
        var home = BigButton("go_home", "", result.Close, width: 276, height: 86);
        return Feast(result, 0, new SceneObject("Crest", result.won, result.lost), ribbon, home,
            Below(Near, Beside(Near, Sum(out result.gold, "coin"), Sum(out result.gem, "soul")), things, result.comfort).At(0, -8));
    }

    static SceneObject Sum(out ItemSpinRewardEndGame sum, string icon)
    {
        // The caller receives this object through the out parameter. It is also attached to the
        // well, and its two labels stay empty until they are given values.
        sum = new();
        return Well(326, 84,
            Image(icon, 56).At(-120, 0),
            Text(out sum.txtValue, "", TextStyle.Reward.Sized(36), Left, 150, 50).At(-82, 0),
            Text(out sum.txtBonus, "", TextStyle.Clock.Sized(32), Right, 80, 50).At(146, 0)).With(sum);
    }
}
