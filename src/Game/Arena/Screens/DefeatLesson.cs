namespace Game;

/// <summary>What a beaten hero lacked most, and where he can get it.</summary>
/// <param name="Text">The text key. The text has the opponent's number and his own.</param>
/// <param name="Door">The text key of the button that leads there; "" when he lacked nothing.</param>
public sealed record DefeatLesson(string Text, string Door = "", TypeEventScene Way = TypeEventScene.None, int Theirs = 0, int Own = 0)
{
    /// <summary>How much stronger one jewel, or one level of a skill, makes a hero.</summary>
    const float EachJewel = 0.04f, EachSkillLevel = 0.01f;

    /// <summary>A smaller difference isn't worth telling.</summary>
    const float Telling = 0.01f;

    public static DefeatLesson Of(DataPlayerInGamePlay own, DataPlayerInGamePlay other)
    {
        // Gear can't be raised above the hero's own level.
        var now = Power(own, own.l, gear => gear(own));
        var geared = Power(own, own.l, gear => Math.Max(gear(own), Math.Min(gear(other), own.l)));
        var grown = Power(own, Math.Max(own.l, other.l), gear => Math.Max(gear(own), gear(other)));
        (float Share, DefeatLesson Lesson)[] lacks =
        [
            (geared / now - 1, new("defeat_gear", "gear", TypeEventScene.OpenUpdateChar, Gear(other), Gear(own))),
            ((Levels(other) - Levels(own)) * EachSkillLevel,
                new("defeat_skills", "skills", TypeEventScene.OpenUpgradeSkill, Levels(other), Levels(own))),
            ((Jewels(other) - Jewels(own)) * EachJewel,
                new("defeat_jewels", "feature_accessories", TypeEventScene.OpenAccessories, Jewels(other), Jewels(own))),
            (grown / geared - 1, new("defeat_level", "to_the_road", TypeEventScene.OpenRoad, other.l + 1, own.l + 1)),
        ];
        var most = lacks.Where(lack => lack.Lesson.Way != TypeEventScene.OpenAccessories || ModeManager.Instance.CanUnlockAccessory)
            .MaxBy(lack => lack.Share);
        return most.Share > Telling ? most.Lesson : new(ModeManager.Instance.IsAutoMode ? "defeat_luck" : "defeat_even");
    }

    public static int Jewels(DataPlayerInGamePlay hero) => hero.al.Where((id, place) => place % 2 == 0 && id >= 0).Count();

    static int Levels(DataPlayerInGamePlay hero) => hero.sl.Where((_, place) => place % 2 == 1).Sum();

    static int Gear(DataPlayerInGamePlay hero) => (hero.w + hero.a + hero.r + hero.v) / 4 + 1;

    /// <summary>The hero's power without jewels, which count separately.</summary>
    static float Power(DataPlayerInGamePlay hero, int level, Func<Func<DataPlayerInGamePlay, int>, int> gear) =>
        Hub.GetBattlePoint(new()
        {
            h = hero.h, l = level, sl = hero.sl, lr = hero.lr, ps = hero.ps,
            w = gear(one => one.w), a = gear(one => one.a), r = gear(one => one.r), v = gear(one => one.v),
        });
}
