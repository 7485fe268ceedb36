using static Game.TypeResources;

namespace Game;

/// <summary>What is worth an evening once no star is missing anywhere.</summary>
static class LateGoal
{
    /// <summary>Where most is found of what his best recipe still needs; else the stage, as hard as he can win, where his best time is the weakest.</summary>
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

    /// <summary>Where he has just tried in vain he needn't try again at once.</summary>
    static StageOnOffer ForBestTime(List<StageOnOffer> stages)
    {
        var slowest = stages.MaxBy(stage => (stage.Difficulty, Won(stage).clearTime == Won(stage).bestTime, Slowness(stage)))!;
        return slowest with { Why = Localize.Text("beat_time", TimeText.Best(Won(slowest).bestTime)) };
    }

    static float Slowness(StageOnOffer stage) =>
        (float)Seconds(Won(stage).bestTime) / MapLevelManager.Instance.GetDataStageRaw(stage.Map, stage.Stage).time3Star;

    static int Seconds(Vector2 time) => UtilityGame.ConvertSecond(time.X, time.Y);

    static MapDataState Won(StageOnOffer stage) => MapLevelManager.Instance.GetDataStage(stage.Difficulty, stage.Map, stage.Stage)!;
}
