namespace Game;

/// <summary>Fetches a copy from another computer. The player types the two numbers of his profile there.</summary>
public sealed class FetchCopyCard : BasePopup
{
    public TextBox number = null!, secret = null!;

    public Button fetch = null!;

    /// <summary>The folder of the copies, where they are files.</summary>
    public SceneObject places = null!;
    public Label place = null!;

    /// <summary>What the player has to do.</summary>
    public Label says = null!;

    public override void Open(Action? callbackClose = null)
    {
        base.Open(callbackClose);
        number.Value = secret.Value = "";
        number.Focus();
        ShowPlace();
        if (!Hub.dataCreatePlayer!.isLoggedGoogle) SocialManager.Instance.Login(mayAsk: false, Remember);
    }

    /// <summary>Fills in the numbers that this computer still knows, for players who have lost their save.</summary>
    void Remember(bool isKnown)
    {
        if (!isKnown || SocialManager.Instance.Player is not { } player) return;
        (number.Value, secret.Value) = (DataCreatePlayer.SocialId(player.Id), player.Secret);
        Focus.GoTo(fetch);
    }

    void ShowPlace()
    {
        places.On = TravelFolder.Now != "";
        place.Text = TravelFolder.Shown;
        says.Text = Localize.Text(places.On ? "fetch_copy_from_folder" : "fetch_copy_says");
    }

    public void ChooseFolder() => TravelFolder.Choose(() =>
    {
        ShowPlace();
        Focus.GoTo(fetch);
    });

    public void GoOn()
    {
        if (number.Value == "") number.Focus();
        else secret.Focus();
    }

    public void Fetch()
    {
        if (CopySecret.Tidy(number.Value) is { Length: > 0 } profile && CopySecret.Tidy(secret.Value) is { Length: > 0 } key)
            // As the profile there shows it: that of the paid edition begins with a small letter.
            SaveCloudManager.Instance.Fetch(new(profile.Replace('B', 'b'), key), found: () => Close());
        else GoOn();
    }
}
