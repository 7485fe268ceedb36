namespace Game;

/// <summary>Lists the saves that had to make room, to go back to one of them.</summary>
public sealed class HeroesBeforeCard : BasePopup
{
    public List<SetAsideRow> rows = [];

    public override void Open(Action? callbackClose = null)
    {
        var saves = HeroesBefore.Now.saves;
        for (var i = 0; i < rows.Count; i++) rows[i].Show(saves.ElementAtOrDefault(i));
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

    public void Show(SetAside? save)
    {
        this.save = save;
        var copy = save?.Read();
        Object.On = copy != null;
        if (copy != null) heroes.Show(copy.Device, copy.Played);
    }

    public void BringBack() => card.BringBack(save!);
}
