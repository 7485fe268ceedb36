/*
 * Keeps one player's profile in memory and as text in a file; a null profile means that nobody is
 * signed in. Authenticate fills it, from the file or by asking for a name and calling Begin, and
 * has to come before scores and progress, which are dropped without a profile. Reported results
 * change the memory first, and then Write stores the whole profile again, so after a failed write
 * they last only for this run unless a later write succeeds.
 */
using System.Globalization;
using System.Security.Cryptography;
using Game;

namespace Desktop;

/// <summary>
/// Stands in for a games service: the player's name and his best results lie in a file beside his save, and nothing leaves the machine.
/// </summary>
sealed class LocalProfile(string file) : IGamesService
{
    sealed class Profile
    {
        public string id = "", name = "";
        public List<BestDay> days = [];
        public Dictionary<string, double> achievements = [];
    }

    const int IdDigits = 10;

    Profile? profile;

    public GamesPlayer? Player => profile == null ? null : new(profile.id, profile.name);

    public string Note => Localize.GetLocalizedString("profile_is_local");

    /// <summary>The name is asked for once.</summary>
    public void Authenticate(bool mayAsk, Action<bool> answer)
    {
        profile = Read();
        // Without mayAsk a missing profile is answered with false at once. Otherwise the answer
        // comes later from the card, and an empty name or a failed write makes it false.
        if (profile != null || !mayAsk) answer(profile != null);
        else PopupManager.Instance.CloseWaiting(() =>
            PopupManager.Instance.GetPoup<ProfileNameCard>(PopupType.ProfileName)!.Ask(name => answer(name != "" && Begin(name))));
    }

    /// <summary>Who comes from another computer names his number there: his copies are kept under it.</summary>
    bool Begin(string name)
    {
        // Exactly ten ASCII digits count as a number: "0123456789" becomes the id, while
        // "012345678" is taken as a name and gets a random id.
        var isNumber = name.Length == IdDigits && name.All(char.IsAsciiDigit);
        Profile young = isNumber
            ? new() { id = name, name = ProfileNameCard.HeroName }
            : new() { id = RandomNumberGenerator.GetString("0123456789", IdDigits), name = name };
        // Written before it is taken over, so a failed write leaves nobody signed in.
        if (!Write(young)) return false;
        profile = young;
        return true;
    }

    /// <summary>A day keeps its best.</summary>
    public void ReportScore(string leaderboard, long score)
    {
        // Compares with all days of this board: after 50 on Monday, 40 on Tuesday is dropped,
        // while 60 is added and Monday's 50 stays.
        if (profile == null || profile.days.Exists(best => best.leaderboard == leaderboard && best.score >= score)) return;
        var today = Clock.Local.ToString("yyyy-MM-dd", CultureInfo.InvariantCulture);
        // Whatever today holds for this board is lower than the new score by now, so it can go.
        profile.days.RemoveAll(best => best.leaderboard == leaderboard && best.day == today);
        profile.days.Add(new() { leaderboard = leaderboard, day = today, score = score });
        Write(profile);
    }

    public void ReportProgress(string achievement, double progress, Action<bool> answer)
    {
        if (profile == null)
        {
            answer(false);
            return;
        }
        profile.achievements[achievement] = progress;
        answer(Write(profile));
    }

    public void ShowLeaderboards() => PopupManager.Instance.GetPoup<BestDaysCard>(PopupType.BestDays)!.Show(profile?.days ?? []);

    Profile? Read()
    {
        try
        {
            if (!File.Exists(file)) return null;
            // A profile without an id counts as damaged, too. Authenticate then treats the player
            // as new.
            if (Records.TryRead<Profile>(File.ReadAllText(file), out var read) && read.id != "") return read;
            Log.Error("The profile can't be read: its file is damaged.");
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException) { Complain(error); }
        return null;
    }

    /// <summary>The old one stays until the new one is whole.</summary>
    bool Write(Profile profile)
    {
        try
        {
            var next = file + ".next";
            File.WriteAllText(next, Records.Write(profile));
            File.Move(next, file, overwrite: true);
            return true;
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            Complain(error);
            return false;
        }
    }

    static void Complain(Exception error) => Log.Error($"The profile isn't to be had: {error.Message}");
}
