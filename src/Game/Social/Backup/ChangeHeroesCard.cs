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
        card.here.Show(Hub.dataCreatePlayer!, Hub.dataAccount!.Of<LastPlayed>());
        card.there.Show(copy.Device, copy.Played);
        card.question.Text = question;
        card.newer.On = IsNewer(copy);
        (card.yes, card.no) = (yes, no);
        // Those here may make room as soon as he says yes.
        ServerManager.Instance.NoteStandings(static () => { });
        card.Open();
    }

    /// <summary>The times only decide where each has something that the other lacks, as clocks can be wrong.</summary>
    static bool IsNewer(SavedCopy copy)
    {
        var (own, played) = (Hub.dataAccount!.Of<Descent>(), Hub.dataAccount.Of<LastPlayed>());
        var holdsOwn = copy.Descent.Holds(own);
        return holdsOwn == own.Holds(copy.Descent)
            ? (copy.Played.Time, copy.Played.Saved).CompareTo((played.Time, played.Saved)) > 0
            : holdsOwn;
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

/// <summary>Whose heroes a save holds, what is in their purse, and when they were last played and saved.</summary>
public sealed class HeroesOfSave : Component
{
    public Label owner = null!, heroes = null!, purse = null!, played = null!;

    /// <summary>Left out where there is no room for it.</summary>
    public Label? saved;
    public string between = "\n";

    public void Show(DataCreatePlayer device, LastPlayed last)
    {
        owner.Text = device.nameGoogle ?? "";
        heroes.Text = SavedCopy.NamesOf(device, between);
        purse.Text = string.Join("   ", Amount(TypeResourcesValue.Gold), Amount(TypeResourcesValue.Soul));
        played.Text = When("last_played", last.Time);
        saved?.Text = When("last_saved", last.Saved);

        string Amount(TypeResourcesValue currency) =>
            Currencies.Amount(currency, device.Inventory.resources.Find(held => held.idItem == (int)currency)?.value ?? 0);
    }

    /// <param name="time">In UTC; `default` when nobody knows.</param>
    static string When(string text, DateTime time) => time == default ? "" : Localize.Text(text, TimeText.DayAndHour(time));
}
