/*
 * Fills each row with a save that had to make room; a row's BringBack hands its save to the card,
 * which closes and passes it to SaveCloudManager.
 */
namespace Game;

/// <summary>Lists the saves that had to make room, to go back to one of them.</summary>
public sealed class HeroesBeforeCard : BasePopup
{
    public RowList rows = null!;

    public override void Open(Action? callbackClose = null)
    {
        var saves = HeroesBefore.Now.saves;
        // Entries run from 1 - Count to 0: of three saves, entry 0 shows saves[0], the latest, and
        // -2 shows saves[2].
        rows.Fill = (row, _, entry) => row.Get<SetAsideRow>()!.Show(saves[-entry]);
        rows.Range(1 - saves.Count, 0);
        rows.ToStart();
        rows.Reload();
        base.Open(callbackClose);
    }

    public void BringBack(SetAside save)
    {
        Close();
        SaveCloudManager.Instance.BringBack(save);
    }
}

public sealed class SetAsideRow : Component
{
    public HeroesBeforeCard card = null!;
    public HeroesOfSave heroes = null!;

    SetAside? save;

    public void Show(SetAside save)
    {
        this.save = save;
        var copy = save.Read();
        // Read gives null for a damaged copy, whose row is switched off.
        Object.On = copy != null;
        if (copy != null) heroes.Show(copy.Device, copy.Played);
    }

    public void BringBack() => card.BringBack(save!);
}
