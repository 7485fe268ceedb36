namespace Game;

/// <summary>Lets testers press a row, and tells them whom it is about. Players can't, nor do they reach it by keys.</summary>
public sealed class TesterNote : Component
{
    string name = "", id = "";

    TapArea Area => field ??= Get<TapArea>()!;

    protected override void OnCreated() => Area.Tapped.Add(this, () => Tell(name, id));

    public void Know(string name, string id)
    {
        (this.name, this.id) = (name, id);
        Area.On = Hub.isTest && id != "";
    }

    /// <summary>The log keeps it to be copied.</summary>
    public static void Tell(string name, string id)
    {
        if (!Hub.isTest) return;
        var told = $"{name}: {id}";
        Log.Info(told);
        Application.Current.Host.Toast(told);
    }
}
