using System.Globalization;

namespace Game;

/// A skill as designed.
[Asset]
public class Skill
{
    /// The number under which its texts are found.
    [field: Column("id")] public int Id { get; private set; }
    [field: Column("typeName")] public SkillTypeName TypeName { get; private set; }
    [field: Column("type")] public SkillType Type { get; private set; }
    [field: Column("icon")] public string SpriteName { get; private set; } = "";
    [field: Column("name")] string PlainName { get; set; } = "";
    [field: Column("description")] string DescriptionKey { get; set; } = "";

    /// The text under its number, else the plain name.
    public string Name => Localize.GetLocalizedString($"skill_name_pre_{TextNumber}") is { Length: > 0 } name ? name : PlainName;

    public string Description => Localize.GetLocalizedString(DescriptionKey != "" ? DescriptionKey : $"skill_description_pre_{TextNumber}");

    /// By skill level.
    public List<DataSkillLevel> DataLevel { get; internal set; } = [];

    /// Four ultimates have texts of their own, not under a number.
    int TextNumber => Id is 20 or 27 or 34 or 41 ? 0 : Id;

    /// The value of a passive skill as text.
    public static string GetInfoEnumPass(DataSkillLevel row, bool isPercent) =>
        row.enumPassive > 0 ? Text(isPercent ? Percent(row.enumPassive) : row.enumPassive)
        : row.enumPassivePer > 0 ? Text(Percent(row.enumPassivePer))
        : "";

    /// A share as it is read: without rounding, some would end in 0.0000001.
    internal static float Percent(float share) => MathF.Round(share * 100, 2);

    static string Text(float number) => number.ToString(CultureInfo.InvariantCulture);
}

/// Changes what the hero is worth, as long as it is learned.
[Asset]
public sealed class SkillPassive : Skill;

/// Is cast in battle.
[Asset]
public sealed class SkillActive : Skill
{
    /// Its own hits throw monsters down.
    [field: Column("isFallAll")] public bool IsFallAll { get; private set; }
    /// One clip of the hero; else one to start with, one that loops, and one to finish.
    [field: Column("isAnimChar")] public bool IsAnimChar { get; private set; }
    [field: Column("isUseSpeed")] public bool IsUseSpeed { get; private set; }
    [field: Column("isUseGhost")] public bool IsUseGhost { get; private set; }
    [field: Column("isAttackInAir")] public bool IsAttackInAir { get; private set; }
    [field: Column("ghostColor")] public Colour GhostColor { get; private set; }
    /// Sends out an object instead of playing a clip.
    [field: Column("isUseObj")] public bool IsUseObj { get; private set; }
    /// Which of the hero's skill objects.
    [field: Column("objectId")] public int ObjectId { get; private set; }
    /// The only clip, or the one that finishes.
    [field: Column("nameAnimChar")] public string NameAnimChar { get; private set; } = "";
    [field: Column("nameAnimCharStart")] public string NameAnimCharStart { get; private set; } = "";
    [field: Column("nameAnimCharLoop")] public string NameAnimCharLoop { get; private set; } = "";
    [field: Column("nameAnimCharEnd")] public string NameAnimCharEnd { get; private set; } = "";
    /// Seconds that the loop lasts.
    [field: Column("time")] public float Time { get; private set; }
    [field: Column("speed")] public float Speed { get; private set; }

    [field: Column("audio")] string AudioPath { get; set; } = "";

    public Sound? Audio => AudioPath == "" ? null : Assets.Get<Sound>(AudioPath);
}
