namespace Game;

/// <summary>The player's points in the fiddler's event, and what he has taken for them.</summary>
[Short("s=score i=idPack c=numberChangeList ml=maxScoreList te=timeEvent")]
public sealed class UserDataEventAmazing : EventRecord
{
    public int score;
    /// <summary>How often each reward was taken.</summary>
    public List<ValueObject> numberChangeList = [];
    /// <summary>Today's points for each kind of deed.</summary>
    public List<ValueObject> maxScoreList = [];
    public int idPack;

    public void EarnScore(TypeAmazingEvent type, long value)
    {
        if (Encore.Rules.Find(rule => rule.id == type) is not { amount: >= 1 } rule) return;
        var (today, before) = (Entry(maxScoreList, (int)type), score);
        for (; value > 0 && (rule.max < 1 || today.value < rule.max); value--)
        {
            var points = rule.max < 1 ? rule.Draw() : Math.Min(rule.Draw(), rule.max - today.value);
            score = ValueChecking.CheckedAdd(score, points);
            today.value = ValueChecking.CheckedAdd(today.value, points);
        }
        if (type != TypeAmazingEvent.Online) BaseTracking.Instance.firebase.LogEarnPointEvent(LimitedEventType.EventAmazing, score - before, $"{type}", "0");
    }

    /// <summary>`money` is in the player's currency. Each whole dollar earns points.</summary>
    public void AddMoney(float money) =>
        EarnScore(TypeAmazingEvent.Iap, (long)Math.Round(money / ObjectDataHelper.GetValuePriceLocal(1)));

    public void OnChange(int id, int price)
    {
        score -= price;
        Entry(numberChangeList, id).value++;
    }

    public int GetValueListChangeList(int id) => numberChangeList.Find(entry => entry.id == id)?.value ?? 0;

    static ValueObject Entry(List<ValueObject> list, int id)
    {
        if (list.Find(entry => entry.id == id) is { } known) return known;
        list.Add(new(id, 0));
        return list[^1];
    }
}
