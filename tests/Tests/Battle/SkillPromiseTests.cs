/*
 * Compares the damage a skill deals to one dummy with the numbers in its description. Fight sets
 * the language, the dummy and the distance; Cast plays the skill and returns the promised and the
 * dealt damage; Told finds a number in the text by turning the localized line into a pattern.
 * Fight has to run before Told, because it loads the English texts the pattern is made from.
 * Scattering skills are averaged over many casts, and the laser is measured by plain shots before,
 * during and after its effect.
 */
using System.Globalization;
using System.Text.RegularExpressions;

/// <summary>What the skill window tells of a skill is what one enemy takes from it.</summary>
public class SkillPromiseTests
{
    const int First = 1, Second = 4, Third = 5, Fourth = 10, Fifth = 11;

    /// <summary>The number in a line of its description; 0 without the line.</summary>
    static float Told(Skill skill, string line)
    {
        // Escape turns "{0}" into "\{0}", since it leaves the closing brace alone, and that is
        // what gets replaced by a group for digits and dots. "Deals {0} damage" would find 120 in
        // "Deals 120 damage".
        var pattern = Regex.Escape(Localize.Text(line)).Replace(@"\{0}", @"([\d.]+)");
        // The pattern has to fill a whole line of the text, so a longer line that merely contains
        // the same words is not taken.
        var found = Regex.Match(ObjectDataManager.Instance.GetDescription(skill, 1, isLock: false)!, $"(?m)^{pattern}$");
        return found.Success ? float.Parse(found.Groups[1].Value, CultureInfo.InvariantCulture) : 0;
    }

    /// <summary>Whoever takes the skill stands so far away, without defence, and no blow is lucky.</summary>
    static PracticeFight Fight(int hero, int node, float away, out TrainingDummy dummy)
    {
        var fight = PracticeFight.InControl(0, hero, node);
        Localize.CurrentLanguageStrings = Assets.Get<LanguageData>("Languages/English")!.currentLanguageStrings;
        dummy = fight.Target(out _);
        dummy.defence = 0;
        dummy.UpdateInfo();
        // Moves the base by the distance from the final value to 1, so that bonuses on top are
        // made up for as well. A final value of 5 would lower the base by 4.
        fight.Hero.stat.critical.BaseValue += 1 - fight.Hero.stat.critical.GetFinal();
        fight.Hero.SetPosition(fight.Hero.Object.ScenePlace with { X = dummy.positionX - away });
        return fight;
    }

    static (float Told, float Dealt) Cast(int hero, int node, float away, int luck = 0)
    {
        using var fight = Fight(hero, node, away, out var dummy);
        // Draws and drops numbers, so that casts with another luck begin at another point of the
        // random sequence.
        for (var i = 0; i < luck; i++) RandNumber.Random(0, 2);
        var skill = fight.Hero.skillController.GetSkill(0)!.SkillBase!;
        var full = dummy.stat.health.Hp;
        // Seven seconds, because damage over time and late shells belong to the sum too.
        fight.Play("Skill1 420");
        // A skill has some of these lines, and a missing one adds 0. Damage per second is
        // multiplied by its seconds, plain arrows by the hero's physical damage, and the health
        // cost is a percentage of his health: 5 with 2000 health adds 100.
        var told = Told(skill, "skill_description_damage") + Told(skill, "skill_description_damage_about")
            + Told(skill, "damage_per_second") * Told(skill, "empty_key_0031")
            + Told(skill, "skill_description_plain_arrows") * fight.Hero.stat.physicalDamage.GetFinal()
            + Told(skill, "hp_cost") / 100 * fight.Hero.stat.health.GetFinal();
        return (told, full - dummy.stat.health.Hp);
    }

    [Theory]
    [InlineData(0, First, 2)]
    [InlineData(0, Second, 2)]
    [InlineData(0, Third, 1)]
    [InlineData(0, Fourth, 2)]
    [InlineData(0, Fifth, 2)]
    [InlineData(1, First, 1)]
    [InlineData(1, Second, 2)]
    [InlineData(1, Third, 2)]
    [InlineData(1, Fourth, 2)]
    [InlineData(1, Fifth, 2)]
    [InlineData(2, Second, 2)]
    [InlineData(2, Fourth, 2)]
    [InlineData(2, Fifth, 2)]
    [InlineData(3, Second, 2)]
    [InlineData(3, Third, 1)]
    [InlineData(3, Fourth, 1)]
    [InlineData(3, Fifth, 2)]
    [InlineData(4, First, 2)]
    [InlineData(4, Second, 2)]
    [InlineData(4, Third, 2)]
    [InlineData(4, Fourth, 2)]
    [InlineData(4, Fifth, 2)]
    [InlineData(5, First, 2)]
    [InlineData(5, Second, 2)]
    [InlineData(5, Third, 2)]
    [InlineData(5, Fourth, 2)]
    [InlineData(5, Fifth, 2)]
    public void One_enemy_takes_what_the_window_tells(int hero, int node, float away)
    {
        var (told, dealt) = Cast(hero, node, away);
        // Without this a description in which no line was found would promise 0, and a skill that
        // does nothing would pass.
        Assert.True(told > 0);
        Assert.InRange(dealt, told * 0.98f, told * 1.02f);
    }

    /// <summary>Shells and arrows that scatter: on an average of places and luck.</summary>
    [Theory]
    [InlineData(2)]
    [InlineData(3)]
    public void A_rain_deals_about_what_is_told(int hero)
    {
        // Six distances from 1 to 3.5 in steps of a half, four times over. The luck is different
        // in each of the 24 casts.
        var casts = Enumerable.Range(0, 24).Select(i => Cast(hero, First, away: 1 + i % 6 * 0.5f, luck: i * 7)).ToArray();
        Assert.InRange(casts.Average(cast => cast.Dealt), casts[0].Told * 0.8f, casts[0].Told * 1.2f);
    }

    [Fact]
    public void The_laser_makes_each_shot_stronger_for_the_time_that_is_told()
    {
        using var fight = Fight(2, Third, 4, out var dummy);
        var skill = fight.Hero.skillController.GetSkill(0)!.SkillBase!;
        float Shot()
        {
            fight.Play("60");
            var before = dummy.stat.health.Hp;
            // Attack is tapped again and again until the dummy loses health, for at most two
            // seconds. The loss of that moment is the strength of one shot.
            fight.Game.RunUntil(() => { Controls.Tap("Attack"); return dummy.stat.health.Hp < before; }, 2);
            return before - dummy.stat.health.Hp;
        }
        // Shot runs before the skill is cast, so plain is the measure for both comparisons below.
        var (plain, lasts) = (Shot(), Told(skill, "empty_key_0031"));
        fight.Play("60 Skill1 2");
        // Hits are whole numbers.
        Assert.Equal(1 + Told(skill, "skill_description_shots") / 100, Shot() / plain, 0.03);
        // Plays the whole promised time once more. As Shot has used up some of it already, the
        // effect has to be over when the last shot is measured.
        fight.Play($"{(int)(lasts * 60)}");
        Assert.Equal(1, Shot() / plain, 0.02);
    }
}
