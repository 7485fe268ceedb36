using static Game.TypeResources;

namespace Game;

/// <summary>What is worth an evening once no star is missing.</summary>
static class LateGoal
{
    static ResourcesUtil Ledger => ResourcesUtil.Instance;

    /// <summary>Where most is found of what his best recipe still needs; else the stage where his best time is the weakest.</summary>
    public static StageOnOffer Among(List<StageOnOffer> stages) => ForNextJewel(stages) ?? ForBestTime(stages);

    static StageOnOffer? ForNextJewel(List<StageOnOffer> stages)
    {
        if (Ledger.Inventory.isFullMaterial) return null;
        var lacking =
            from recipe in Ledger.GetItems(Recipes)
            where ItemInventoryUI.IsKnown(Recipes, recipe.idItem)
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

    static StageOnOffer ForBestTime(List<StageOnOffer> stages)
    {
        var slowest = stages.MaxBy(stage => (float)BestTime(stage) / MapLevelManager.Instance.GetDataStageRaw(stage.Map, stage.Stage).time3Star)!;
        return slowest with { Why = Localize.Text("beat_time", TimeText.Best(BestTime(slowest))) };
    }

    static int BestTime(StageOnOffer stage) =>
        MapLevelManager.Instance.GetDataStage(stage.Difficulty, stage.Map, stage.Stage) is { } won
            ? UtilityGame.ConvertSecond(won.bestTime.X, won.bestTime.Y) : 0;
}
