namespace Game;

/// <summary>The hero's gear. It grows a level at a time, or many at once.</summary>
public sealed partial class ControlUIUpdateChar : AnimatorPanel
{
    public List<TypeUIUpdateChar> rows = [];
    public Focus focus = null!;

    /// <summary>Leads back.</summary>
    public Button close = null!;

    TypeUIUpdateChar chosen = null!;

    /// <summary>How often the player has raised the chosen piece by a level.</summary>
    int presses;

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
            rows.ForEach(row => row.OnLevelHeroChange());
            hint.Text = Hint;
            // The slider reaches farther now.
            if (fastUpgrade.On) OnSliderFastUpdateChange();
        });
        chosen = rows[0];
    }

    /// <summary>Chooses the lowest piece of all that can be raised now.</summary>
    protected override void OnOpen()
    {
        OnCloseFastUpgrade();
        Choose(rows.FindAll(row => row.Item.CanUpdate()).DefaultIfEmpty(rows[0]).MinBy(row => row.Item.LevelEquip.Lv)!);
        GoOn();
    }

    /// <summary>
    /// Enter goes on raising the chosen piece, and then the lowest other one. What costs gems never waits under the keys. A single press is
    /// followed at once by the next piece's; after several a quick one may still mean the last piece.
    /// </summary>
    void GoOn()
    {
        hint.Text = Hint;
        if (chosen.FreeButton == null && rows.FindAll(row => row.FreeButton != null).MinBy(row => row.Item.LevelEquip.Lv) is { } next)
        {
            Action<Button> lead = presses == 1 ? Focus.GoTo : Focus.GoOnTo;
            Choose(next);
            lead(next.FreeButton!);
        }
        else Focus.GoTo(chosen.FreeButton ?? close);
    }

    /// <summary>Why a piece can't grow, if one can't.</summary>
    string Hint
    {
        get
        {
            var growing = rows.FindAll(static row => row.Item.LevelEquip.Lv < UtilityGame.MAX_EQUIPMENT_LEVEL);
            return growing.Count == 0 ? Localize.Text("gear_best")
                : growing.Exists(static row => !row.Item.IsAllowed) ? Localize.Text("gear_grows")
                : !growing.Exists(static row => row.FreeButton != null) && Lack(growing.Min(static row => row.txtPriceGold.amount)) is { } lack ? lack
                : Localize.Text("gear_many");
        }
    }

    /// <summary>Nothing for who has enough gold.</summary>
    static string? Lack(long price) => Ledger.Has(TypeResourcesValue.Gold, price)
        ? null
        : Localize.Text("you_lack", Currencies.Amount(TypeResourcesValue.Gold, price - Ledger.GetResourceGold));

    /// <summary>The hero himself shows that he is stronger, and cheers when it is a new piece.</summary>
    void Celebrate(TypeUIUpdateChar row, int before)
    {
        row.Flash();
        MainMenuController.Instance.ShowStronger();
        if (!row.Item.IsNewSince(before)) return;
        MainMenuController.Instance.ShowNewPiece();
        SoundManager.Instance.PlayAudioSE(TypeSoundSE.TutorialComplete);
        hint.Text = Localize.Text("gear_new_piece");
    }

    void Choose(TypeUIUpdateChar row)
    {
        chosen.chosen.On = false;
        chosen = row;
        chosen.chosen.On = true;
        presses = 0;
    }

    /// <summary>Keys that come to another row choose it.</summary>
    protected override void OnFrameLate(float dt)
    {
        if (!fastUpgrade.On && focus.Target?.Object.Above<TypeUIUpdateChar>() is { } row && row != chosen) Choose(row);
    }

    /// <summary>A player who can't pay is offered what he lacks.</summary>
    public void OnClickUpgrade(TypeUIUpdateChar row, Func<EquipmentStat, bool> grow)
    {
        OnCloseFastUpgrade();
        if (row != chosen) Choose(row);
        var before = row.Item.LevelEquip.Lv;
        if (!grow(row.Item)) return;
        presses++;
        GoOn();
        Celebrate(row, before);
    }

    /// <summary>For presents, and for developers.</summary>
    public void SetLevel(int level)
    {
        foreach (var item in Gear.Values) item.LevelEquip.SetLevel(level);
    }

    /// <summary>As players see it, from 1.</summary>
    [TesterCommand("sets the level of a piece of gear")]
    public void ChestLevel(EquipmentType type, int level)
    {
        if (Gear.TryGetValue(type, out var item)) item.LevelEquip.SetLevel(level - 1);
    }
}
