namespace Game;

/// <summary>Shows a chest that opens. What it held is the player's already.</summary>
public sealed class ControlUIOpenChest : RewardPanel
{
    const float Between = 0.12f, Large = 1.5f;

    public OpenChestAnimController openChest = null!;

    ItemGroup found = new();

    public override bool CanClose => openChest.openComplete;

    public void OpenChest(OpenBoxData box)
    {
        found = box.found;
        var chest = box.dataChest;
        Show(Localize.Text(chest.name), Localize.Text(chest.localize), new(), isKeepParent: true);
        openChest.Open(chest.id, box.isMultiChest);
    }

    /// <summary>The lid is open: they fly out.</summary>
    public void SpawnChest()
    {
        items.GenerateItems(found);
        items.Reveal(0, Between, found.allItem.Count == 1 ? Large : 1);
    }

    public override void Close()
    {
        if (IsOpened && CanClose) base.Close();
    }
}
