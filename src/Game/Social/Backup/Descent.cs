using System.Security.Cryptography;

namespace Game;

/// <summary>
/// The way that the heroes of a save have come, from computer to computer. It travels with copies, and so tells whether one save holds
/// all that was done in another.
/// </summary>
public sealed class Descent
{
    /// <summary>Visits, which are some months.</summary>
    const int Longest = 100;

    public List<Visit> visits = [];

    /// <summary>The steps lead from one copy to the next.</summary>
    public sealed class Visit
    {
        public int id, steps;
    }

    [NonSerialized] bool hasBegun, isCopied;

    /// <summary>He has played on. Only the first change after a copy makes a difference.</summary>
    public void GoOn()
    {
        if (hasBegun && !isCopied) return;
        if (!hasBegun)
        {
            if (visits.Count == Longest) visits.RemoveAt(0);
            visits.Add(new() { id = RandomNumberGenerator.GetInt32(int.MaxValue) });
        }
        (hasBegun, isCopied) = (true, false);
        visits[^1].steps++;
    }

    public void Copied() => isCopied = true;

    /// <summary>Whether all that was done there was done here, too. Of saves from before nobody knows.</summary>
    public bool Holds(Descent other) =>
        other.visits is [.., var last] && visits.Exists(visit => visit.id == last.id && visit.steps >= last.steps);
}
