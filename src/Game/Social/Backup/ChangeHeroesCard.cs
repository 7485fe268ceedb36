namespace Game;

/// <summary>Shows the heroes of two saves, and asks whether those here make room. Enter says no.</summary>
public sealed class ChangeHeroesCard : BasePopup
{
    public HeroesOfSave here = null!, there = null!;

    public Label question = null!;

    /// <summary>Shown when the others were played after those here.</summary>
    public SceneObject newer = null!;

    Action? yes, no;

    public static void Ask(string question, SavedCopy copy, Action yes, Action? no = null)
    {
        var card = PopupManager.Instance.GetPoup<ChangeHeroesCard>(PopupType.ChangeHeroes)!;
        var played = Hub.dataAccount!.Of<LastPlayed>().Time;
        card.here.Show(Hub.dataCreatePlayer!, played);
        card.there.Show(copy.Device, copy.Played);
        card.question.Text = question;
        card.newer.On = copy.Played > played;
        (card.yes, card.no) = (yes, no);
        card.Open();
    }

    public void Agree() => End(yes);

    public override void Close(bool isImidiate = false)
    {
        if (IsOpen) End(no);
    }

    void End(Action? answer)
    {
        base.Close();
        yes = no = null;
        answer?.Invoke();
    }
}

/// <summary>Whose heroes a save holds, and when they were last played.</summary>
public sealed class HeroesOfSave : Component
{
    public Label owner = null!, heroes = null!, played = null!;
    public string between = "\n";

    /// <param name="last">In UTC; `default` when nobody knows.</param>
    public void Show(DataCreatePlayer device, DateTime last)
    {
        owner.Text = device.nameGoogle ?? "";
        heroes.Text = SavedCopy.NamesOf(device, between);
        played.Text = last == default ? "" : Localize.Text("last_played", TimeText.DayAndHour(last));
    }
}
