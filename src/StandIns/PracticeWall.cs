using Game;

namespace StandIns;

/// <summary>Stands in for an offerwall. Only testers find it; it asks for nothing, and pays five gems each time.</summary>
public sealed class PracticeWall : IOfferwall
{
    const int Credits = 5;

    int credits, totalCredits;

    public bool Ready => GameManager.Instance.isTest;

    public void Show(string place, Action closed)
    {
        Log.Info($"The offerwall was opened from {place}.");
        var popups = PopupManager.Instance;
        popups.OpenNotification(Localize.Text("free_gems"), Localize.Text("practice_wall", Credits), () =>
        {
            credits += Credits;
            totalCredits += Credits;
            closed();
        });
    }

    public void AskCredits(Action<int, int> told, Action<string> failed)
    {
        if (!Ready) return;
        var news = credits;
        credits = 0;
        told(news, totalCredits);
    }
}
