using static Game.TypeResources;

namespace Game;

/// <summary>Which stage to offer a player who has all stars.</summary>
static class LateGoal
{
    /// <summary>The stage with the most of a material that his best recipe lacks. Without one, the stage on the hardest difficulty whose best time is the weakest.</summary>
    /// <param name="stages">The strongest first.</param>
    public static StageOnOffer Among(List<StageOnOffer> stages) => ForNextJewel(stages) ?? ForBestTime(stages);

    static StageOnOffer? ForNextJewel(List<StageOnOffer> stages)
    {
        if (Ledger.Inventory.isFullMaterial) return null;
        var lacking =
            from recipe in Ledger.GetItems(Recipes)
            where AccessoriesHelper.IsKnown(Recipes, recipe.idItem)
            orderby AccessoriesHelper.GetRarity(Recipes, recipe.idItem) descending
            from material in AccessoriesHelper.GetRecipesData(recipe.idItem).Lacking
            select material;
        foreach (var material in lacking.Distinct())
        {
            var best = stages.MaxBy(stage => Found(stage, material))!;
            if (Found(best, material) > 0) return best with { Why = AccessoriesHelper.GetMaterialsData(material).NameLocalize };
        }
        return null;
    }

    static float Found(StageOnOffer at, int material) =>
        DropGroups.Open(at.Difficulty, at.Map, at.Stage).Sum(group => group.Average(Materials, material));

    /// <summary>
    /// Where his last time wasn't his best one he has just tried in vain. Who has done so at all stages of the hardest difficulty goes from one of the
    /// strongest to the next, with each victory.
    /// </summary>
    static StageOnOffer ForBestTime(List<StageOnOffer> stages)
    {
        var hardest = stages.Max(static stage => stage.Difficulty);
        var next = stages.FindAll(stage => stage.Difficulty == hardest && Won(stage).clearTime == Won(stage).bestTime).MaxBy(Slowness)
            ?? stages[GameCounter.Instance.allTimeCounterData.winBattleCount % Math.Min(stages.Count, UtilityGame.MAX_STAGE_IN_MAP)];
        return next with { Why = IsStrongest(Hub.currentDataPlayer!) ? Localize.Text("beat_time", TimeText.Best(Won(next).bestTime)) : Localize.Text("other_road") };
    }

    /// <summary>Or else the best times are those of another hero, or of the life before of one who is born again.</summary>
    static bool IsStrongest(DataPlayer hero) =>
        hero.Level >= (AchievementManager.GetLevelMaxRebirth() > 0 ? UtilityGame.MAX_HERO_LEVEL : Hub.GetLevelMaxSlot());

    static float Slowness(StageOnOffer stage) =>
        (float)Seconds(Won(stage).bestTime) / MapLevelManager.Instance.GetDataStageRaw(stage.Map, stage.Stage).time3Star;

    static int Seconds(Vector2 time) => UtilityGame.ConvertSecond(time.X, time.Y);

    static MapDataState Won(StageOnOffer stage) => MapLevelManager.Instance.GetDataStage(stage.Difficulty, stage.Map, stage.Stage)!;
}
