namespace Game;

/// <summary>
/// The days around the present one. A clock that is wrong for a while leads to another day, and back: each is found as it was left,
/// so that none is lost and none comes twice.
/// </summary>
public sealed class Diary
{
    const int Most = 8;

    /// <summary>The day whose turns and gifts are in use.</summary>
    public string day = "";

    /// <summary>The day before, the one before the last leap, and those to which a clock ran ahead.</summary>
    public List<DayPage> pages = [];

    public static string NameOf(DateTime day) => $"{day:yyyyMMdd}";

    /// <summary>Puts the present day aside.</summary>
    public void Close(DateTime today)
    {
        if (day == "") return;
        var (next, isLeap) = (NameOf(today), string.CompareOrdinal(day, NameOf(today.AddDays(-1))) < 0);
        pages.RemoveAll(page => page.day == day
            || (isLeap || !page.isBeforeLeap) && string.CompareOrdinal(page.day, day) < 0 && string.CompareOrdinal(page.day, next) < 0);
        pages.Add(DayPage.Of(day));
        pages[^1].isBeforeLeap = isLeap;
        if (pages.Count > Most) pages.RemoveAt(0);
    }

    /// <summary>False for a day that wasn't there before.</summary>
    public bool Open(string today)
    {
        day = today;
        if (pages.Find(page => page.day == today) is not { } known) return false;
        pages.Remove(known);
        known.Open();
        return true;
    }
}
