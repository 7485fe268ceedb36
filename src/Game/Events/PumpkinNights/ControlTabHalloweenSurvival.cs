namespace Game;

/// <summary>Says what monsters in survival may drop during the feast, and how often. There is nothing to claim here.</summary>
public sealed class ControlTabHalloweenSurvival : Component
{
    public Label rule = null!;
    public UIShowItemsData items = null!;

    protected override void OnShown()
    {
        if (DynamicDataLoader.Instance.EventData.rateSurvivalHalloween is not { } find) return;
        rule.Text = Localize.Text("halloween_find", NumberText.Percent(find.rate));
        var inside = ObjectDataManager.Instance.accessoriesData.ChestItemRateData.Find(chest => chest.id == find.id)?.itemAndRate ?? [];
        items.actionFill = (icon, place) =>
            icon.txtName.Text = NumberText.Percent(inside[place].rate - (place > 0 ? inside[place - 1].rate : 0));
        items.GenerateItems(new() { allItem = inside.ConvertAll(static drop => drop.itemRange.GetValueGrowUp(0)) });
    }

    public void Play() => QuestWay.ToSurvival();
}
