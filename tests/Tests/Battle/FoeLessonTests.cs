/// <summary>What the road teaches about its monsters: when one meets them first, and after a defeat.</summary>
public sealed class FoeLessonTests : IDisposable
{
    /// <summary>
    /// xUnit makes a new instance of the class for each case, so no case knows what another one's
    /// player has seen.
    /// </summary>
    readonly Player player = Player.InMenu(level: 10);

    public void Dispose() => player.Dispose();

    /// <summary>
    /// The player has to be in the menu before this. A test that fights twice calls EnterMenu in
    /// between.
    /// </summary>
    StageFight Begin()
    {
        MapLevelManager.Instance.StartMapLevel(TypeLevelMap.Normal, 0, 0, []);
        return new(player);
    }

    [Theory, InlineData(false), InlineData(true)]
    public void A_monster_is_explained_once_on_the_road_and_never_to_who_knows_it(bool hasMetItInSurvival)
    {
        const int tuskling = 0;
        // Having met it in survival doesn't count on the road: both cases expect the explanation
        // below.
        if (hasMetItInSurvival) GameCounter.Instance.allTimeCounterData.sawEnemies.Add(tuskling);
        List<string> read = [];
        var fight = Begin();
        MeetFirst(fight);
        // The condition does the work here: each time it is asked, it notes the line on show, and
        // it ends the fight once the stage is won.
        fight.FightUntil(() => Read(read));
        Assert.Equal(FoeLessons.Named(tuskling), read[0]);
        Assert.Contains("Tuskling:", read[0]);

        // The same player goes again, so what he has seen is kept. This time no line at all may
        // appear until he wins.
        player.EnterMenu();
        read.Clear();
        fight = Begin();
        MeetFirst(fight);
        fight.FightUntil(() => Read(read));
        Assert.Empty(read);

        bool Read(List<string> read)
        {
            var line = Scenes.Find<FirstMeetings>()!.line;
            // A line stays for many frames, so each text is noted only once. The first entry is
            // therefore the first thing that was told.
            if (line.Shown && !read.Contains(line.Text)) read.Add(line.Text);
            return fight.Battle.isWinGame;
        }
    }

    /// <summary>The line was gone before anybody could tell whom it meant.</summary>
    [Fact]
    public void A_monster_is_explained_from_its_first_sight_to_its_first_blow()
    {
        var fight = Begin();
        var line = Scenes.Find<FirstMeetings>()!.line;
        // The check runs for as long as the monster has come but is still outside the picture.
        MeetFirst(fight, () => Assert.False(line.Shown));
        fight.Game.Frames(2);
        Assert.True(line.Shown);
        var health = fight.Hero.stat.health.Hp;
        // The hero stands still, so the monster walks up and strikes him. The line must last until
        // that blow and be gone within 10 seconds after it.
        fight.Game.RunUntil(() => fight.Hero.stat.health.Hp < health, 20);
        Assert.True(line.Shown);
        fight.Game.RunUntil(() => !line.Shown, 10);
    }

    /// <summary>Does a cauldron in an orange ring heal, burn, or help them?</summary>
    [Fact]
    public void A_thing_on_the_road_is_explained_at_its_first_sight()
    {
        // Both rounds share one player: in the first the cauldron is new to him, in the second he
        // has seen it, although a menu lay between.
        foreach (var isNew in (bool[])[true, false])
        {
            var fight = Begin();
            // Put where the hero stands, it is in the picture at once, and three frames are enough
            // for the line.
            SceneObject.Make(Content.Obstacles.Named("Cauldron"), null, copy => copy.Place = fight.Hero.Object.ScenePlace);
            fight.Game.Frames(3);
            Assert.Equal(isNew, Scenes.Find<FirstMeetings>()!.line is { Shown: true, Text: var told } && told.Contains("strike harder"));
            player.EnterMenu();
        }
    }

    /// <summary>In German every second line was gone before its end, or the next one took its place unseen.</summary>
    [Fact]
    public void A_long_line_is_read_to_its_end_before_the_next_one_comes()
    {
        const string text = "Mutter Moder: Ein roter Stern? Sprinte! Und jeder fünfte Schlag schüttelt ein Ei ab.";
        var fight = Begin();
        var road = Scenes.Find<FirstMeetings>()!;
        Assert.True(road.Tell(text));
        // A reader gets half a second and one more for every 15 characters. These 84 characters
        // make 6.1 seconds, after which the line must still stand, and then go within 3 more.
        fight.Game.Run(0.5 + text.Length / 15.0);
        Assert.True(road.line is { Shown: true, Text: text });
        fight.Game.RunUntil(() => !road.line.Shown, 3);
    }

    /// <summary>"It rolls", said the road, and nothing rolled.</summary>
    [Fact]
    public void What_rolls_is_explained_once_it_comes()
    {
        var fight = Begin();
        SceneObject.Make(Content.Obstacles.Named("Wheels"), null, copy => copy.Place = fight.Hero.Object.ScenePlace);
        // Stops at the moment the line appears, so the next check looks at the wheels as they are
        // just then.
        fight.Game.RunUntil(static () => Scenes.Find<FirstMeetings>()!.line is { Shown: true, Text: var told } && told.Contains("rolls"), 20);
        Assert.Contains(Scenes.FindAll<Rolling>(), static wheel => ManagerStateCamera.Instance.Sees(wheel.Object.ScenePlace.X));
    }

    /// <summary>He had fallen before the road told about him.</summary>
    [Fact]
    public void Whoever_comes_hardly_waits_for_a_thing_that_was_explained_before()
    {
        var fight = Begin();
        SceneObject.Make(Content.Obstacles.Named("Cauldron"), null, copy => copy.Place = fight.Hero.Object.ScenePlace);
        MeetFirst(fight);
        // The cauldron is there first and gets its line first. Counted from when the monster is in
        // the picture, its own line may take 4 seconds at most.
        fight.Game.RunUntil(static () => Scenes.Find<FirstMeetings>()!.line.Text.Contains("Tuskling:"), 4);
    }

    /// <summary>In 2-7 the road kept quiet about the music box, for the sake of somebody dead.</summary>
    [Fact]
    public void Nothing_waits_for_whoever_fell_before_he_was_explained()
    {
        var fight = Begin();
        // Killed as soon as it has come, far down the road. If the dead still held a place in the
        // queue, the horn could not be explained within three frames.
        Monsters.Come(id: 10, x: 90).OnDead();
        SceneObject.Make(Content.Obstacles.Named("Horn"), null, copy => copy.Place = fight.Hero.Object.ScenePlace);
        fight.Game.Frames(3);
        Assert.Contains("left is right", Scenes.Find<FirstMeetings>()!.line.Text);
    }

    /// <summary>Walks until somebody comes, and waits until he is in the picture.</summary>
    static void MeetFirst(StageFight fight, Action? meanwhile = null)
    {
        // The key is released as soon as somebody is listed, so the hero then stands and the
        // monster has to come to him.
        Controls.Hold("Horizontal+");
        fight.Game.RunUntil(() => fight.Battle.listEnemies.Count > 0, 10);
        Controls.Release("Horizontal+");
        var monster = fight.Battle.listEnemies[0];
        fight.Game.RunUntil(() =>
        {
            // Asked before meanwhile is called, so meanwhile never runs once the monster is in
            // view.
            if (monster.positionX < ManagerStateCamera.Instance.RightOfView) return true;
            meanwhile?.Invoke();
            return false;
        }, 20);
    }

    [Theory]
    [InlineData(false, 0, "Tuskling:", "stronger_elsewhere")]
    [InlineData(false, 1_000_000, "Tuskling:", "stronger_gear")]
    [InlineData(true, 0, "The night was faster. Skills", "stronger_elsewhere")]
    [InlineData(true, 0, "The night was faster. Go", "stronger_elsewhere", false)]
    public void A_defeat_says_who_was_worst_and_what_would_help_now(bool isTimeOut, int gold, string worst, string help, bool hasSkill = true)
    {
        if (hasSkill) player.Hero.skillData = [new(1, 0, 0, isEquip: true, isSelectIndex: false)];
        player.Put(TypeResourcesValue.Gold, gold);
        // Without souls in any row, it is gold alone that decides between the two kinds of help.
        player.Put(TypeResourcesValue.Soul, 0);
        var fight = Begin();
        Controls.Hold("Horizontal+");
        fight.Game.RunUntil(() => fight.Battle.listEnemies.Count > 0, 10);
        // The blow carries its striker in characterController, which is how the tuskling can be
        // named as the worst.
        fight.Hero.takeDamage.Execute(new() { damage = 1000, canHurt = true, reduceDamage = 1, characterController = fight.Battle.listEnemies[0] });
        // The first line tells what went wrong, the second what would help now.
        var tip = DefeatAdvice.Of(Scenes.Find<Harm>()!, isTimeOut).Split('\n');
        Assert.Contains(worst, tip[0]);
        Assert.Equal(Localize.Text(help), tip[1]);
    }

    /// <summary>Halvard pays for two skills with health. That was put down to whoever had hit him last.</summary>
    [Fact]
    public void Nobody_is_blamed_for_the_price_of_a_skill()
    {
        const int other = 5;
        var fight = Begin();
        Controls.Hold("Horizontal+");
        fight.Game.RunUntil(() => fight.Battle.listEnemies.Count > 0, 10);
        var harm = Scenes.Find<Harm>()!;
        // The monster really did him 10 harm, so it stands in the count with a small sum.
        fight.Hero.takeDamage.Execute(new() { damage = 10, canHurt = true, reduceDamage = 1, characterController = fight.Battle.listEnemies[0] });
        fight.Hero.isSkill = true;
        fight.Hero.stat.ReduceHealth(100, default, false);
        // Now 50 stand against the monster's 10. Had the price of 100 been added to the monster,
        // it would have 110 and be the worst.
        harm.Blame(other, 50);
        Assert.Equal(other, harm.Worst);
    }

    /// <summary>It costs him 17 million, and makes him stronger by less than a hundredth.</summary>
    [Fact]
    public void A_level_of_gear_that_nobody_feels_is_no_advice()
    {
        player.Hub.HeroLv.SetLevel(253);
        foreach (var piece in new[] { player.Hero.itemWeapon, player.Hero.itemArmor, player.Hero.itemRing, player.Hero.itemVong }) piece.level = 223;
        player.Put(TypeResourcesValue.Gold, 20_000_000);
        // Makes sure that he can pay for the level. Otherwise the advice could be missing just for
        // want of gold.
        Assert.True(new HeroGrowth().CanRaiseGear);
        Assert.DoesNotContain(Localize.Text("stronger_gear"), DefeatAdvice.Of(new Harm(), isTimeOut: false));
    }

    /// <summary>Experience and gold don't help who has the highest level, the best gear and all skills of his way.</summary>
    [Theory]
    [InlineData(498, 10, 2)]
    [InlineData(499, 9, 2)]
    [InlineData(499, 10, 1)]
    public void A_hero_who_cannot_grow_is_not_told_to(int weapon, int lastSkill, int lines)
    {
        int[] way = [0, 1, 3, 5, 9, 11, 12, 14, 17, 19, 0];
        // Pairs each skill with the one after it, which gives ten skills. The closing 0 is no
        // skill of its own: it only tells that nothing follows 19, which is therefore the one
        // without isSelectIndex.
        player.Hero.skillData = [.. way.Zip(way.Skip(1), (skill, next) => new SkillDataPlayer(skill, skill == 19 ? lastSkill : 10, next, isEquip: true, isSelectIndex: next > 0))];
        player.Put(TypeResourcesValue.Gold, 0);
        // Level and three pieces are at the top, so only the weapon or the last skill can leave
        // room to grow. At 499 and 10 nothing is left, and the advice shrinks to its first line.
        player.Hub.HeroLv.SetLevel(499);
        foreach (var piece in new[] { player.Hero.itemArmor, player.Hero.itemRing, player.Hero.itemVong }) piece.level = 499;
        player.Hero.itemWeapon.level = weapon;
        Assert.Equal(lines, DefeatAdvice.Of(new Harm(), isTimeOut: false).Split('\n').Length);
    }
}
