/// <summary>The lands as their stages are dressed.</summary>
static class LandLooks
{
    /// <summary>
    /// Places on a road are counted from multiples of this width. So 6 lies in the first zone, Zone
    /// + 12 = 36 in the middle of the second, and 2 * Zone + 17 = 65 in the third, which ends at
    /// 72.
    /// </summary>
    const float Zone = 24;

    [Look("land1")]
    static Image DuskRoad() => Land(1);

    [Look("land2")]
    static Image MoonWood() => Land(2);

    [Look("land3")]
    static Image SourFen() => Land(3);

    [Look("land4")]
    static Image EmberCanyon() => Land(4);

    [Look("land5")]
    static Image FrostPass() => Land(5);

    [Look("land6")]
    static Image NightCitadel() => Land(6);

    /// <summary>Side by side.</summary>
    [Look("lands")]
    static Image All() => Sheet.Of([.. Enumerable.Range(0, 6).SelectMany(map => Road(map, 0, Zone + 12))], 2);

    /// <summary>The same once the weather has turned.</summary>
    [Look("lands-later")]
    static Image AllLater() => Sheet.Of([.. Enumerable.Range(0, 6).SelectMany(map => Road(map, 2, Zone + 12))], 2);

    /// <summary>The middle and the last stage of each land.</summary>
    [Look("places")]
    static Image Places() => Sheet.Of([.. Enumerable.Range(0, 6).SelectMany(map => Road(map, 7, 9).Concat(Road(map, 14, 2 * Zone + 8)))], 2);

    /// <summary>Each stage of a land in a row, played by itself: what it is remembered by.</summary>
    [Look("ideas1")]
    static Image Ideas1() => Ideas(0);

    [Look("ideas2")]
    static Image Ideas2() => Ideas(1);

    [Look("ideas3")]
    static Image Ideas3() => Ideas(2);

    [Look("ideas4")]
    static Image Ideas4() => Ideas(3);

    [Look("ideas5")]
    static Image Ideas5() => Ideas(4);

    [Look("ideas6")]
    static Image Ideas6() => Ideas(5);

    /// <summary>
    /// One row for each stage: every game yields as many pictures as there are Glances, and that
    /// number is also the count of columns. AsOrdered keeps the rows in the order of the stages
    /// although they are played in parallel.
    /// </summary>
    static Image Ideas(int map) => Sheet.Of([.. Enumerable.Range(0, 15).AsParallel().AsOrdered().SelectMany(stage =>
    {
        // The hero's level grows along the campaign: map 2, stage 4 gives 8 + 30 + 4 = 42. The
        // game has to outlive several captures, so it is ended by the using and not by
        // CaptureAndEnd.
        using var game = CampaignStage.Enter(map, stage, 8 + 15 * map + stage);
        CampaignStage.Hero.autoController.CheckAutoPlayer();
        CampaignStage.Hero.autoController.SetAutoPlayer(true);
        List<Image> seen = [];
        // These are gaps and not points in time: the pictures are taken 3.5, 8, 15, 24 and 34
        // seconds after the start.
        foreach (var seconds in Glances)
        {
            game.Run(seconds);
            seen.Add(game.Application.Capture(480, 270));
        }
        return seen;
    })], Glances.Length);

    /// <summary>Seconds from one to the next: the beginning says most.</summary>
    static readonly float[] Glances = [3.5f, 4.5f, 7, 9, 10];

    /// <summary>All zones of each.</summary>
    [Look("raids")]
    static Image Raids() => Sheet.Of([.. Enumerable.Range(0, 3).SelectMany(raid => new float[] { 3, 12, Zone + 12, 2 * Zone + 12 }.Select(x =>
    {
        // An ordinary stage is entered first, which provides the hero and his data. Then the map
        // is exchanged for that of the raid, and the battle scene is loaded a second time to be
        // built from it. The hero can be moved only after that load, as it brings a new scene.
        var game = CampaignStage.Enter(0, 0);
        DataSceneManager.Instance.map = Assets.Get<SceneObject>("Map/Raid/Map" + raid);
        game.Load(nameof(NameScene.gameplayPVEMode));
        Scenes.Find<Camera>()!.Right.On = false;
        CampaignStage.Go(x);
        game.Run(2);
        return game.CaptureAndEnd(1280, 720);
    }))], 4);

    [Look("arenas")]
    static Image Arenas() => Sheet.Of([.. Enumerable.Range(1, 4).Select(arena =>
    {
        // No battle is behind this: the scene is put together from the backdrop and two drawn
        // figures, at -2 and 2, who face each other. The arenas are numbered from 1.
        var game = Show.Scene(() =>
        {
            var scene = Stage.Build("Arena", [Assets.Get<SceneObject>("Map/PVP/Bg" + arena)!, Hero(0, -2, false), Hero(1, 2, true)], [], Content.Land.Eye());
            scene.Child("Main Camera")!.With(new ManagerStateCamera());
            return scene;
        });
        // The camera is given its own object to follow, so neither of the figures draws it away
        // from the middle.
        var eye = Scenes.Find<Camera>()!;
        eye.Left.On = false;
        eye.Follow(eye.Object, Vector2.One);
        game.Run(1);
        return game.CaptureAndEnd(1280, 720);
    })], 2);

    /// <summary>
    /// Only a picture of a hero, with no controller. Half a turn about the upright axis makes him
    /// look left.
    /// </summary>
    static SceneObject Hero(int id, float x, bool facesLeft) => new SceneObject("Hero") { Turn = new(0, facesLeft ? 180 : 0, 0) }
        .At(x, Content.Land.Ground).With(new Figure { Art = "Figures/hero" + id, Clip = "idle", Loop = true });

    /// <summary>All zones in the light; two without lamps; the place of the boss.</summary>
    static Image Land(int land) => Sheet.Of(
    [
        .. Road(land - 1, 0, 6, Zone + 12, 2 * Zone + 17), .. Road(land - 1, 6, 6, Zone + 12), .. Road(land - 1, 14, 2 * Zone + 8),
    ], 2);

    /// <summary>The boss has fallen.</summary>
    [Look("land1-great-lamp")]
    static Image GreatLamp()
    {
        var game = CampaignStage.Enter(0, 14);
        CampaignStage.Go(2 * Zone + 17);
        game.Run(2);
        // The horse first, then the rider.
        for (var part = 0; part < 2; part++)
        {
            // The first place in the list is asked for anew on each pass, because the rider is
            // expected there once the horse is gone. The 2.5 seconds after the first death give
            // him time for that. After the second no time passes, so the strip begins with the
            // fall itself.
            ManagerModeBase.Instance.listEnemies[0].OnDead();
            game.Run(part == 0 ? 2.5 : 0);
        }
        return game.Strip(8, 0.15, 2, 960, 540);
    }

    /// <summary>From the start of a stage into its first fight.</summary>
    [Look("land1-run")]
    static Image Run()
    {
        var game = CampaignStage.Enter(0, 0);
        Controls.Hold("Horizontal+");
        game.Run(0.6);
        Controls.Release("Horizontal+");
        return game.Strip(12, 0.5, 3, 960, 540);
    }

    /// <summary>A whole stage, played by itself.</summary>
    [Look("land1-stage")]
    static Image WholeStage()
    {
        var game = CampaignStage.Enter(0, 0);
        CampaignStage.Hero.autoController.CheckAutoPlayer();
        CampaignStage.Hero.autoController.SetAutoPlayer(true);
        return game.Strip(16, 4, 4, 640, 360);
    }

    /// <summary>Somebody strikes below a flyer for too long.</summary>
    [Look("jump-hint")]
    static Image JumpHint()
    {
        // The empty stage keeps other enemies from walking into the blows.
        var game = Empty(3, 2 * Zone + 15);
        var eye = ManagerSpawnEnemyBase.controls!.SpawnEnemy(29, 1, false);
        // Without its AI the flyer stays where it is put, one unit ahead of the hero and 1.5 high,
        // while he strikes for four seconds.
        eye.Get<EnemyAI0>()!.On = false;
        eye.SetPosition(new(CampaignStage.Hero.positionX + 1, 1.5f, 0.1f));
        Controls.Hold(InputHandler.AttackActionName);
        game.Run(4);
        return game.CaptureAndEnd(1280, 720);
    }

    /// <summary>Where the Horned Rider will come from.</summary>
    [Look("rider-side")]
    static Image RiderSide()
    {
        var game = CampaignStage.Enter(0, 14);
        // This is x = 60, the middle of the third zone. Nothing runs between the move and the
        // strip, so the strip has the arrival from its first moment.
        CampaignStage.Go(2 * Zone + 12);
        return game.Strip(12, 0.5, 3, 640, 360);
    }

    /// <summary>Struck, and broken.</summary>
    [Look("trap-thistle")]
    static Image Thistle()
    {
        var game = CampaignStage.Enter(0, 0);
        // Within reach, 1.2 ahead of a hero who stands still. It gets two seconds to settle before
        // the blows begin, and the key stays down for the whole strip.
        SmartPool.Spawn(Assets.Get<SceneObject>("Trap/SugarThistle")!, new(CampaignStage.Hero.Object.ScenePlace.X + 1.2f, -0.8f, 0));
        game.Run(2);
        Controls.Hold(InputHandler.AttackActionName);
        return game.Strip(18, 0.08, 3, 640, 360);
    }

    [Look("trap-springcap")]
    static Image Springcap() => Trap(1, "Springcap", 2);

    [Look("trap-puffpod")]
    static Image Puffpod() => Trap(2, "Puffpod", 9);

    [Look("trap-vent")]
    static Image Vent() => Trap(3, "Vent", 5);

    [Look("trap-icicles")]
    static Image Icicles() => Trap(4, "Icicles", 5);

    /// <summary>It comes up so far before a hero who runs on.</summary>
    static Image Trap(int map, string name, float ahead)
    {
        var game = CampaignStage.Enter(map, 0);
        // The distance is counted from where the hero starts, and he runs towards it during the
        // strip. A larger value of ahead therefore shows more of the time before he gets there.
        SmartPool.Spawn(Assets.Get<SceneObject>("Trap/" + name)!, new(CampaignStage.Hero.Object.ScenePlace.X + ahead, -0.8f, 0));
        Controls.Hold("Horizontal+");
        return game.Strip(15, 0.18, 3, 640, 360);
    }

    /// <summary>The boss has fallen; in the last land the sun rises.</summary>
    [Look("great-lamps")]
    static Image GreatLamps() => Sheet.Of([.. Enumerable.Range(0, 6).Select(map =>
    {
        var game = Empty(map, 2 * Zone + 15);
        // The stage is empty, so an ordinary enemy is called and made the boss. The mark has to be
        // set before OnDead, or he would fall as any other enemy does.
        var boss = ManagerSpawnEnemyBase.controls!.SpawnEnemy(0, 1, false);
        boss.isBoss = true;
        boss.OnDead();
        game.Run(6);
        return game.CaptureAndEnd(1280, 720);
    })], 2);

    /// <summary>A last stage without anybody in it.</summary>
    static Headless Empty(int map, float x)
    {
        var game = CampaignStage.Enter(map, 14);
        // The waves are taken away before the hero is moved, so that he sets none of them off on
        // arriving.
        foreach (var zone in Scenes.FindAll<ManagerTurnSpawnEnemy>()) zone.listTurnEnemy = null;
        // The gates are set around the third zone, from 48 to 72, as if the hero had fought his
        // way there. Callers should pass an x between them.
        ManagerStateCamera.Instance.UpdatePosGate(2 * Zone, 3 * Zone);
        Scenes.Find<Camera>()!.Right.On = false;
        CampaignStage.Go(x);
        game.Run(2.5);
        return game;
    }

    /// <summary>Views of one stage, from left to right.</summary>
    static IEnumerable<Image> Road(int map, int stage, params float[] places) => places.Select(x =>
    {
        // Each place needs a game of its own, since CaptureAndEnd closes it. Select is lazy: no
        // game starts before the sheet walks through the sequence, and then they run one after the
        // other.
        var game = CampaignStage.Enter(map, stage);
        Scenes.Find<Camera>()!.Right.On = false;
        CampaignStage.Go(x);
        game.Run(2.5);
        return game.CaptureAndEnd(1280, 720);
    });
}
