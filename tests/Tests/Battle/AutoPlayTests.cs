/*
 * Lets the AI play heroes in practice fights, stages and duels, and checks where they go, whom
 * they strike, when they rest and that their thinking allocates nothing. Tests against monsters
 * mostly start with Alone, which hands the hero to the AI, and Only, which leaves one monster at a
 * chosen place; then the game runs for a time or until something happens. Tests between heroes use
 * Duel, with a way to fight for each side. The mode and the enemies are reached through static
 * instances, so a fight is disposed before the next one begins.
 */
using Content;
using Kelvo.AI;

/// <summary>Heroes who play by themselves.</summary>
public class AutoPlayTests
{
    /// <summary>
    /// The gates lie at -13 and 13. Places near them are given as distances from this value.
    /// </summary>
    const float Gate = 13;

    /// <summary>The practice ground, played by the hero himself.</summary>
    static PracticeFight Alone(int hero, TypeMode mode = TypeMode.PVEMode, bool attacks = true, bool casts = true)
    {
        // The mode is set before the AI joins, as it decides whether the hero may play by himself
        // at all: in some modes he stays idle.
        var fight = PracticeFight.InControl(hero: hero);
        ModeManager.Instance.CurrentModePlay = mode;
        var auto = fight.Hero.autoController;
        auto.AddAI();
        auto.ActiveAutoAttack(attacks);
        auto.ActiveAutoSkill(casts);
        return fight;
    }

    /// <summary>
    /// This is the list of the running battle, not a copy. Clearing it leaves the hero without a
    /// target.
    /// </summary>
    static List<BaseCharacterController> Enemies => ManagerModeBase.Instance.listEnemies;

    /// <summary>Leaves one, at this place.</summary>
    static BaseCharacterController Only(float x)
    {
        // The first monster is kept, so there has to be at least one. The others are destroyed and
        // then struck from the list at once, so that no frame has to pass before the hero sees a
        // single target.
        foreach (var other in Enemies.Skip(1)) other.Object.Destroy();
        Enemies.RemoveAll(enemy => !enemy.IsAlive());
        Enemies[0].SetPosition(Enemies[0].Object.ScenePlace with { X = x });
        return Enemies[0];
    }

    [Theory]
    [InlineData(0)]
    [InlineData(1)]
    public void A_hero_strikes_and_casts_by_itself_and_never_stands_around(int hero)
    {
        using var fight = Alone(hero);
        var (kills, quiet, longest) = (0, 0, 0);
        fight.Hero.When(EventID.KillEnemy, () => kills++);
        var cast = new HashSet<int>();
        var health = Health();
        // Half a minute at 60 frames a second.
        for (var frame = 0; frame < 30 * 60; frame++)
        {
            fight.Game.Frames(1);
            if (fight.Hero.isSkill) cast.Add(fight.Hero.skillController.currentSkillActive!.SkillId);
            // Counts the frames in a row in which the health of all monsters together stays the
            // same. Any change ends the count, also a monster that joins.
            quiet = Health() == health ? quiet + 1 : 0;
            longest = Math.Max(longest, quiet);
            health = Health();
        }
        Assert.True(kills >= 5, $"{kills} kills");
        // Skills are gathered by id in a set, so casting one of them three times isn't enough.
        Assert.Equal(3, cast.Count);
        Assert.True(longest < 4 * 60, $"{longest} frames without a hit");

        static float Health() => Enemies.Sum(enemy => enemy.stat.health.Hp);
    }

    /// <summary>A finger that led away during a blow doesn't send his next skill there.</summary>
    [Fact]
    public void He_strikes_at_his_target_wherever_the_player_led_him_meanwhile()
    {
        using var fight = Alone(0);
        // The single monster stands to his left, so he has to look that way at the start of every
        // blow.
        fight.Target(out _);
        var target = Only(fight.X - 1.5f);
        for (var blow = 0; blow < 12; blow++)
        {
            fight.Game.RunUntil(() => fight.Hero.isAttack, 5);
            Assert.Equal(target.positionX < fight.X, fight.Hero.flipChar);
            // Leads him away from the side he faces while the blow lasts. The next turn of the
            // loop then checks that he has turned back to the target.
            fight.Play(fight.Hero.flipChar ? "6 Horizontal+ 1" : "6 Horizontal- 1");
            fight.Game.RunUntil(() => !fight.Hero.isAttack, 5);
        }
    }

    /// <summary>He struck without a pause, better than most hands: players asked what they were there for.</summary>
    [Fact]
    public void He_takes_a_breath_before_he_strikes()
    {
        using var fight = Alone(0, casts: false);
        Only(fight.Hero.positionX + 1.5f);
        var rests = 0;
        for (var frame = 0; frame < 20 * 60; frame++)
        {
            fight.Game.Frames(1);
            // Rest means no blow under way and neither a step nor an attack asked for. More than
            // 120 of the 1200 frames have to be like this, that is two seconds of twenty.
            if (!fight.Hero.isAttack && fight.Hero.autoController is { MoveInput: 0, IsAttack: false }) rests++;
        }
        Assert.True(rests > 120, $"{rests} frames of rest");
    }

    /// <summary>What was won with all stars has to be won again, too, while nobody looks.</summary>
    [Fact]
    public void He_takes_none_where_the_player_has_shown_him_how()
    {
        // Both runs play the same stage for the same time and differ only in the stars won before.
        var (known, strange) = (Rests(stars: 3), Rests(stars: 2));
        Assert.True(known < strange / 2, $"{known} frames of rest, {strange} where a star is missing");

        static int Rests(int stars)
        {
            var player = new Player();
            // The stars are there before the stage starts and before the AI is added, so that it
            // can find them.
            player.Win(1, stars: stars);
            MapLevelManager.Instance.StartMapLevel(TypeLevelMap.Normal, 0, 0, []);
            using var fight = new StageFight(player);
            fight.Hero.autoController.AddAI();
            fight.Hero.autoController.ActiveAutoAttack(true);
            var rests = 0;
            for (var frame = 0; frame < 20 * 60; frame++)
            {
                fight.Game.Frames(1);
                // Frames without any monster are left out, since having nobody to strike is no
                // rest.
                if (Enemies.Count > 0 && !fight.Hero.isAttack && fight.Hero.autoController is { MoveInput: 0, IsAttack: false }) rests++;
            }
            return rests;
        }
    }

    /// <summary>The rolling blade, and the flames: he doesn't stay where he began with them.</summary>
    [Theory]
    [InlineData(0, 5, 2.5f, 3)]
    [InlineData(2, 11, 6, 4)]
    public void What_lasts_is_carried_to_the_target(int hero, int skill, float distance, int least)
    {
        // The hero begins to the left of a monster at 0, at 2.5 or 6 from it. Too few hits mean
        // that he stayed behind while the skill ran.
        using var fight = PracticeFight.InControl(-distance, hero, skill);
        fight.Target(out var hits);
        Only(0);
        ModeManager.Instance.CurrentModePlay = TypeMode.PVEMode;
        fight.Hero.autoController.AddAI();
        fight.Play("Skill1 30");
        // Attacks are asked for only after the skill has been pressed by hand, so that what is
        // measured is how the AI steers during the skill.
        fight.Hero.autoController.ActiveAutoAttack(true);
        fight.Game.RunUntil(() => !fight.Hero.isSkill, 6);
        Assert.True(hits() >= least, $"{hits()} hits");
    }

    /// <summary>Nobody is safe at a gate, not even too near to a hero who shoots.</summary>
    [Theory]
    [InlineData(0, -4, -Gate + 0.3f)]
    [InlineData(0, -4, Gate - 0.3f)]
    [InlineData(0, -4, 0)]
    [InlineData(2, -Gate + 2, -Gate + 2.3f)]
    [InlineData(2, Gate - 2, Gate - 2.3f)]
    [InlineData(2, -Gate + 1.5f, -Gate + 1.5f)]
    public void A_target_is_struck_wherever_it_stands(int hero, float from, float x)
    {
        using var fight = Alone(hero);
        fight.Hero.SetPosition(fight.Hero.Object.ScenePlace with { X = from });
        var target = Only(x);
        // There is no assertion after this: the test rests on the target falling within the 20
        // seconds.
        fight.Game.RunUntil(() => target.isDead, 20);
    }

    /// <summary>Most monsters that come so near move on: running past each of them takes longer.</summary>
    [Theory]
    [InlineData(2, 0.3f)]
    [InlineData(4, 1.9f)]
    public void Who_shoots_waits_at_a_gate_before_he_passes_a_monster(int hero, float ahead)
    {
        // He stands at -11, two from the left gate, with the monster 0.3 or 1.9 to his right.
        // After two seconds he must still be left of it, and yet kill it in the end.
        using var fight = Alone(hero, casts: false);
        fight.Hero.SetPosition(fight.Hero.Object.ScenePlace with { X = 2 - Gate });
        var target = Only(2 - Gate + ahead);
        fight.Game.Run(2);
        Assert.True(fight.X < target.positionX);
        fight.Game.RunUntil(() => target.isDead, 20);
    }

    /// <summary>
    /// Only x is given, as a place in the world and not as a distance from the hero. Height and
    /// depth are his own, so he has to be on the ground when this is called.
    /// </summary>
    static void Plant(PracticeFight fight, float x) =>
        SceneObject.Make(Obstacles.Named("Thorns"), null, copy => copy.Place = fight.Hero.Object.ScenePlace with { X = x });

    /// <summary>A fiddler plays on as long as he stands there. Brambles don't keep him.</summary>
    [Fact]
    public void Who_takes_left_for_right_comes_away_from_a_gate()
    {
        // The hero is at 12, the brambles at 7 and the monster at 5, all on his left. Coming below
        // 9 shows that he walks inward in spite of the buff, before the brambles matter.
        using var fight = Alone(0);
        Only(Gate - 8);
        Plant(fight, Gate - 6);
        fight.Hero.SetPosition(fight.Hero.Object.ScenePlace with { X = Gate - 1 });
        fight.Hero.buffController.buffStuning!.Add(0);
        fight.Game.RunUntil(() => fight.X < Gate - 4, 5);
    }

    /// <summary>They take their share at any level.</summary>
    [Theory]
    [InlineData(0)]
    [InlineData(4)]
    public void Brambles_are_jumped_over(int hero)
    {
        using var fight = Alone(hero, casts: false);
        Plant(fight, 2);
        Plant(fight, -2);
        Only(0);
        // Without a target he walks to the right, and so over the brambles at 2. Health is
        // compared exactly: a single touch fails the test.
        Enemies.Clear();
        var health = fight.Hero.stat.health.Hp;
        fight.Game.RunUntil(() => fight.X > 4, 10);
        Assert.Equal(health, fight.Hero.stat.health.Hp);
    }

    /// <summary>In the air he is near enough to shoot, and would come down before them.</summary>
    [Fact]
    public void Who_jumps_over_brambles_comes_down_behind_them()
    {
        using var fight = Alone(2, casts: false);
        var from = fight.X;
        Plant(fight, from + 3);
        // The target is 1.5 beyond his reach, while the brambles are 3 away. He could therefore
        // shoot before he has passed them, and has to go on all the same.
        Only(from + 1.5f + fight.Hero.rangeAttack);
        // The two waits belong together: he is on the ground at first, so waiting for the landing
        // alone would end at once.
        fight.Game.RunUntil(() => fight.Hero.inAir, 5);
        fight.Game.RunUntil(() => fight.Hero.grounded, 2);
        Assert.True(fight.X > from + 4, $"{fight.X - from} on his way");
    }

    /// <summary>At a gate the hero would be hit and not hit back.</summary>
    [Fact]
    public void Who_stands_outside_is_awaited_in_the_middle()
    {
        // The hero stands at -11 and the monster at -14, one beyond the gate. He has to withdraw
        // to within 1.5 of the middle, and a second later still be there, facing left towards it.
        using var fight = Alone(0);
        fight.Hero.SetPosition(fight.Hero.Object.ScenePlace with { X = 2 - Gate });
        Only(-Gate - 1);
        fight.Game.RunUntil(() => MathF.Abs(fight.X) < 1.5f, 5);
        fight.Play("60");
        Assert.True(MathF.Abs(fight.X) < 1.5f && fight.Hero.flipChar, $"at {fight.X}");
    }

    /// <summary>With a monster that is far away, and with none.</summary>
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Who_casts_only_leaves_the_way_to_the_player(bool isAnybodyThere)
    {
        // With attacks off, he must neither walk to the monster at 8 nor go right as he does when
        // no monster is left. His place may differ only by rounding to one decimal.
        using var fight = Alone(0, attacks: false);
        Only(8);
        if (!isAnybodyThere) Enemies.Clear();
        var from = fight.X;
        fight.Play("180");
        Assert.Equal(from, fight.X, 1);
        Assert.False(fight.Hero.flipChar);
    }

    [Fact]
    public void Who_casts_only_casts_from_where_he_stands()
    {
        using var fight = Alone(0, attacks: false);
        fight.Target(out _);
        var from = fight.X;
        Only(from + 1.9f);
        HashSet<int> cast = [];
        // Goes on frame by frame, so that no skill starts and ends unseen between two looks.
        for (var i = 0; i < 600; i++)
        {
            fight.Play("1");
            if (fight.Hero.isSkill) cast.Add(fight.Hero.skillController.currentSkillActive!.SkillId);
        }
        Assert.Equal(3, cast.Count);
        // The last argument is a distance here, not a number of decimals: the skills may shift him
        // by up to 0.2.
        Assert.Equal(from, fight.X, 0.2f);
    }

    [Fact]
    public void Without_a_monster_the_hero_goes_on_to_the_right()
    {
        using var fight = Alone(0);
        Only(0);
        Enemies.Clear();
        fight.Play("120");
        Assert.True(fight.X > 4, $"at {fight.X}");
    }

    /// <summary>
    /// The AI is added as elsewhere, with attacks and skills on, and the hero is still idle after
    /// 120 frames.
    /// </summary>
    [Theory]
    [InlineData(TypeMode.TryingHero)]
    [InlineData(TypeMode.RaidMode)]
    public void Some_battles_are_fought_by_hand(TypeMode mode)
    {
        using var fight = Alone(0, mode);
        Assert.Equal("idle", fight.Play("120"));
    }

    /// <summary>
    /// Numbers of the ways to fight, as Duel takes them for each side.
    /// </summary>
    const int Bold = 0, Leaping = 1, Wary = 2;

    /// <summary>Whichever of their ways they have drawn.</summary>
    [Theory]
    [InlineData(0, Bold, 1, Leaping)]
    [InlineData(1, Wary, 2, Bold)]
    [InlineData(2, Leaping, 3, Wary)]
    [InlineData(3, Bold, 4, Bold)]
    [InlineData(4, Wary, 5, Wary)]
    [InlineData(5, Leaping, 0, Leaping)]
    [InlineData(0, Wary, 3, Wary)]
    public void Two_heroes_fight_until_one_falls(int own, int ownWay, int rival, int rivalWay)
    {
        using var duel = new Duel(own, rival, ownWay, rivalWay);
        // Counts whole seconds until one has fallen. The upper bound is one below the limit, so a
        // duel that only time would end fails, as does one that is over in less than 20 seconds.
        var seconds = 0;
        // Nobody tires here, as he would in the arena.
        for (; !duel.IsOver && seconds < ManagerPVPMode.TimeGameOver; seconds++) duel.Run(1);
        Assert.InRange(seconds, 20, ManagerPVPMode.TimeGameOver - 1);
    }

    /// <summary>One is mostly at arm's length, one in the air, and one dashes out of skills.</summary>
    [Fact]
    public void Each_way_to_fight_a_hero_looks_different()
    {
        // The three results are plain sums over the same number of frames, so they can be compared
        // without dividing.
        var (bold, leaping, wary) = (Watch(Bold), Watch(Leaping), Watch(Wary));
        var seen = $"{bold} {leaping} {wary}";
        Assert.True(leaping.InTheAir > 2 * Math.Max(bold.InTheAir, wary.InTheAir), seen);
        Assert.True(wary.Dashing > 1.5 * Math.Max(bold.Dashing, leaping.Dashing), seen);
        Assert.True(bold.Apart < Math.Min(leaping.Apart, wary.Apart), seen);

        static (int InTheAir, int Dashing, double Apart) Watch(int way)
        {
            var (air, dashing, apart) = (0, 0, 0.0);
            // Each of the six heroes takes his turn against the one counted from the other end: 0
            // meets 5, 1 meets 4. Both fight the same way, for 900 frames, which makes 5400 frames
            // for a way.
            for (var own = 0; own < 6; own++)
            {
                using var duel = new Duel(own, 5 - own, way, way);
                for (var frame = 0; frame < 900; frame++)
                {
                    duel.Frame();
                    if (!duel.Own.grounded) air++;
                    if (duel.Own.inputHandler.isDash) dashing++;
                    apart += Math.Abs(duel.Own.positionX - duel.Rival.positionX);
                }
            }
            return (air, dashing, apart);
        }
    }

    /// <summary>It pushes him along on its way.</summary>
    [Fact]
    public void A_charged_arrow_hits_a_hero_once()
    {
        using var duel = new Duel(3, 0, Bold, Bold);
        // Neither plays by himself, so that the arrow is the only cause of the loss measured
        // below.
        duel.Own.autoController.SetAutoPlayer(false);
        duel.Rival.autoController.SetAutoPlayer(false);
        var (skill, health) = (duel.Own.skillController.GetSkill(1)!, duel.Rival.stat.health.Hp);
        Assert.Equal(SkillTypeName.ChargeShot, skill.TypeName);
        duel.Own.skillController.UseSkillIndex(1);
        duel.Run(2);
        var felt = ObjectDataManager.Instance.managerPvpData.listBlowsOnHeroes[duel.Own.id];
        // The loss has to be one attack times the share for the hero who shoots, within 1 point.
        // As the arrow stays with the hero it pushes, a second hit would double it.
        Assert.Equal(skill.DataLevel.Attack * felt, health - duel.Rival.stat.health.Hp, 1f);
    }

    /// <summary>As of all else that his hero sends out.</summary>
    [Fact]
    public void Heroes_feel_only_their_share_of_the_dragon()
    {
        const int dragon = 11;
        using var duel = new Duel(0, 1, Bold, Bold);
        duel.Own.autoController.SetAutoPlayer(false);
        duel.Rival.autoController.SetAutoPlayer(false);
        duel.Own.skillController.SetSkill([dragon * 100, 1]);
        // The rival is put within reach, 3 to the right, before his health is read and the skill
        // is used.
        duel.Rival.SetPosition(duel.Own.Object.ScenePlace + new Vector3(3, 0, 0));
        var health = duel.Rival.stat.health.Hp;
        duel.Own.skillController.UseSkillIndex(0);
        duel.Run(2);
        var felt = ObjectDataManager.Instance.managerPvpData.listBlowsOnHeroes[duel.Own.id];
        Assert.Equal(duel.Own.skillController.GetSkill(0)!.DataLevel.Attack * felt, health - duel.Rival.stat.health.Hp, 1f);
    }

    /// <summary>It throws him back, too.</summary>
    [Fact]
    public void Every_beat_of_a_drum_hits_a_hero()
    {
        const int drum = 26, beat = 8;
        using var duel = new Duel(0, 1, Bold, Bold);
        var (own, rival) = (duel.Own, duel.Rival);
        own.autoController.SetAutoPlayer(false);
        rival.autoController.SetAutoPlayer(false);
        own.dataPlayerIngame.al = [drum, 0];
        own.UpdateInfo();
        own.stat.Reset();
        for (var i = 0; i < 3; i++)
        {
            var health = rival.stat.health.Hp;
            // Each beat throws him back, so he is put beside the drummer again before the next
            // one. Otherwise a later beat could miss him for being too far away.
            rival.SetPosition(own.Object.ScenePlace + new Vector3(1, 0, 0));
            duel.Run(beat);
            // Health is read anew for each beat, so every span of 8 seconds has to hurt him by
            // itself, not just the first.
            Assert.True(rival.stat.health.Hp < health, $"beat {i}");
        }
    }

    [Fact]
    public void The_nearest_who_can_be_hurt_is_the_target()
    {
        using var fight = Alone(0);
        // The AI must not choose or move by itself here: only the calls of FindEnemy below may
        // change the target.
        fight.Hero.autoController.SetAutoPlayer(false);
        var ai = fight.Hero.autoController.aiBase!;
        // Distances of 0.3, 5, 3 and 3. The one at 0.3 is passed over as long as another can be
        // chosen, and of the two at 3 the earlier in the list wins. Once that one can't be hurt
        // the other follows, and with the rest dead the one at 0.3 is taken after all.
        float[] places = [fight.X + 0.3f, fight.X + 5, fight.X - 3, fight.X + 3];
        for (var i = 0; i < places.Length; i++) Enemies[i].SetPosition(Enemies[i].Object.ScenePlace with { X = places[i] });
        ai.FindEnemy();
        Assert.Same(Enemies[2], ai.eController);
        Enemies[2].CanHurt = false;
        ai.FindEnemy();
        Assert.Same(Enemies[3], ai.eController);
        Enemies[3].isDead = Enemies[1].isDead = true;
        ai.FindEnemy();
        Assert.Same(Enemies[0], ai.eController);
    }

    /// <summary>By a hero who has come far enough for it.</summary>
    [Theory]
    [InlineData(TypeLevelMap.Normal, 1)]
    [InlineData(TypeLevelMap.Hard, 60)]
    [InlineData(TypeLevelMap.Extreme, 70)]
    [InlineData(TypeLevelMap.Nightmare, 80)]
    [InlineData(TypeLevelMap.Hell, 100)]
    public void The_first_stage_is_won_without_a_player(TypeLevelMap difficulty, int level)
    {
        // The seed is fixed, so that the rows differ only in difficulty and in the level the hero
        // has reached. A win alone isn't enough: all three stars and some gold are asked for.
        var run = StageRun.Play(hero: 0, Journey.Of(0).LoadoutAt(level), difficulty, map: 0, stage: 0, seed: 3);
        Assert.True(run is { IsWon: true, Stars: 3, Gold: > 0 }, $"{run}");
    }

    /// <summary>
    /// Writes down its word when its state acts, so that the list shows the order of the walk.
    /// </summary>
    sealed class Says(List<string> told, string word) : AIAction
    {
        protected override void Act(PlayerAI ai) => told.Add(word);
    }

    /// <summary>
    /// Gives a fixed answer, so that the test alone decides which branch is taken.
    /// </summary>
    sealed class Always(bool answer) : AIDecision
    {
        protected override bool Decide(PlayerAI ai) => answer;
    }

    [Fact]
    public void A_tree_is_walked_whole_until_a_way_leads_nowhere()
    {
        using var fight = Alone(0);
        List<string> told = [];
        // The first decision is false and has no state for that case, so the walk through this
        // state ends there and "never" isn't reached.
        var inner = new AIState { action = new Says(told, "in"), transitions = [new(new Always(false), Leaf("no")), new(new Always(true), Leaf("never"))] };
        var root = new AIState
        {
            action = new Says(told, "root"),
            transitions = [new(new Always(true), Leaf("a"), Leaf("b")), new(new Always(true), inner), new(new Always(false), Leaf("c"), Leaf("d"))],
        };
        // Root acts, then its transitions are taken in order: true leads to "a", true leads into
        // inner, which tells "in" and stops, and false leads to "d". The stop inside inner doesn't
        // end the walk through root.
        var walk = new AIStateController(fight.Hero.autoController.aiBase!, root);
        walk.UpdateAI();
        Assert.Equal("root a in d", string.Join(' ', told));
        // From now on he begins there, and nowhere else.
        told.Clear();
        walk.TransitionToState(inner);
        walk.TransitionToState(inner);
        // The end state is not entered: neither "end" nor "root" is told afterwards. Two
        // transitions to inner and one update make only two words.
        walk.TransitionToState(new() { name = AIState.EndState, action = new Says(told, "end") });
        walk.UpdateAI();
        Assert.Equal("in in", string.Join(' ', told));

        // A leaf has no transitions, so it acts and the walk returns to the state that led there.
        AIState Leaf(string word) => new() { action = new Says(told, word) };
    }

    [Fact]
    public void Playing_by_itself_leaves_no_garbage()
    {
        using var fight = Alone(0);
        var ai = fight.Hero.autoController.aiBase!;
        // Plays for 300 frames first, so that what is created once on first use isn't counted as
        // garbage.
        fight.Play("300");
        Assert.Equal(0, Garbage.Of(() =>
        {
            ai.Reset();
            ai.UpdateAI(1 / 60f);
        }));
    }

    [Theory]
    [InlineData(Bold)]
    [InlineData(Leaping)]
    [InlineData(Wary)]
    public void A_fight_with_a_hero_leaves_no_garbage(int way)
    {
        using var duel = new Duel(0, 5, way, way);
        duel.Run(3);
        var ai = duel.Own.autoController.aiBase!;
        Assert.Equal(0, Garbage.Of(() =>
        {
            // Only the AI is stepped inside the measurement, not the duel, so nothing that the
            // rest of the game allocates is counted. The 300 rounds give it time to come to
            // different choices.
            for (var tick = 0; tick < 300; tick++)
            {
                ai.Reset();
                ai.UpdateAI(1 / 60f);
            }
        }));
    }
}
