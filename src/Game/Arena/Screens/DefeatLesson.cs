namespace Game;

/// <summary>What a beaten hero lacked most against the other, and where he gets it.</summary>
/// <param name="Text">Tells it, with the other's number and his own.</param>
/// <param name="Door">What the way there is called; "" where he lacked nothing.</param>
public sealed record DefeatLesson(string Text, string Door = "", TypeEventScene Way = TypeEventScene.None, int Theirs = 0, int Own = 0)
{
    /// <summary>What a jewel and a level of a skill are worth in a fight between heroes, as shares of a hero's power.</summary>
    const float EachJewel = 0.04f, EachSkillLevel = 0.01f;

    /// <summary>Less than this decides nothing.</summary>
    const float Telling = 0.01f;

    public static DefeatLesson Of(DataPlayerInGamePlay own, DataPlayerInGamePlay other)
    {
        // His own gear goes as high as his level.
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

    /// <summary>Without what he wears: that counts by itself.</summary>
    static float Power(DataPlayerInGamePlay hero, int level, Func<Func<DataPlayerInGamePlay, int>, int> gear) =>
        Hub.GetBattlePoint(new()
        {
            h = hero.h, l = level, sl = hero.sl, lr = hero.lr, ps = hero.ps,
            w = gear(one => one.w), a = gear(one => one.a), r = gear(one => one.r), v = gear(one => one.v),
        });
}
