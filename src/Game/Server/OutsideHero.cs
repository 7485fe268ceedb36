/*
 * Corrects a hero in place, so callers go on with the same object. Numbers are clamped, unknown
 * skins and pets fall back to a default, and the skill and jewel lists are rebuilt from the pairs
 * that pass. The hero's number is clamped first because skins and skills are looked up by it, and
 * the battle point is worked out last from the corrected values.
 */
using static Game.UtilityGame;

namespace Game;

/// <summary>Checks each hero that comes from a server. What no player could have is removed or limited.</summary>
public static class OutsideHero
{
    const int Codes = 100, HighestAccessory = 10;

    public static void Check(DataPlayerInGamePlay hero)
    {
        var design = ObjectDataManager.Instance;
        hero.h = Math.Clamp(hero.h, 0, MAX_HERO_ID);
        hero.l = Math.Clamp(hero.l, 0, MAX_HERO_LEVEL);
        hero.w = Gear(hero.w);
        hero.a = Gear(hero.a);
        hero.r = Gear(hero.r);
        hero.v = Gear(hero.v);
        // Tested first because Math.Max would pass NaN on.
        hero.e = float.IsFinite(hero.e) ? Math.Max(0, hero.e) : 0;
        hero.lr = Math.Clamp(hero.lr, 0, design.rebirthData.levelMax);
        hero.n = Names.Plain(hero.n);
        if (hero.sn == DataPlayer.OldSkin) hero.sn = DataPlayer.SameSkin;
        if (design.GetSkinData(hero.h, hero.sn) == null) hero.sn = -1;
        if (design.GetPetSuportData(hero.ps) == null) hero.ps = 0;
        // A skill code is its place × 100: 1300 is place 13, while 1350 is dropped. A place beyond
        // this hero's tree is dropped too.
        hero.sl = Pairs(hero.sl, (skill, level) => IsSkill(skill) ? (skill, Math.Clamp(level, 1, MAX_SKILL_LEVEL)) : null);
        // An empty place is kept as -1, -1, but a jewel missing from the table is dropped, and
        // later pairs move up.
        hero.al = Pairs(hero.al, (id, level) => id < 0 ? (-1, -1) : IsAccessory(id) ? (id, Math.Clamp(level, 0, HighestAccessory)) : null);
        // Replaces the received number, so it can't contradict the rest.
        hero.po = Hub.GetBattlePoint(hero);

        bool IsSkill(int code) => code >= 0 && code % Codes == 0 && code / Codes < design.GetSkillsConnection(hero.h).listSkills.Count;
        bool IsAccessory(int id) => design.accessoriesData.AccessoriesDataDict.ContainsKey(id);
    }

    /// <summary>Checks the hero's standing on the ladder, too.</summary>
    public static void Check(DataUser member)
    {
        Check(member.dt);
        // The rank table needs at least one row, as Math.Clamp throws when the maximum is below
        // the minimum.
        member.dtl.rk = Math.Clamp(member.dtl.rk, 0, ObjectDataManager.Instance.rankladderData.listRankLadder.Count - 1);
    }

    static int Gear(int level) => Math.Clamp(level, 0, MAX_EQUIPMENT_LEVEL);

    /// <summary>
    /// Null from the check drops the pair. An odd number left at the end is ignored.
    /// </summary>
    static List<int> Pairs(List<int> pairs, Func<int, int, (int Id, int Level)?> check)
    {
        List<int> good = [];
        for (var i = 0; i + 1 < pairs.Count; i += 2)
            if (check(pairs[i], pairs[i + 1]) is { } pair) good.AddRange(pair.Id, pair.Level);
        return good;
    }
}
