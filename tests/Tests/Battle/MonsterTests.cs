/*
 * Holds the monsters to what a player may count on: blows that are shown beforehand, bodies that
 * can be reached, feet that don't slide, and clean returns from the pool. Nearly all tests open a
 * MonsterFight, call somebody with Monsters.Come and wait with Until, which tests once before each
 * frame and fails with its message when time is up. Scripts given to Play count in frames, 60 to
 * the second. The hero has a million health, so blows show as a loss without ending the fight. Ids
 * are places in the list of monsters; smaller Z is nearer to the viewer.
 */
using SkiaSharp;

/// <summary>What players may expect of every ordinary monster.</summary>
public class MonsterTests
{
    /// <summary>
    /// Taken from the balance, so a newly listed monster joins the general tests by itself.
    /// </summary>
    static readonly int Kinds = Balance.Monsters.Names.Count();

    /// <summary>Waits for whoever comes to it.</summary>
    const int SulkingChest = 50;

    /// <summary>From a jump.</summary>
    const float HighestCut = 3;
    /// <summary>
    /// These ids are left out of Ordinary; some of them have tests of their own below.
    /// </summary>
    static readonly int[] Bosses = [7, 15, 23, 31, 38, 46];

    public static IEnumerable<TheoryDataRow<int>> Ordinary => Enumerable.Range(0, Kinds).Except(Bosses).Select(id => new TheoryDataRow<int>(id));

    /// <summary>
    /// Each ordinary id comes twice, plain and strengthened.
    /// </summary>
    public static IEnumerable<TheoryDataRow<int, bool>> AlsoStrengthened => Ordinary.SelectMany(row => new TheoryDataRow<int, bool>[] { new(row.Data, false), new(row.Data, true) });

    [Theory, MemberData(nameof(AlsoStrengthened))]
    public void It_shows_its_blow_and_then_hits_whoever_stands_there(int id, bool isSpecial)
    {
        using var fight = new MonsterFight();
        // The chest doesn't come to the hero, so it is put within reach of him.
        var monster = Monsters.Come(id, id == SulkingChest ? 1.5f : 5, isSpecial: isSpecial);
        var health = fight.Health;
        var told = 0;

        // The test itself counts the frames in which the monster shows something, which works
        // because Until calls it exactly once a frame.
        fight.Until(() =>
        {
            told = monster.Tells() ? told + 1 : told;
            // Confusion counts as a hit, too, as such a blow needn't take health.
            return fight.Health < health || fight.Hero.buffController.IsConfused;
        }, 12, "It never hits.");

        // At least 23 frames, about 0.4 s, must warn the player, and at most 10 s may go by with
        // it.
        Assert.InRange(told, 23, 600);
        Assert.True(monster.Object.ScenePlace.Z > fight.Hero.Object.ScenePlace.Z, "It hides the hero.");
    }

    /// <summary>Its first step silences what belonged to the one before.</summary>
    [Fact]
    public void Whoever_appears_is_heard_to_the_end_of_his_call()
    {
        using var fight = new MonsterFight();
        // The ears have to be there before the monster, whose call begins as it appears.
        var ears = new Ears("Sounds/Monsters/Tuskling/Call");
        Monsters.Come(0, 5);
        // Twelve frames take it past its first step, which is where the call could be cut off.
        fight.Frames(12);
        Assert.True(ears.Hear());
    }

    /// <summary>Players are told to jump over them, and a short press jumps low.</summary>
    [Theory]
    [InlineData("Bog Hopper")]
    [InlineData("Skate Crab")]
    public void A_short_jump_clears_whoever_charges_low(string name)
    {
        using var fight = new MonsterFight();
        fight.Frames(60);
        // The place of the name in the list is the id. IndexOf gives -1 for a name that isn't
        // there.
        var monster = Monsters.Come(ObjectDataManager.Instance.listEnemiesName.IndexOf(name), 5);
        fight.Until(() => monster.skeletonAnimation!.Current(1).Clip == "charge", 15, "It never charges.");
        var health = fight.Health;
        // Wait 18 frames, hold the jump for only 4, then give the charge 50 more to pass below.
        fight.Play("18 +Jump 4 -Jump 50");
        Assert.Equal(health, fight.Health);
        // Unhurt proves something only if the monster has really run past him.
        Assert.True(monster.positionX < fight.Hero.positionX, "It never came.");
    }

    [Fact]
    public void A_charge_is_heard_where_it_strikes()
    {
        const int duskRunner = 1;
        using var fight = new MonsterFight();
        var runner = Monsters.Come(duskRunner, 5);
        // The looping clip and the active blade together mark the charge itself, not its
        // preparation.
        fight.Until(() => runner is { isLoopAnim: true, rootCollider.On: true }, 12, "It never charges.");
        // Its hooves are heard all the way.
        runner.ControlFinishAllSound();
        var ears = new Ears("Sounds/Monsters/DuskRunner/Blow");
        // Silence before the hit shows that the sound comes from the hit and not from running.
        Assert.False(ears.Hear());
        fight.Hero.takeDamage.Execute(runner.GetDamage(0));
        Assert.True(ears.Hear());
    }

    [Fact]
    public void In_a_crowd_whoever_strikes_stands_before_the_others()
    {
        using var fight = new MonsterFight();
        // Only the one at 1.2 is near enough to strike; the other gives the depth of somebody who
        // doesn't.
        var (striker, other) = (Monsters.Come(0, 1.2f), Monsters.Come(0, 6));
        fight.Frames(30);
        fight.Until(() => striker.isAttack, 12, "It never strikes.");
        Assert.True(striker.Object.ScenePlace.Z < other.Object.ScenePlace.Z);
        // Dying must give up the place in front, back to the depth of the other one.
        striker.OnDead();
        Assert.Equal(other.Object.ScenePlace.Z, striker.Object.ScenePlace.Z);
    }

    /// <summary>It lies before everybody. Once it went out at half time, and the rest was to be read from a club behind the hero.</summary>
    [Theory]
    [InlineData("Tuskling")]
    [InlineData("Woolfist")]
    [InlineData("Hollow Guard")]
    [InlineData("Old Tusk")]
    [InlineData("Walking Orchard")]
    public void A_light_on_its_weapon_lasts_until_the_blow_falls_or_is_given_up(string name)
    {
        using var fight = new MonsterFight();
        var monster = Monsters.Come(ObjectDataManager.Instance.listEnemiesName.IndexOf(name), 1.5f);
        var figure = monster.skeletonAnimation!;
        // What it throws has another light.
        monster.list_a_attack = [monster.list_a_attack[0]];
        // Waits for the light, then for its end, and allows three frames until the hero has lost
        // health.
        fight.Until(IsLit, 12, "It never strikes.");
        var health = fight.Health;
        fight.Until(() => !IsLit(), 2, "It stays lit.");
        fight.Frames(3);
        Assert.True(fight.Health < health, "The light goes out before the blow.");
        fight.Until(IsLit, 12, "It strikes only once.");
        // Stunned in the middle of the second blow, it must lose the light within two frames.
        monster.Stun(1);
        fight.Frames(2);
        Assert.False(IsLit());

        // Lit means a visible picture below "Flash" that is also drawn above the monster's own
        // figure; one hidden behind the body doesn't count.
        bool IsLit() => monster.Object.Child("Flash")!.AllBelow<Picture>(hidden: false).Any(light => light.Alpha > 0 && light.Order > figure.Order);
    }

    /// <summary>Whom he would hide. Behind two Tusklings only a tuft of his hair was to be seen.</summary>
    [Theory]
    [InlineData("Drift Pike", true)]
    [InlineData("Thistle Fox", true)]
    [InlineData("Tuskling", false)]
    public void In_the_heros_own_place_low_ones_strike_before_him(string name, bool isBefore)
    {
        using var fight = new MonsterFight();
        var monster = Monsters.Come(ObjectDataManager.Instance.listEnemiesName.IndexOf(name), 0);
        fight.Frames(30);
        // The blade is out and the monster stands still, so its depth is that of the blow and it
        // won't walk off again.
        fight.Until(() => monster is { CanHurt: true, isAttack: true, rootCollider.On: true, typeMoveChar: TypeMove.None }, 12, "It never strikes.");
        // It takes the hero's X and Y but keeps its own Z, which is what is being tested.
        monster.SetPosition(fight.Hero.Object.ScenePlace with { Z = monster.Object.ScenePlace.Z });
        fight.Frames(2);
        Assert.Equal(isBefore, monster.Object.ScenePlace.Z < fight.Hero.Object.ScenePlace.Z);
        // Whoever was in front goes behind the hero once dead.
        monster.OnDead();
        Assert.True(monster.Object.ScenePlace.Z > fight.Hero.Object.ScenePlace.Z);
    }

    /// <summary>
    /// What a row leaves out takes the defaults: (3) means from 6, calm, normal difficulty and hero
    /// 0, while the first row has monster 1 strengthened and from 2.
    /// </summary>
    [Theory]
    [InlineData(1, 2, Mood.Strengthened)]
    [InlineData(2, 2)]
    [InlineData(3)]
    [InlineData(10)]
    [InlineData(11, 3, Mood.Strengthened, TypeLevelMap.Hell)]
    [InlineData(15, 2)]
    [InlineData(17, 2)]
    [InlineData(20, 6, Mood.Calm, TypeLevelMap.Normal, 4)]
    [InlineData(22, 2)]
    [InlineData(25, 2, Mood.Strengthened)]
    [InlineData(27, 2)]
    [InlineData(29, 2)]
    [InlineData(33, 2)]
    [InlineData(36)]
    [InlineData(39, 2, Mood.Calm, TypeLevelMap.Normal, 1)]
    [InlineData(42, 2)]
    [InlineData(46, 2, Mood.Calm, TypeLevelMap.Hell, 1)]
    public void Whoever_does_what_the_road_tells_him_escapes(
        int id, float from = 6, Mood mood = Mood.Calm, TypeLevelMap difficulty = TypeLevelMap.Normal, int hero = 0)
    {
        using var game = Headless.Start(1, PracticeGround.Sources);
        var meeting = new Meeting(hero, difficulty, mood, from);
        foreach (var advice in Advice.All.Where(advice => advice.Monster == id))
        {
            // Who follows the advice must come away without a hit.
            var followed = meeting.Play(game, advice)!;
            Assert.Null(followed.Hit);
            // The same meeting is played again with the number of frames from the first, and now
            // he must be hit. Otherwise the escape could be due to a blow that would have missed
            // anyway.
            Assert.NotNull(meeting.Play(game, advice, followed.Frames)!.Hit);
        }
    }

    /// <summary>
    /// A blade that fails as soon as it is asked for its damage.
    /// </summary>
    sealed class BrokenBlow : DamageControllerBase
    {
        public override DamageAttack GetDamage() => throw new InvalidOperationException("no blade");
    }

    [Fact]
    public void A_blow_that_fails_is_told()
    {
        using var fight = new MonsterFight();
        var monster = Monsters.Come(0, 5);
        fight.Play("90");
        // The fault is announced before it happens; its text ends with the message of BrokenBlow.
        fight.Expect("Err Catch Attack Enemy: no blade");
        var blow = new BoxShape { Trigger = true };
        // The tag makes the monster take this shape for a blow of the player, which leads it to
        // ask for the damage.
        _ = new SceneObject("Blow") { Tag = PlayerController.TagPlayerAttack }.With(blow, new BrokenBlow());

        // Besides being told, the exception must reach the caller.
        Assert.Throws<InvalidOperationException>(() => monster.AttackTrigger(blow));
        fight.Play("1");
    }

    /// <summary>Tall ones take longer steps, and who retreats goes backwards.</summary>
    [Theory]
    [InlineData("Tuskling", "run")]
    [InlineData("Tuskling", "walk")]
    [InlineData("Hollow Guard", "run")]
    public void Feet_that_stand_on_the_ground_stay_there(string name, string clip)
    {
        using var fight = new MonsterFight();
        var monster = Monsters.Come(ObjectDataManager.Instance.listEnemiesName.IndexOf(name), 9);
        var figure = monster.skeletonAnimation!;
        // Slip adds up how far the standing foot moves over the ground, way how far the body goes.
        // The empty first entry has no foot, so the first frame isn't counted.
        var (last, slip, way) = (default((string Foot, Vector3 At, float X)), 0f, 0f);
        for (var frame = 0; frame < 900; frame++)
        {
            fight.Frames(1);
            // The lower foot is taken for the one that stands.
            var foot = figure.PlaceOf("foot_l").Y < figure.PlaceOf("foot_r").Y ? "foot_l" : "foot_r";
            var now = (Foot: foot, At: figure.PlaceOf(foot), X: monster.positionX);
            // A step counts only while the same foot stands, the wanted clip plays without an
            // attack, and the foot hardly changes its height; a foot being lifted would move
            // rightly.
            if (now.Foot == last.Foot && figure.Current(Tracks.Ground).Clip == clip && !monster.isAttack && MathF.Abs(now.At.Y - last.At.Y) < 0.005f)
                (slip, way) = (slip + now.At.X - last.At.X, way + now.X - last.X);
            last = now;
        }
        // Without a real distance the share below would mean nothing. Over 2 units the foot may
        // slide half a unit.
        Assert.True(MathF.Abs(way) > 0.5f, $"It went {way}.");
        Assert.InRange(slip / way, -0.25f, 0.25f);
    }

    /// <summary>Its place is on the ground at once; the drawing comes down.</summary>
    [Theory]
    [InlineData("Thorn Spitter")]
    [InlineData("Headthrower")]
    public void Who_stops_in_a_hop_comes_down(string name)
    {
        using var fight = new MonsterFight();
        var monster = Monsters.Come(ObjectDataManager.Instance.listEnemiesName.IndexOf(name), 5);
        var figure = monster.skeletonAnimation!;
        // Waits for the run to lift the figure a quarter of a unit off its place.
        fight.Until(() => Height() > 0.25f && figure.Current(Tracks.Ground).Clip == "run" && !monster.isAttack, 60, "It never hops.");
        var high = Feet();
        monster.MoveDir = default;
        // Updated by hand, so the stop takes effect before the next frame is drawn.
        monster.UpdateCharacter(1 / 60f);
        fight.Frames(1);
        Assert.Equal(0, Height(), 0.05f);
        // Rows count downwards, so the feet must be 1 to 12 rows lower after one frame: on their
        // way down, but without a leap.
        Assert.InRange(Feet() - high, 1, 12);

        float Height() => figure.PlaceOf("root").Y - monster.positionY;

        // The lowest row of the picture that changes without it.
        int Feet()
        {
            using var seen = Picture();
            // Made invisible and not switched off, so nothing else in the picture changes. The
            // last row that differs between the two pictures is where the figure ends.
            figure.Alpha = 0;
            using var empty = Picture();
            figure.Alpha = 1;
            return Enumerable.Range(0, seen.Height).Last(y => !seen.GetPixelSpan().Slice(y * seen.RowBytes, seen.RowBytes)
                .SequenceEqual(empty.GetPixelSpan().Slice(y * seen.RowBytes, seen.RowBytes)));
        }

        static SKBitmap Picture() => SKBitmap.FromImage(Application.Current.Capture(1280, 720).Pixels);
    }

    [Theory, MemberData(nameof(Ordinary))]
    public void It_dies_once_and_comes_back_as_new(int id)
    {
        using var fight = new MonsterFight();
        var killed = 0;
        fight.Hero.When(EventID.KillEnemy, () => killed++);
        // Strengthened the first time, so that the check for isSpecial below can find something
        // left over.
        var monster = Monsters.Come(id, 3, isSpecial: true);
        fight.Play("90");

        // Enough to kill anybody at once.
        monster.stat.ReduceHealth(1e9f, default, false);
        fight.Until(() => !monster.Object.On, 4, "The body stays.");
        // One death may be told only once, even though the body stays for a while.
        Assert.Equal(1, killed);
        Assert.Empty(ManagerModeBase.Instance.listEnemies);

        var next = Monsters.Come(id, -3);
        fight.Until(() => next.CanHurt, 3, "Nothing can hurt it.");
        // The pool must hand out the same object again, or the checks that follow would say
        // nothing about cleaning up.
        Assert.Same(monster, next);
        Assert.True(next is { isDead: false, isFall: false, isStun: false, CanHurt: true, isSpecial: false, speedEffect: 1 });
        Assert.Equal(Vector3.One, next.Object.Scale);
        Assert.Equal(next.stat.health.GetFinal(), next.stat.health.Hp);
        // Looking like new isn't enough; it must also begin to act.
        fight.Until(next.Tells, 8, "It stands about.");
    }

    /// <summary>A stage ends only when everybody can be struck, wherever the hero stands and whatever has happened to them.</summary>
    [Theory]
    [InlineData(0, 1)]
    [InlineData(-12.5f, 2)]
    [InlineData(12.5f, 3)]
    public void Nobody_stays_out_of_reach(float x, int seed)
    {
        using var fight = new MonsterFight();
        fight.Hero.SetPosition(fight.Hero.Object.ScenePlace with { X = x });
        var chance = new Random(seed);
        // All ordinary monsters at once, on either side and about one in three strengthened. The
        // seed makes each crowd and its troubles repeatable.
        List<EnemyController> crowd = [.. Ordinary.Select(row => Monsters.Come(row.Data, chance.Next(2) == 0 ? -14 : 14, isSpecial: chance.Next(3) == 0))];
        for (var second = 0; second < 20; second++)
        {
            fight.Play("60");
            var one = crowd[chance.Next(crowd.Count)];
            // Next(4) gives 0 to 3, so the last case is the 3: a blow that throws down and pushes
            // back by 8.
            switch (chance.Next(4))
            {
                case 0: one.Stun(1); break;
                case 1: one.CheckFall(); break;
                case 2: one.ChangeSpeedInDuration(0.3f, 2); break;
                default: one.TakeDamageCharacter(new() { damage = 1, canHurt = true, isPushBack = true, distancePushBack = 8, isFall = true }); break;
            }
        }

        // Each gets up to 25 s to be dead, or else vulnerable, between the gates and less than 3
        // above the hero, all at the same moment.
        foreach (var monster in crowd)
            fight.Until(() => monster.isDead || monster.CanHurt && ManagerStateCamera.Instance.IsOutOfGate(monster.positionX) == 0 && monster.positionY < fight.Hero.positionY + HighestCut,
                25, $"{monster.Name} stays at {monster.Object.ScenePlace}.");
    }

    [Fact]
    public void Who_rages_beyond_a_gate_comes_back_in()
    {
        using var fight = new MonsterFight();
        var camera = ManagerStateCamera.Instance;
        // The hero stands just inside the right gate, where a monster that wants to reach him is
        // drawn to the edge.
        fight.Hero.SetPosition(fight.Hero.Object.ScenePlace with { X = camera.posRightGate - 1 });
        var elite = Monsters.Come(6, camera.posRightGate - 4, isSpecial: true);
        fight.Until(() => elite.CanHurt, 5, "It never stands.");
        // Nine blows bring it to Mode2, the rage.
        for (var blow = 0; blow < 9; blow++) elite.TakeDamageCharacter(new() { damage = 1, canHurt = true });
        fight.Until(() => elite.typeMode == TypeModeChar.Mode2, 10, "It keeps its temper.");
        // Put 2 beyond the gate while it rages, it must find its way back within 10 s.
        elite.SetPosition(elite.Object.ScenePlace with { X = camera.posRightGate + 2 });
        fight.Until(() => camera.IsOutOfGate(elite.positionX) == 0, 10, "It strikes from where nobody reaches it.");
    }

    /// <summary>The blows that he took in his rage are forgotten with it.</summary>
    [Fact]
    public void Who_has_calmed_down_can_be_angered_again()
    {
        using var fight = new MonsterFight();
        fight.Place(-8);
        var elite = Monsters.Come(6, -5);
        // Without speed it can't follow, so the distance to the hero is set by Place alone.
        elite.stat.moveSpeed.BaseValue = 0;
        fight.Until(() => elite.CanHurt, 5, "It never stands.");
        Anger();
        // Nine more blows while it already rages; they must not disturb the count for the next
        // time.
        Strike();
        fight.Play("660");
        // After 11 s the hero goes far away, and only then is it expected to calm down.
        fight.Place(9);
        fight.Until(() => elite.typeMode == TypeModeChar.Mode1, 5, "It never calms down.");
        fight.Play("30");
        fight.Place(-8);
        Anger();

        void Strike()
        {
            for (var blow = 0; blow < 9; blow++) elite.TakeDamageCharacter(new() { damage = 1, canHurt = true });
        }

        // Nine blows, and the rage within 5 s. The second call passes only if the count starts
        // afresh.
        void Anger()
        {
            Strike();
            fight.Until(() => elite.typeMode == TypeModeChar.Mode2, 5, "It keeps its temper.");
        }
    }

    [Fact]
    public void Whoever_is_felled_in_the_middle_of_a_blow_hurts_nobody()
    {
        using var fight = new MonsterFight();
        var ogre = Monsters.Come(0, 1.4f);
        fight.Until(() => ogre.isAttack, 5, "It stands about.");
        var health = fight.Health;

        // Felled after the blow has begun but before it has landed; for a second nothing of it may
        // hurt.
        ogre.CheckFall();
        fight.Play("60");

        Assert.Equal(health, fight.Health);
        // It must strike again later, so the fall has ended the blow and not its will to fight.
        fight.Until(() => fight.Health < health, 6, "It has given up.");
    }

    /// <summary>The moment that is meant for striking answers each blow.</summary>
    [Fact]
    public void Who_is_struck_while_he_rests_shows_that_it_hurts()
    {
        using var fight = new MonsterFight();
        var ogre = Monsters.Come(0, 1.4f);
        var ai = ogre.Get<EnemyAI0>()!;
        // Were it able to fall, the blow could throw it down and the clip for pain wouldn't be
        // what is tested.
        ogre.isCanFall = false;
        // There is no step until its mind has chosen one, hence the question mark.
        fight.Until(() => ai.stepAttack?.typeStep == TypeStep.Wait, 8, "It never rests.");

        ogre.TakeDamageCharacter(new() { damage = 1, canHurt = true });

        // Read without playing a frame, so the pain must show in the blow itself.
        Assert.Equal("hurt", ogre.skeletonAnimation!.Current(Tracks.Pain).Clip);
    }

    /// <summary>Elites, and whoever wears armour.</summary>
    [Theory]
    [InlineData(4)]
    [InlineData(6)]
    [InlineData(14)]
    [InlineData(20)]
    [InlineData(26)]
    [InlineData(49)]
    [InlineData(32, true)]
    [InlineData(40, true)]
    public void The_heavy_ones_stay_on_their_feet(int id, bool strengthened = false)
    {
        using var fight = new MonsterFight();
        var monster = Monsters.Come(id, 3, isSpecial: strengthened);
        fight.Until(() => monster.CanHurt, 5, "Nothing can hurt it.");
        for (var blow = 0; blow < 40; blow++)
        {
            // Every tenth blow, the ones numbered 9, 19, 29 and 39, is also meant to fell it.
            monster.TakeDamageCharacter(new() { damage = 1, canHurt = true, isFall = blow % 10 == 9 });
            Assert.False(monster.isFall);
        }
    }

    /// <summary>It comes through a blow of his own, and further blows don't break it off.</summary>
    [Fact]
    public void Grumblecap_answers_each_fifth_blow_whatever_he_does()
    {
        using var fight = new MonsterFight();
        var cap = Monsters.Come(20, 1.2f);
        var bursts = 0;
        // Counts the moments at which the burst really shoots, so a burst that is broken off
        // before its mark isn't counted.
        cap.skeletonAnimation!.Marked.Add(cap, (entry, mark) => bursts += entry.Clip == "burst" && mark == "e_shoot" ? 1 : 0);
        fight.Until(() => cap.isAttack, 8, "He doesn't fight.");

        for (var blow = 0; blow < 20; blow++)
        {
            cap.TakeDamageCharacter(new() { damage = 1, canHurt = true });
            fight.Play("15");
        }

        // Twenty blows make four answers; three are enough, as the last one may not have come to
        // its mark 15 frames after the twentieth blow.
        Assert.InRange(bursts, 3, 4);
        fight.Until(() => cap.isAttack, 8, "He has given up.");
    }

    /// <summary>The last stage that was chosen on the map says nothing about this battle.</summary>
    [Fact]
    public void Only_the_difficulty_of_this_battle_shortens_tempers()
    {
        using var fight = new MonsterFight();
        // Set after the fight has begun, so it can only be the choice on the map and not this
        // battle's own difficulty.
        DataSceneManager.Instance.typeLevelMap = TypeLevelMap.Hell;
        Assert.False(Monsters.Come(0, 5).Get<EnemyAI0>()!.canChangeMode2);
    }

    [Theory]
    [InlineData(29)]
    [InlineData(39)]
    public void Who_flies_comes_down_to_a_hero_who_never_jumps(int id)
    {
        using var fight = new MonsterFight();
        var flyer = Monsters.Come(id, 5);
        // Two rounds, as coming down once could just be how it arrives.
        for (var round = 0; round < 2; round++)
        {
            fight.Until(() => flyer.positionY > fight.Hero.positionY + 2, 8, "It doesn't rise.");
            fight.Until(() => flyer.positionY < fight.Hero.positionY + 1, 12, "It stays up there.");
        }
    }

    [Fact]
    public void The_owl_stays_between_the_gates()
    {
        using var fight = new MonsterFight();
        var gate = ManagerStateCamera.Instance.posRightGate;
        fight.Place(gate - 1);
        var owl = Monsters.Come(15, gate - 3);
        // Its place is looked at once a second for 40 s, and the greatest X is kept.
        var furthest = 0f;
        for (var second = 0; second < 40; second++)
        {
            fight.Play("60");
            furthest = Math.Max(furthest, owl.positionX);
        }
        // Half a unit beyond the gate is allowed; the lower end is where it came from.
        Assert.InRange(furthest, gate - 3, gate + 0.5f);
    }

    [Fact]
    public void The_horse_is_soon_back_and_its_side_is_marked()
    {
        using var fight = new MonsterFight();
        var horse = Monsters.Come(7, 5);
        var (eye, sign) = (ManagerStateCamera.Instance, horse.Get<SideSign>()!.sign);
        fight.Play("60");
        for (var pass = 0; pass < 4; pass++)
        {
            // It may leave on either side, and must do so within 5 s.
            fight.Until(() => horse.positionX < eye.LeftOfView || horse.positionX > eye.RightOfView, 5, "It stays.");
            fight.Play("2");
            // Seen from the middle of the view, the sign must be on the same side as the horse.
            Assert.True(sign.On && MathF.Sign(sign.ScenePlace.X - eye.Object.ScenePlace.X) == MathF.Sign(horse.positionX - eye.Object.ScenePlace.X));
            // No more than 2 s may pass out of sight, and the sign must go out within two frames
            // of its return.
            fight.Until(() => horse.positionX > eye.LeftOfView && horse.positionX < eye.RightOfView, 2, "It is away for too long.");
            fight.Play("2");
            Assert.False(sign.On);
        }
    }

    [Fact]
    public void Only_the_fallen_are_dark()
    {
        using var fight = new MonsterFight();
        var monster = Monsters.Come(0, 5);
        fight.Until(() => monster.CanHurt, 5, "It doesn't come.");
        var figure = monster.skeletonAnimation!;
        Assert.Equal(Colour.White, figure.Tint);
        monster.stat.ReduceHealth(1e9f, default, false);
        // No frame is played in between: death darkens the figure at once, and full health clears
        // it in the same way.
        Assert.True(figure.Tint.G < 1);
        monster.RecoveryFullHP();
        Assert.Equal(Colour.White, figure.Tint);
    }

    /// <summary>The blow meets his rider, too, who isn't in the fight yet.</summary>
    [Fact]
    public void No_blow_that_hits_the_horse_is_told_as_a_miss()
    {
        using var fight = new MonsterFight();
        var horse = Monsters.Come(7, 8);
        var health = horse.stat.health.Hp;
        // Attack is tapped anew in each frame until a blow has landed.
        fight.Until(() =>
        {
            Controls.Tap(InputHandler.AttackActionName);
            return horse.stat.health.Hp < health;
        }, 20, "Nobody hits him.");
        // The texts of the hit get six frames to appear before they are searched for "Miss".
        fight.Frames(6);
        Assert.DoesNotContain("Miss", Scenes.FindAll<TextHPLost>().Select(static text => text.text.Text));
    }

    [Fact]
    public void The_horse_throws_its_rider_and_only_his_death_counts()
    {
        using var fight = new MonsterFight();
        List<EnemyController> killed = [];
        fight.Hero.When<EnemyController>(EventID.KillEnemy, killed.Add);
        var horse = Monsters.Come(7, 5);
        // The rider exists from the start, but joins the list of enemies only after the horse has
        // fallen.
        var rider = Scenes.Find<ManagerBoss1>()!.enemyBossHero;
        fight.Until(() => fight.Health < fight.Hero.stat.health.GetFinal(), 8, "It doesn't run the hero over.");

        horse.stat.ReduceHealth(1e9f, default, false);
        fight.Until(() => rider.CanHurt, 5, "He doesn't stand up.");
        // He gets up near the hero, but not on top of him.
        Assert.InRange(MathF.Abs(rider.positionX - fight.Hero.positionX), 2, 5);
        Assert.Contains(rider, ManagerModeBase.Instance.listEnemies);
        // The horse's death isn't counted for the stage while the rider's is.
        Assert.True(horse.dontCountDie && !rider.dontCountDie && rider.stat.health.Hp > 0);
        fight.Until(() => !horse.Object.On, 5, "The horse doesn't go home.");

        fight.Until(() => rider.isAttack, 8, "He doesn't fight.");
        rider.stat.ReduceHealth(1e9f, default, false);
        fight.Until(() => !rider.Object.On, 5, "He stays.");
        // Both deaths are still told, in this order, whatever counts for the stage.
        Assert.Equal([horse, rider], killed);
    }

    [Theory]
    [InlineData(-14)]
    [InlineData(14)]
    public void A_boss_that_only_passes_leaves_the_field_for_good(float from)
    {
        using var fight = new MonsterFight();
        var boss = Monsters.Come(7, from, isSpecial: true);
        // Its goal lies on the opposite side: from -14 it runs to 14.
        boss.targetTransform = new SceneObject("Far side").At(-from, 0);
        boss.targetTransform.MoveTo(null);
        var sign = boss.Get<SideSign>()!.sign;
        fight.Frames(1);

        // The sign is checked in every frame of the run, not only at its end.
        fight.Until(() =>
        {
            Assert.False(sign.Shown, "It is announced as a danger.");
            return !boss.Object.On;
        }, 8, "It runs to and fro.");

        // Leaving must also take it off the list, or the fight would go on waiting for it.
        Assert.Empty(ManagerModeBase.Instance.listEnemies);
    }

    [Fact]
    public void The_frog_swallows_potions_and_strikes_harder_for_a_while()
    {
        using var fight = new MonsterFight();
        var frog = Monsters.Come(17, 9);
        fight.Play("60");
        var potion = SmartPool.Spawn(Assets.Get<SceneObject>("Battle/PotionAttack")!, frog.Object.ScenePlace + new Vector3(0, 4, 0)).Get<BonusInGame>()!;
        potion.ThrowTraps();

        fight.Until(() =>
        {
            // The frog is kept below the falling potion, so the catch doesn't depend on where it
            // walks.
            frog.SetPosition(frog.Object.ScenePlace with { X = potion.Object.ScenePlace.X });
            return frog.bonusAttack > 0;
        }, 3, "It leaves the potion.");

        Assert.True(potion.isTake);
        // The gain in attack must end by itself within 15 s.
        fight.Until(() => frog.bonusAttack == 0, 15, "It never ends.");
    }

    [Fact]
    public void Each_fifth_plain_blow_shakes_somebody_off_Mother_Murk()
    {
        using var fight = new MonsterFight();
        var toad = Monsters.Come(23, 6);
        fight.Play("10");
        for (var blow = 0; blow < 11; blow++)
        {
            // The first of the eleven is a skill, which leaves ten plain blows and so two who are
            // shaken off.
            toad.TakeDamageCharacter(new() { damage = 1, canHurt = true, isSkill = blow == 0 });
            fight.Play("2");
        }
        fight.Play("180");

        var hatched = ManagerModeBase.Instance.listEnemies.Cast<EnemyController>().Where(monster => monster != toad).ToList();
        // Both are of kind 17, the frog, and are found by leaving out the toad herself.
        Assert.Equal([17, 17], hatched.Select(monster => monster.id));
        // They can be struck, but their deaths don't count.
        Assert.All(hatched, monster => Assert.True(monster is { dontCountDie: true, CanHurt: true }));
    }

    [Fact]
    public void Both_toads_of_the_tower_share_one_health_and_go_together()
    {
        using var fight = new MonsterFight();
        var low = Monsters.Come(19, 5);
        var high = low.controlerParent!;
        fight.Play("5");
        var health = low.stat.health.Hp;

        // The blow goes to the upper toad and the loss is read from the lower one, who holds the
        // health for both.
        high.TakeDamageCharacter(new() { damage = 50, canHurt = true, reduceDamage = 1 });
        Assert.True(low.stat.health.Hp < health);

        fight.Until(() => high.Tells(), 8, "The upper one doesn't fight.");
        low.stat.ReduceHealth(1e9f, default, false);
        fight.Until(() => !low.Object.On, 4, "They stay.");
        // Hidden ones are searched as well: the upper toad must still exist, and just once.
        Assert.Single(Scenes.FindAll<EnemyController>(hidden: true), monster => monster == high);
        Assert.Same(low, Monsters.Come(19, 5));
        fight.Play("5");
        // When the pool gives the lower one back, the upper one must return with it, alive and
        // visible.
        Assert.True(high.Object.Shown && !high.isDead);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Neither_toad_spits_once_the_tower_is_down(bool isDead)
    {
        using var fight = new MonsterFight();
        var low = Monsters.Come(19, 5);
        var high = low.controlerParent!;
        // The upper one is already about to spit when the tower falls, which is when a shot could
        // still slip out.
        fight.Until(() => high.isAttack, 20, "The upper one doesn't fight.");

        if (isDead) low.stat.ReduceHealth(1e9f, default, false);
        else low.Stun(1);

        // Looks after every single frame, as a shot could come and go between two later looks.
        for (var frame = 0; frame < 50; frame++)
        {
            fight.Play("1");
            Assert.Empty(Scenes.FindAll<ArrowController>());
        }
    }

    [Fact]
    public void A_crowd_on_its_way_leaves_no_garbage()
    {
        using var fight = new MonsterFight();
        // At the far left he leaves the crowd a long way to walk, so walking is what gets
        // measured.
        fight.Hero.SetPosition(fight.Hero.Object.ScenePlace with { X = -12 });
        for (var i = 0; i < 12; i++) Monsters.Come(0, 12 - i * 0.1f);
        // The first second, in which they appear, is kept out of the count.
        fight.Play("60");

        Assert.Equal(0, Garbage.Of(() => fight.Frames(20)));
    }

    [Fact]
    public void A_crowd_that_fights_leaves_no_garbage()
    {
        using var fight = new MonsterFight();
        // This canvas throws away what is drawn, so drawing can be measured without making a
        // picture.
        using var canvas = new SKNoDrawCanvas(1280, 720);
        ManagerModeBase.Instance.objHp = null;                  // the numbers of hits are new texts
        for (var i = 0; i < 12; i++) Monsters.Come(i % 6, 6 - i);
        // Twenty seconds of fighting and drawing come first, so that clips, effects and pools have
        // been used before anything is counted.
        for (var i = 0; i < 1200; i++) Watch();
        var health = fight.Health;

        Assert.Equal(0, Garbage.Of(() => fight.Frames(60)));
        // Proves that there was fighting during the measured second.
        Assert.True(fight.Health < health);
        // What stands still in a picture is kept as one of its own, which isn't garbage: the next drawing of the same frame has it.
        for (var i = 0; i < 60; i++) Assert.Equal(0, Watch());

        // Plays one frame and measures only the drawing after it; the garbage of the frame itself
        // was checked above.
        long Watch()
        {
            fight.Frames(1);
            return Garbage.Of(() => Application.Current.Draw(canvas, 1280, 720));
        }
    }

    [Fact]
    public void Poison_ticks_each_second_and_never_kills()
    {
        using var fight = new MonsterFight();
        // The hit is worked out while he still has his full million, so a tenth is 100,000.
        var (hero, hit) = (fight.Hero, DamageAttack.OfHealth(fight.Hero, 0.1f));
        // Enough for two ticks, 150,000 and then 50,000; the third would kill and must leave him
        // at 1.
        hero.stat.health.Hp = 250_000;
        var (swamp, snake) = (Affliction.Of<SkillVenomSwamp>(hero), Affliction.Of<DamagePoisonSnake>(hero));
        var speed = hero.stat.moveSpeed.FinalValue;

        snake.StartGiveDamage(hit, 5);
        // The swamp gets no damage of its own, so it only slows him and the loss comes from the
        // snake alone.
        swamp.StartGiveDamage(hit with { damage = 0 }, 5);
        Assert.True(hero.stat.moveSpeed.FinalValue < speed);
        fight.Play("150");
        Assert.Equal((true, 3), (snake.isPlay, snake.time));
        // A new dose after 2.5 s starts the 5 s again. At 6.5 s the swamp is therefore over and
        // his speed is back, while the snake lasts one second longer.
        snake.StartGiveDamage(default, 5);
        fight.Play("240");

        Assert.Equal(1, fight.Health, 1f);
        Assert.False(hero.isDead);
        Assert.Equal((true, false, speed), (snake.isPlay, swamp.isPlay, hero.stat.moveSpeed.FinalValue));
        fight.Play("60");
        Assert.False(snake.isPlay);
    }

    [Fact]
    public void Whoever_has_won_burns_no_longer()
    {
        using var fight = new MonsterFight();
        var (hero, fire) = (fight.Hero, Affliction.Of<SkillDragonRed>(fight.Hero));
        fire.StartGiveDamage(DamageAttack.OfHealth(hero, 0.1f), 5, Assets.Get<SceneObject>("Effect/Burning"));
        // Half a second into a fire of 5 s, so only the end of the battle can have put it out.
        fight.Play("30");
        hero.FinishGamePlay();
        fight.Play("2");
        Assert.False(fire.isPlay);
        Assert.DoesNotContain(hero.transformPosAnim.Children, shown => shown is { On: true, Name: "Burning" });
    }

    /// <summary>Poisons and floors strike without asking.</summary>
    [Fact]
    public void Whoever_cannot_be_hurt_does_not_wince()
    {
        using var fight = new MonsterFight();
        var hero = fight.Hero;
        hero.FinishGamePlay();
        fight.Play("30");
        // Given straight to takeDamage, past the checks that a monster's blow would go through.
        hero.takeDamage.Execute(DamageAttack.OfHealth(hero, 0.1f));
        fight.Play("1");
        Assert.Equal(0, hero.skeletonAnimation!.FillShare);
    }

    /// <summary>The road spoke of a captain, and he looked like any guard. Back from the pool he may be one again.</summary>
    [Fact]
    public void Only_the_captain_of_the_guard_is_dressed_as_one()
    {
        using var fight = new MonsterFight();
        // The captain comes first, so the plain guard after him would show a costume that stayed
        // on in the pool.
        foreach (var isCaptain in (bool[])[true, false])
        {
            var guard = Monsters.Come(40, 3, isSpecial: isCaptain);
            Assert.Equal(isCaptain ? "captain" : "", guard.skeletonAnimation!.Skin);
            // Returned to the pool at once, ready to be handed out in the next round.
            SmartPool.Despawn(guard.Object);
        }
    }
}
