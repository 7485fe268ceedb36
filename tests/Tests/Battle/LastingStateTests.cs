/// <summary>Whatever a fighter was doing, one who is dead, frozen, gone or done with the battle looks and acts like it.</summary>
public class LastingStateTests
{
    /// <summary>
    /// Each hero goes through 25 storms of 12 steps, and the number of the storm is also its seed.
    /// </summary>
    const int Storms = 25, Steps = 12;

    /// <summary>By hero: those that last, or carry him away.</summary>
    static readonly int[][] Skills = [[1, 4, 10], [1, 4, 11], [4, 5, 11], [1, 10, 11], [1, 5, 10], [5, 10, 11]];

    /// <summary>
    /// The clip on the highest of tracks 0 to 10 that plays anything, which is the one that counts
    /// for his looks. It throws if all of them are empty.
    /// </summary>
    static string Top(PlayerController hero) =>
        Enumerable.Range(0, 11).Select(track => hero.skeletonAnimation!.Current(track).Clip).Last(clip => clip != "");

    /// <summary>Nothing left over of what was going on: no blade that cuts, no images, colours or stars.</summary>
    static void AtRest(PlayerController hero, string story)
    {
        var figure = hero.skeletonAnimation!;
        Assert.False(hero.rootCollider!.On, "strikes: " + story);
        // Images may stay while something still quickens his attacks.
        Assert.False(hero.skeletonGhost!.On && hero.QuickerAttacks == 0, "leaves images: " + story);
        Assert.True(figure is { FillShare: 0 } && figure.Tint == hero.defaultColor, "coloured: " + story);
        Assert.False(hero.isStun || hero.posStun!.Parent!.Child("Stun") is { On: true }, "stars: " + story);
    }

    /// <summary>
    /// Brings the hero into a random state and hands him to the check. The story collects each step
    /// as it is played, so a failed assertion names the seed and all that led to it.
    /// </summary>
    static void Storm(int id, Action<PracticeFight, string> end)
    {
        for (var seed = 0; seed < Storms; seed++)
        {
            using var fight = PracticeFight.InControl(-4, id, Skills[id]);
            var (chance, story) = (new Random(seed), $"storm {seed}:");
            // Something acts first, then a pass of 1 to 24 follows, as the upper bound of Next is
            // excluded. Swapping the two would change every storm.
            for (var step = 0; step < Steps; step++) story += $" {HeroStormTests.Something(fight, chance)} {HeroStormTests.Pass(fight, chance.Next(1, 25))}";
            end(fight, story);
        }
    }

    [Theory, EachHero]
    public void When_the_battle_is_over_the_hero_stands(int id) => Storm(id, (fight, story) =>
    {
        var hero = fight.Hero;
        // A storm may kill him or take his control away; such an end says nothing here and is
        // passed over.
        if (hero.isDead || !hero.isControl) return;
        // The direction stays held while the battle ends, so a hero who still listened would walk
        // off.
        Controls.SetAxis("Horizontal", 1);
        hero.FinishGamePlay();
        fight.Play("180");
        var place = hero.Object.ScenePlace;
        fight.Play("30");
        AtRest(hero, story);
        Assert.True(Top(hero) == "idle", Top(hero) + ": " + story);
        Assert.True(hero.grounded && hero.skeletonAnimation!.On && hero.Object.ScenePlace == place, "moves: " + story);
    });

    [Theory, EachHero]
    public void The_dead_lie_still(int id) => Storm(id, (fight, story) =>
    {
        var (hero, health) = (fight.Hero, fight.Hero.stat.health);
        if (hero.isDead || !hero.isControl) return;
        // Both effects are given for 30 s and the check comes after 2 s, so only his death can
        // have ended them.
        hero.buffController.buffAttack!.Execute(30, 0.3f);
        hero.buffController.buffStuning!.Execute(30, 0);
        health.Minus(1e9f);
        fight.Play("10");
        // Freezing, stunning and healing a dead hero must neither change his clip nor give him
        // health.
        hero.SetFreeze();
        hero.Stun(5);
        hero.buffController.buffHealth!.Execute(0, 0.5f);
        fight.Play("110");
        AtRest(hero, story);
        Assert.True(Top(hero) == "die" && hero.skeletonAnimation!.On, Top(hero) + ": " + story);
        Assert.True(hero.isDead && health.Hp == 0, "lives: " + story);
        Assert.DoesNotContain(hero.transformPosAnim.Children, shown => shown is { On: true, Name: "AttackAura" or "Confusion" });
    });

    [Theory, EachHero]
    public void The_frozen_do_nothing_until_they_thaw(int id) => Storm(id, (fight, story) =>
    {
        var hero = fight.Hero;
        if (hero.isDead || !hero.isControl) return;
        hero.SetFreeze();
        // Attack is pressed only after a second in the ice and held for half a second, in which
        // his place must not change.
        fight.Play("60 +Attack");
        var place = hero.positionX;
        fight.Play("30 -Attack");
        AtRest(hero, story);
        Assert.False(hero.skeletonAnimation!.On || hero.positionX != place, "moves: " + story);
        hero.EndFreeze();
        // The storm may have left a direction held, which would mix walking into the check for a
        // blow.
        Controls.SetAxis("Horizontal", 0);
        fight.Play("120");
        Assert.True(fight.Strikes(), "stays frozen: " + story);
    });

    [Theory, EachHero]
    public void Whoever_was_hidden_comes_back_whole(int id) => Storm(id, (fight, story) =>
    {
        var hero = fight.Hero;
        if (hero.isDead || !hero.isControl) return;
        // The blow's colour and a stun of 9 s are both under way when he is switched off, so their
        // ends fall to EndFreeze and not to time.
        fight.Strike(1);
        hero.Stun(9);
        hero.Object.On = false;
        fight.Play("60");
        hero.Object.On = true;
        hero.EndFreeze();
        fight.Play("1");
        Assert.True(hero.skeletonAnimation!.FillShare == 0 && !hero.isStun, "marked: " + story);
        Controls.SetAxis("Horizontal", 0);
        // Whatever he still does gets 400 frames to end before he is looked at.
        fight.Play("400");
        AtRest(hero, story);
        Assert.True(fight.Strikes(), "no control: " + story);
    });
}
