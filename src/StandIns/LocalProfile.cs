using System.Security.Cryptography;
using Game;

namespace StandIns;

/// <summary>
/// Stands in for a games service. The player's name and best results lie in a file beside his save, and nothing leaves the machine.
/// His numbers stand in both save and file, so that either can be lost.
/// </summary>
public sealed class LocalProfile(string file) : IGamesService
{
    sealed class Profile
    {
        public string id = "", name = "", secret = "";
        public DayBook days = new();
    }

    const int IdDigits = 10;

    Profile? profile;

    static DataCreatePlayer Device => GameManager.Instance.dataCreatePlayer!;

    public GamesPlayer? Player => profile == null ? null : new(profile.id, profile.name, profile.secret);

    public string Note => Localize.Text("profile_is_local");

    /// <summary>Asks for the name once.</summary>
    public void Authenticate(bool mayAsk, Action<bool> answer)
    {
        profile = Find();
        if (profile != null || !mayAsk) answer(profile != null);
        else PopupManager.Instance.CloseWaiting(() =>
            PopupManager.Instance.GetPoup<ProfileNameCard>(PopupType.ProfileName)!.Ask(name => answer(name != "" && Begin(name))));
    }

    public void Logout()
    {
        if (profile == null) return;
        profile.days.CountAnew();
        Write(profile);
        profile = null;
    }

    bool Begin(string name)
    {
        var young = new Profile { id = RandomNumberGenerator.GetString("0123456789", IdDigits), name = name, secret = CopySecret.Own };
        if (!Write(young)) return false;
        profile = young;
        return true;
    }

    public void ReportScore(string leaderboard, long score)
    {
        if (profile == null) return;
        profile.days.Take(leaderboard, score);
        Write(profile);
    }

    /// <summary>Only says yes, as the game shows achievements itself.</summary>
    public void ReportProgress(string achievement, double progress, Action<bool> answer) => answer(profile != null);

    public void ShowLeaderboards() => PopupManager.Instance.GetPoup<BestDaysCard>(PopupType.BestDays)!.Show(profile?.days.best ?? []);

    /// <summary>Finds the profile of the save. A new save takes over the last profile.</summary>
    Profile? Find()
    {
        var last = Read(file);
        var id = Device.isLoggedGoogle && Device.idGoogle is { Length: > 0 } known ? known : last?.id;
        if (id == null || last?.id == id && last.secret != "") return last;
        // The results of another profile are kept for when its heroes come back.
        if (last != null && last.id != id) TryMove(file, $"{file}-{last.id}");
        var found = last?.id == id ? last : Read($"{file}-{id}") ?? new() { id = id, name = Device.nameGoogle ?? "" };
        found.secret = CopySecret.Own;
        Write(found);
        return found;
    }

    /// <summary>Reads a profile. A damaged file is set aside.</summary>
    static Profile? Read(string file)
    {
        try
        {
            if (!File.Exists(file)) return null;
            if (Records.TryRead<Profile>(File.ReadAllText(file), out var read) && read.id != "") return read;
            Log.Error("The profile is damaged: its number is taken from the save.");
            TryMove(file, $"{file}.damaged-{DateTime.Now:yyyyMMdd-HHmmss}");
        }
        catch (Exception error) when (IsRefusal(error)) { Complain(error); }
        return null;
    }

    static void TryMove(string file, string to)
    {
        try { File.Move(file, to, overwrite: true); }
        catch (Exception error) when (IsRefusal(error)) { Complain(error); }
    }

    bool Write(Profile profile)
    {
        try
        {
            WholeFile.Write(file, Records.Write(profile));
            return true;
        }
        catch (Exception error) when (IsRefusal(error))
        {
            Complain(error);
            return false;
        }
    }

    static bool IsRefusal(Exception error) => error is IOException or UnauthorizedAccessException;

    static void Complain(Exception error) => Log.Error($"The profile isn't to be had: {error.Message}");
}
