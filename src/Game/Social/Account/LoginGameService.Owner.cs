namespace Game;

/// <summary>Another player is signed in than the owner of these heroes.</summary>
public sealed partial class LoginGameService
{
    static string Owner => Names.AsWritten(Device.nameGoogle is { Length: > 0 } name ? name : Device.GetSocialId());

    /// <summary>Says whose heroes these are, and asks who is there.</summary>
    /// <param name="then">Runs once they belong to whoever is signed in.</param>
    public void AskForOwner(string notice, Action then) => PopupManager.Instance.OpenNotification(
        $"{notice}\n{Localize.Text("heroes_owner", Owner)}", actionClose: () => ReLogin(then));

    /// <summary>Whoever has lost his account can take his heroes along to the new one.</summary>
    void ReLogin(Action then)
    {
        Social.Logout();
        Login(() =>
        {
            if (Hub.IsCorrectAccount()) then();
            else PopupManager.Instance.OpenLossQuestion(Localize.Text("heroes_go_over", Names.AsWritten(Social.Player!.Name), Owner), () =>
            {
                TakeOver();
                then();
            });
        });
    }

    /// <summary>The copies of the last owner stay his: they have his numbers.</summary>
    void TakeOver()
    {
        var before = Device.GetHeroIds(DataCreatePlayer.Edition);
        CopySecret.Renew();
        SaveCloudManager.Instance.BeginAnew();
        Own();
        ServerManager.Instance.HandOver(before);
        SignIn();
    }
}
