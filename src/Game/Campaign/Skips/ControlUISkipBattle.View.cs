namespace Game;

public sealed partial class ControlUISkipBattle
{
    const float RiseTime = 0.5f;

    /// <summary>How far what was won flies up, and where what was paid begins: beside what is left.</summary>
    static readonly Vector3 Up = new(0, 70, 0), BesideStamina = new(62, 0, 0), BesideTickets = new(-104, 0, 0);

    /// <summary>What one skip brings: as much as the last win, and the stage's own prize.</summary>
    public Label txtGold = null!, txtGoldB = null!, txtEXP = null!, txtEXPB = null!;

    /// <summary>How long the last fight took, and the best one.</summary>
    public Label txtTime = null!, txtTimeB = null!;

    public Label txtTitle = null!, txtLevel = null!, txtStamina = null!;
    public Bar silderEXP = null!;
    public Button btnSkip1 = null!, btnSkip10 = null!, btnClose = null!;

    /// <summary>Skips used today, and those allowed.</summary>
    public Label textSkip = null!;

    /// <summary>Tickets that are left.</summary>
    public Label txtTickets = null!;

    public LootCells loot = null!;

    /// <summary>Says what the place for the loot is for, while it is empty.</summary>
    public SceneObject nothing = null!;

    void ShowStage()
    {
        txtTitle.Text = StageNames.Full(typeMap, mapId, stageId);
        (txtTime.Text, txtTimeB.Text) = (Minutes(stage.dataMap.clearTime), Minutes(stage.dataMap.bestTime));
        (txtGold.Text, txtGoldB.Text) = (More(stage.gold), More(stage.goldBonus));
        (txtEXP.Text, txtEXPB.Text) = (More(stage.exp), More(stage.expBonus));
        txtStamina.Text = $"{stage.mapLevel.stamina}";
    }

    static string Minutes(Vector2 time) => $"{(int)time.X:D2}:{(int)time.Y:D2}";

    static string More(int amount) => $"+{UtilityGame.ConvertKMT(amount)}";

    void ShowFound() => nothing.On = !loot.Show(resourceAccessory);

    void ShowHero() => (txtLevel.Text, silderEXP.Value) = ($"{Hub.HeroLv.UILevel}", Hub.HeroLv.GetPercentExp());

    public void UpdateInfoSkip()
    {
        (btnSkip1.On, btnSkip10.On) = (stage.IsAllowed(1), stage.IsAllowed(Many));
        textSkip.Object.Parent!.On = !stage.mapLevel.CheckSkipUnlimited();
        textSkip.Text = $"{stage.dataMap.skipState}/{stage.maxSkip}";
        txtTickets.Text = UtilityGame.ConvertKMT(Ledger.GetResource(TypeResources.Resources)!.GetValue((int)TypeResourcesValue.Skip));
    }

    void UpdateEffect(int value)
    {
        foreach (var label in (Label[])[txtGold, txtGoldB]) ClaimEffect(label, value > 1 ? $"{label.Text}0" : label.Text, Vector3.Zero, Up);
        ClaimEffect(txtStamina, Paid(TypeResourcesValue.Stamina, stage.mapLevel.stamina * value), BesideStamina, Up / 4);
        ClaimEffect(txtTickets, Paid(TypeResourcesValue.Skip, value), BesideTickets, Up / 4);
    }

    static string Paid(TypeResourcesValue currency, int amount) => $"-{Currencies.Amount(currency, amount)}";

    /// <summary>A copy of the number flies off.</summary>
    void ClaimEffect(Label label, string text, Vector3 from, Vector3 way)
    {
        var copy = SceneObject.Make(label, panel.anim!.Object);
        copy.Object.ScenePlace = label.Object.ScenePlace;
        copy.Object.Place += from;
        copy.Text = text;
        Glide.Together(
            Glide.Move(copy.Object, copy.Object.Place + way, RiseTime),
            Glide.Fade(copy, 0, RiseTime / 2).Delay(RiseTime / 2)).Then(copy.Object.Destroy);
    }
}
