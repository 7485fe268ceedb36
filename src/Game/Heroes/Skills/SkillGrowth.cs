using System.Text.RegularExpressions;

namespace Game;

/// <summary>Says what a skill does one level higher, and beside each value that changes what it is now.</summary>
static partial class SkillGrowth
{
    const string Pale = "[A9C4F5]", Better = "[9DF27A]", End = "[-]", Between = "   ", Becomes = "\u00a0→\u00a0";

    /// <summary>Keeps a value in one line beside others. One alone may be a whole sentence.</summary>
    const char Firm = '\u00a0';

    public static string Text(SkillPlayer skill)
    {
        var (text, values) = Lines(skill, skill.Level.LevelNext);
        var known = skill.Level.Lv > 0 ? Lines(skill, skill.Level.Lv).Values : [];
        var blank = values.Length > 1 ? Firm : ' ';
        var changes = values.Select(value => Change(Array.Find(known, old => Name(old) == Name(value)) ?? value, value).Replace(' ', blank));
        return $"{text}\n{Pale}{string.Join(Between, changes)}{End}";
    }

    public static string WhatItDoes(SkillPlayer skill) => Lines(skill, skill.Level.LevelNext).Text;

    static (string Text, string[] Values) Lines(SkillPlayer skill, int level) =>
        skill.SkillBase is { } design
            && ObjectDataManager.Instance.GetDescription(design, level, skill.IsLock)?.Split('\n') is [var text, .. var values]
            ? (text, values)
            : ("", []);

    /// <summary>A line without its numbers.</summary>
    static string Name(string line) => string.Concat(line.Where(letter => !char.IsAsciiDigit(letter) && letter is not ('.' or ',')));

    /// <summary>Not every language has blanks between its words: only the numbers tell what changes.</summary>
    static string Change(string old, string now)
    {
        var before = Amount().Matches(old);
        var next = 0;
        return Amount().Replace(now, after =>
        {
            var was = before[next++].Value;
            return was == after.Value ? was : was + Becomes + Better + after + End;
        });
    }

    [GeneratedRegex(@"[+-]?%?\d+([.,]\d+)*(\s?%)?")]
    private static partial Regex Amount();
}
