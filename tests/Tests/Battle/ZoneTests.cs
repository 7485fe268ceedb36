/*
 * Tests the zones of a campaign stage: when monsters enter and from which side, when the gates
 * shut and open, and how scenery, arrows and hints follow the hero. Many tests write the monsters'
 * turns as rows of text for a Road, move the hero with Go, let time pass with Run and clear
 * monsters with Kill. Others load a real stage through Enter or use a ready fight. Time matters
 * throughout, because monsters come in one after another and the counts hold just for the moment
 * at which they are read.
 */
using Content;

/// <summary>How the zones of a land close, fill and open.</summary>
public class ZoneTests
{
    /// <summary>
    /// A zone is 24 wide, and 8 is a spot well within it. Zone + Inside = 32 therefore stands in
    /// the second zone, which reaches from 24 to 48.
    /// </summary>
    const float Inside = 8, Zone = 24;

    static ManagerTurnSpawnEnemy ZoneOf(Road road, int index) => road.Map.SpawnPoint[index];

    [Fact]
    public void A_zone_lets_its_monsters_in_one_by_one_from_both_sides()
    {
        using var road = new Road("1,1,0,False,1,3,0", stage: 3);
        road.Run(2);
        // Time alone brings nobody: the zone starts to fill when the hero steps in.
        Assert.Empty(road.Monsters);
        road.Go(Inside);
        Assert.Single(road.Monsters);
        road.Run(1);
        Assert.Equal(2, road.Monsters.Count());
        road.Run(1);
        // The middle of the first zone is at 12. The three have come in from ahead, from behind
        // and from ahead again.
        Assert.Equal([true, false, true], road.Monsters.Select(monster => monster.positionX > Zone / 2));
        road.Run(3);
        Assert.Equal(3, road.Monsters.Count());
    }

    /// <summary>The hogs in a hurry: first from behind, then from ahead.</summary>
    [Fact]
    public void A_stage_says_from_which_side_all_come()
    {
        using var road = new Road("1,1,0,False,1,2,0\n2,1,0,False,1,2,0", stage: 2);
        road.Go(Inside);
        road.Run(1.1);
        Assert.Equal([false, false], road.Monsters.Select(monster => monster.positionX > Zone / 2));
        road.Kill(2);
        road.Run(0.1);
        road.Go(Zone + Inside);
        road.Run(1.1);
        // The second zone has its middle at 24 * 1.5 = 36, so both monsters stand in its right
        // half.
        Assert.Equal([true, true], road.Monsters.Select(monster => monster.positionX > Zone * 1.5f));
    }

    [Fact]
    public void Whoever_runs_ahead_does_not_wait_long_for_those_from_behind()
    {
        using var road = new Road("1,1,0,False,1,2,0", stage: 2);
        // At 23 the hero is almost through the zone. A monster starting at the zone's left end
        // would have a long way to him, so it has to appear at most 4 beyond the left edge of the
        // view.
        road.Go(Zone - 1);
        road.Run(1.1);
        Assert.InRange(road.Monsters.Last().positionX, road.Camera.LeftOfView - 4, road.Camera.LeftOfView);
    }

    /// <summary>The gate stays shut until the last one falls, and not all follow the hero.</summary>
    [Fact]
    public void Whoever_has_run_past_the_last_monster_is_led_back_to_it()
    {
        using var fight = PracticeFight.InControl(x: 12);
        // Dummies to the right of -8 leave the list, so from 12 the hero has foes on his left
        // alone. At -4 he is near enough to them for the arrow to go out.
        ManagerModeBase.Instance.listEnemies.RemoveAll(static dummy => dummy.positionX > -8);
        var way = Scenes.Find<WayToFoes>()!;
        fight.Game.Run(4);
        Assert.Equal((true, false), (way.left.On, way.right.On));
        fight.Hero.SetPosition(fight.Hero.Object.ScenePlace with { X = -4 });
        fight.Game.Run(1);
        Assert.False(way.left.On);
    }

    /// <summary>An arrow flashed up just before they came.</summary>
    [Fact]
    public void Nobody_is_led_to_monsters_who_are_on_their_way()
    {
        var player = new Player();
        // Auto mode is set before the fight is made, and the high damage lets the hero finish the
        // stage within the 90 allowed.
        player.Hub.isActiveAutoMode = player.Hub.isActivedAutoAttack = true;
        MapLevelManager.Instance.StartMapLevel(TypeLevelMap.Normal, 3, 3, []);
        using var fight = new StageFight(player);
        fight.Hero.stat.physicalDamage.BaseValue = 3000;
        var way = Scenes.Find<WayToFoes>()!;
        fight.Game.RunUntil(() =>
        {
            // The check sits inside the waiting condition, so it is repeated while the fight runs
            // and catches an arrow that just flashes up.
            Assert.False(way.left.On || way.right.On);
            return fight.Battle.isWinGame;
        }, 90);
    }

    [Fact]
    public void The_next_turn_comes_when_few_enough_are_left()
    {
        using var road = new Road("1,1,0,False,1,2,1\n1,2,0,False,1,1,0\n1,3,0,False,1,1,0");
        road.Go(Inside);
        road.Run(4);
        Assert.Equal(2, road.Monsters.Count());
        // The first row ends in 1, so one survivor is enough to call the second turn: 1 left + 1
        // new = 2.
        road.Kill(1);
        road.Run(0.1);
        Assert.Equal(2, road.Monsters.Count());
        // The second row ends in 0. With two still standing the third turn must hold back, however
        // long it takes, until both are dead.
        road.Run(3);
        Assert.Equal(2, road.Monsters.Count());
        road.Kill();
        road.Run(0.1);
        Assert.Single(road.Monsters);
        Assert.False(ZoneOf(road, 0).isFinish);
    }

    [Fact]
    public void A_cleared_zone_opens_the_way_to_the_next_and_never_fills_again()
    {
        using var road = new Road("1,1,0,False,1,1,0\n2,1,0,False,1,1,0");
        road.Go(Inside);
        // Entering shuts the zone at 0 and 24. Clearing it moves just the right gate, to 48, and
        // the left one follows to 24 when the hero enters the second zone.
        Assert.Equal((0, Zone), (road.Camera.posLeftGate, road.Camera.posRightGate));
        Assert.True(ZoneOf(road, 0).HellGate!.wall.On && ZoneOf(road, 0).posCollLock!.wall.On);
        road.Run(1.1);
        road.Kill();
        road.Run(0.1);
        Assert.True(ZoneOf(road, 0).isFinish && !ZoneOf(road, 0).HellGate!.wall.On);
        Assert.Equal((0, 2 * Zone), (road.Camera.posLeftGate, road.Camera.posRightGate));
        // Walking out and in again would start the zone anew if its finished state were not kept.
        road.Go(0);
        road.Go(Inside);
        road.Run(1);
        Assert.Empty(road.Monsters);
        road.Go(Zone + Inside);
        Assert.Single(road.Monsters);
        Assert.Equal((Zone, 2 * Zone), (road.Camera.posLeftGate, road.Camera.posRightGate));
    }

    /// <summary>A gate itself is inside.</summary>
    [Theory]
    [InlineData(0, 0)]
    [InlineData(-0.1f, -1)]
    [InlineData(24, 0)]
    [InlineData(24.1f, 1)]
    public void The_camera_knows_who_is_beyond_a_gate(float x, int side)
    {
        // The answer is -1 left of the gates, 1 right of them and 0 between. With gates at 0 and
        // 24, 24 gives 0 and 24.1 gives 1.
        using var road = new Road();
        road.Camera.UpdatePosGate(0, Zone);
        Assert.Equal(side, road.Camera.IsOutOfGate(x));
    }

    /// <summary>Do the lamps shine before he comes? Then from left to right: is the other sky there, do the lamps shine, do traps come up.</summary>
    [Theory]
    [InlineData(0, "dark, usual lit free, usual lit free, usual lit free")]
    [InlineData(3, "lit, usual dark free, usual dark free, usual lit free")]
    [InlineData(4, "lit, usual lit free, usual lit free, later lit free")]
    [InlineData(7, "dark, later dark traps, later dark traps, later dark traps")]
    [InlineData(8, "dark, usual dark free, usual lit free, usual lit free")]
    [InlineData(13, "dark, later dark free, later dark free, later dark traps")]
    public void A_stage_changes_on_its_way(int stage, string expected)
    {
        using var road = new Road(stage: stage);
        var dresser = road.Map.Get<Dresser>()!;
        // The lamps are read once before the hero moves, then sky, lamps and traps after each of
        // three steps at 8, 32 and 56.
        List<string> seen = [Lamps()];
        for (var zone = 0; zone < 3; zone++)
        {
            road.Go(zone * Zone + Inside);
            seen.Add($"{(dresser.laterSky.On ? "later" : "usual")} {Lamps()} {(ZoneOf(road, zone).objTrap != null ? "traps" : "free")}");
        }
        Assert.Equal(expected, string.Join(", ", seen));

        // Going back through zones already seen must not replay their changes, so the lamps have
        // to stay as the last zone left them.
        var shine = dresser.lampLight.On;
        road.Go(Inside);
        road.Go(Zone + Inside);
        Assert.Equal(shine, dresser.lampLight.On);

        string Lamps() => dresser.lampLight.On ? "lit" : "dark";
    }

    [Fact]
    public void Who_strikes_below_a_flyer_is_told_to_jump_until_he_does()
    {
        using var player = Enter(0);
        // Without turns the zones send no monsters, which leaves the flyer as the hero's target.
        foreach (var zone in Scenes.FindAll<ManagerTurnSpawnEnemy>()) zone.listTurnEnemy = null;
        player.Game.RunUntil(() => ManagerModeBase.Instance.mController is { isControl: true }, 10);
        var (hero, sign) = (ManagerModeBase.Instance.mController!, Scenes.Find<JumpHint>()!.sign);
        var flyer = ManagerSpawnEnemyBase.controls!.SpawnEnemy(3, 1, false);
        // With its AI off the flyer stays where the loop puts it, right above the hero at a height
        // of 2.5 and out of reach of his strikes.
        flyer.Get<EnemyAI0>()!.On = false;
        Controls.Hold(InputHandler.AttackActionName);
        for (var frame = 0; frame < 240; frame++)
        {
            // The hint needs patience: after 150 frames of vain striking it is still off, and by
            // frame 240 it has to be on.
            if (frame == 150) Assert.False(sign.On);
            flyer.SetPosition(new(hero.positionX, 2.5f, 0.1f));
            player.Game.Frames(1);
        }
        Assert.True(sign.On);
        Controls.Release(InputHandler.AttackActionName);
        Controls.Hold(InputHandler.JumpActionName);
        player.Game.Run(0.5);
        Assert.False(sign.On);
    }

    [Fact]
    public void Frames_of_a_fight_leave_no_garbage()
    {
        using var player = Enter(8);
        ManagerModeBase.Instance.mController!.SetPosition(new(Inside, Land.Ground, 0));
        // Entering the zone and bringing in monsters may allocate. That is over before the frames
        // are measured, and these must allocate nothing.
        player.Game.Run(5);
        Assert.Equal(0, Garbage.Of(() => player.Game.Frames(5)));
    }

    /// <summary>
    /// The stage has to be saved before the scene loads, because the battle reads its choice from
    /// there. The caller owns the player and disposes of him.
    /// </summary>
    static Player Enter(int stage)
    {
        var player = new Player();
        DataSceneManager.Instance.SaveDataPVE(TypeLevelMap.Normal, 0, stage, []);
        player.Game.Load(nameof(NameScene.gameplayPVEMode));
        return player;
    }

    /// <summary>Whoever kills all that come wins, whatever the stage sends.</summary>
    [Theory]
    [InlineData(0)]
    [InlineData(4)]
    [InlineData(9)]
    [InlineData(13)]
    [InlineData(14)]
    public void Every_stage_can_be_ended(int stage)
    {
        using var player = Enter(stage);
        var battle = ManagerModeBase.Instance;
        // Each round is one second, and 140 of them without a win fail the test.
        for (var second = 0; second < 140 && !battle.isWinGame; second++)
        {
            player.Game.Run(1);
            // Monsters that are both boss and special are spared. ToList takes a copy, so a death
            // may change the list of enemies during the loop.
            foreach (var monster in battle.listEnemies.Cast<EnemyController>().Where(monster => monster is not { isBoss: true, isSpecial: true }).ToList()) monster.OnDead();
            var map = (ManagerMapPVE)ManagerMapBase.Instance;
            // Find gives the first unfinished zone, or null when all are done, and then the
            // pattern fails and the hero stays. He also stays while that zone is still spawning.
            if (map.SpawnPoint.Find(zone => !zone.isFinish) is { isInSpawn: false } next)
                battle.mController!.SetPosition(new(next.posGateLeft.ScenePlace.X + Inside, Land.Ground, 0));
        }
        Assert.True(battle.isWinGame);
    }
}
