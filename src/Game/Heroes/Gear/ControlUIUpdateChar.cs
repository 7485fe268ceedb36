namespace Game;

/// <summary>The hero's gear. It grows a level at a time, or many at once.</summary>
public sealed partial class ControlUIUpdateChar : AnimatorPanel
{
    public List<TypeUIUpdateChar> rows = [];
    public Focus focus = null!;

    /// <summary>Leads back.</summary>
    public Button close = null!;

    TypeUIUpdateChar chosen = null!;

    static Dictionary<EquipmentType, EquipmentStat> Gear => MainMenuController.Instance.EquipmentStatDict;

    protected override void OnCreated()
    {
        foreach (var row in rows)
        {
            Gear[row.equipmentType].updateUI.Add(row.UpdateUI);
            row.UpdateUI(Gear[row.equipmentType]);
        }
        this.When(EventID.LevelUp, () =>
        {
            rows.ForEach(row => row.CheckLevel());
            // The slider reaches farther now.
            if (fastUpgrade.On) OnSliderFastUpdateChange();
        });
        chosen = rows[0];
    }

    /// <summary>Begins with what lags behind most of all that can be paid now.</summary>
    protected override void OnOpen()
    {
        OnCloseFastUpgrade();
        Choose(rows.FindAll(row => row.Item.CanUpdate()).DefaultIfEmpty(rows[0]).MinBy(row => row.Item.LevelEquip.Lv)!);
        GoOn();
    }

    /// <summary>Enter raises the same piece on and on, for gold. Gems are another matter.</summary>
    void GoOn() => Focus.GoTo(chosen.FreeButton ?? close);

    /// <summary>The hero himself shows that he is stronger.</summary>
    static void Celebrate(TypeUIUpdateChar row)
    {
        row.Flash();
        MainMenuController.Instance.ShowStronger();
    }

    void Choose(TypeUIUpdateChar row)
    {
        chosen.chosen.On = false;
        chosen = row;
        chosen.chosen.On = true;
    }

    /// <summary>Whoever is led to another row chooses it.</summary>
    protected override void OnFrameLate(float dt)
    {
        if (!fastUpgrade.On && focus.Target?.Object.Parent?.Get<TypeUIUpdateChar>() is { } row && row != chosen) Choose(row);
    }

    /// <summary>Who can't pay hears where to get more.</summary>
    public void OnClickUpgrade(TypeUIUpdateChar row)
    {
        OnCloseFastUpgrade();
        Choose(row);
        if (!row.Item.Grow()) return;
        Celebrate(row);
        GoOn();
    }

    /// <summary>For presents, and for developers.</summary>
    public void SetLevel(int level)
    {
        foreach (var item in Gear.Values) item.LevelEquip.SetLevel(level);
    }

    /// <summary>As players see it, from 1.</summary>
    [Command("sets the level of a piece of gear")]
    public void ChestLevel(EquipmentType type, int level)
    {
        if (GameManager.Instance.isTest && Gear.TryGetValue(type, out var item)) item.LevelEquip.SetLevel(level - 1);
    }
}
