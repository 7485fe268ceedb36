namespace LocalServer;

/// <summary>Turns a member of the league into a fighter, as strong as a player of his level could be.</summary>
public static class Fighter
{
    const int NoCostume = -1, Heroes = UtilityGame.MAX_HERO, SkillCodes = 100;

    /// <summary>The shown levels from which he wears a second and a third jewel, and has a companion.</summary>
    const int SecondJewel = 15, ThirdJewel = 30, Companion = 20;

    /// <summary>How many hero levels raise his jewels by one.</summary>
    const int LevelsAJewelLevel = 15, HighestJewel = 10;

    /// <summary>How many companions can be bought for gems.</summary>
    const int Companions = 6;

    static ObjectDataManager Design => ObjectDataManager.Instance;

    /// <summary>The fighter for a player of this level.</summary>
    /// <param name="share">How far his gear, skills and jewels have kept up with his level, from 0 to 1.</param>
    public static DataPlayerInGamePlay Facing(this Member member, int player, double share = 1)
    {
        var level = member.LevelFor(player);
        var reached = (int)(level * share);
        var hero = member.Favourite("hero", Enumerable.Range(0, Heroes).Where(hero => People.Fits(member.Number, Design.GetHero(hero))));
        var fighter = new DataPlayerInGamePlay
        {
            id = member.Id,
            n = member.Name,
            h = hero,
            l = level,
            w = reached,
            a = reached,
            r = reached,
            v = reached,
            sn = member.Favourite("costume", Design.GetListSkinData(hero).Select(skin => skin.id).Prepend(NoCostume)),
            ps = level + 1 < Companion ? 0 : member.Favourite("companion", Enumerable.Range(0, Companions + 1)),
            sl = Skills(member, hero, reached + 1),
            al = Jewels(member, hero, reached + 1),
        };
        fighter.po = Hub.GetBattlePoint(fighter);
        return fighter;
    }

    /// <summary>His skills: his own way through the tree, each as high as his level allows.</summary>
    static List<int> Skills(Member member, int hero, int shownLevel)
    {
        List<int> skills = [];
        for (var node = 0; Design.GetSkill<Skill>(hero, node) is { } skill;)
        {
            var learned = skill.DataLevel.TakeWhile(row => row.nextlv <= shownLevel).Take(UtilityGame.MAX_SKILL_LEVEL).Count();
            if (learned == 0) break;
            skills.AddRange(node * SkillCodes, learned);
            if (Design.GetSkillData(hero, node).connectSkillIndex is not { Length: > 0 } ways) break;
            node = member.Favourite("skill", ways);
        }
        return skills;
    }

    /// <summary>His favourites among the second best jewels for his level, as players hardly own any of the best.</summary>
    static List<int> Jewels(Member member, int hero, int shownLevel)
    {
        var allowed = Design.accessoriesData.listAccessoriesData.FindAll(row => row.levelRequired <= shownLevel && row.Fits(hero));
        var usual = (RarityType)Math.Max((int)allowed.Max(row => row.rarity) - 1, 0);
        var places = shownLevel < SecondJewel ? 1 : shownLevel < ThirdJewel ? 2 : 3;
        var level = Math.Min(shownLevel / LevelsAJewelLevel, HighestJewel);
        return
        [
            .. member.ByLiking("jewel", allowed.Where(row => row.rarity == usual).Select(row => row.id))
                .Take(places)
                .SelectMany(id => new[] { id, level }),
        ];
    }
}
