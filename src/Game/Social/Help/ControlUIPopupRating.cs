namespace Game;

/// <summary>Asks how the player likes the game. Five stars lead to its page in the store.</summary>
public sealed class ControlUIPopupRating : AnimatorPanel
{
    const int None = -1;

    public List<RatingElement> ratings = [];
    public Button send = null!;
    int index;

    public void ChooseStar(RatingElement chosen) => Show(ratings.IndexOf(chosen));

    /// <summary>The player hasn't said anything yet.</summary>
    protected override void OnOpen() => Show(None);

    void Show(int chosen)
    {
        index = chosen;
        send.On = chosen != None;
        for (var i = 0; i < ratings.Count; i++) ratings[i].star.On = i <= chosen;
    }

    public void SendStar()
    {
        Close();
        if (index < ratings.Count - 1)
        {
            PopupManager.Instance.OpenNotification(Localize.Text("rating_sorry"), isYesNo: false);
            return;
        }
        Preferences.Set(UtilityGame.RatedGame, UtilityGame.TRUE);
        FBManager.Instance.OpenMarket();
    }
}

public sealed class RatingElement : Component
{
    public ControlUIPopupRating rating = null!;

    /// <summary>The lit star.</summary>
    public SceneObject star = null!;

    public void ChooseStar() => rating.ChooseStar(this);
}
