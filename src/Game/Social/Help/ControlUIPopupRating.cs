namespace Game;

/// <summary>Asks how the player likes the game. Five stars lead to its page in the store.</summary>
public sealed class ControlUIPopupRating : AnimatorPanel
{
    sealed class LastChoice
    {
        public int Index;
    }

    /// <summary>The last star that is lit. The window begins with the first one, and keeps the player's choice until the game ends.</summary>
    static ref int index => ref Application.State<LastChoice>().Index;

    public List<RatingElement> ratings = [];

    public void ChooseStar(RatingElement chosen)
    {
        index = ratings.IndexOf(chosen);
        Light();
    }

    protected override void OnOpen() => Light();

    void Light()
    {
        for (var i = 0; i < ratings.Count; i++) ratings[i].star.On = i <= index;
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
