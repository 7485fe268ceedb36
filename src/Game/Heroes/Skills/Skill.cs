namespace Game;

/// <summary>A skill as designed.</summary>
[Asset]
public class Skill
{
    /// <summary>The number under which its texts are found.</summary>
    [field: Column("id")] public int Id { get; private set; }
    [field: Column("typeName")] public SkillTypeName TypeName { get; private set; }
    [field: Column("type")] public SkillType Type { get; private set; }
    [field: Column("icon")] public string SpriteName { get; private set; } = "";
    [field: Column("name")] string NameKey { get; set; } = "";
    [field: Column("description")] string DescriptionKey { get; set; } = "";

    public string Name => Text(NameKey, "skill_name_pre_");

    public string Description => Text(DescriptionKey, "skill_description_pre_");

    /// <summary>The text that its table names, else the one under its number.</summary>
    string Text(string key, string numbered) => Localize.Text(key != "" ? key : $"{numbered}{Id}");

    /// <summary>By skill level.</summary>
    public List<DataSkillLevel> DataLevel { get; internal set; } = [];

    /// <summary>The value of a passive skill as text.</summary>
    public static string GetInfoEnumPass(DataSkillLevel row, bool isPercent) =>
        row.enumPassive > 0 ? Text(isPercent ? Percent(row.enumPassive) : row.enumPassive)
        : row.enumPassivePer > 0 ? Text(Percent(row.enumPassivePer))
        : "";

    /// <summary>A share as it is read: without rounding, some would end in 0.0000001.</summary>
    internal static float Percent(float share) => MathF.Round(share * 100, 2);

    static string Text(float number) => number.ToString(Writing.Culture);
}

/// <summary>Changes what the hero is worth, as long as it is learned.</summary>
[Asset]
public sealed class SkillPassive : Skill;

/// <summary>Is cast in battle.</summary>
[Asset]
public sealed class SkillActive : Skill
{
    /// <summary>Its own hits throw monsters down.</summary>
    [field: Column("isFallAll")] public bool IsFallAll { get; private set; }
    /// <summary>One clip of the hero; else one to start with, one that loops, and one to finish.</summary>
    [field: Column("isAnimChar")] public bool IsAnimChar { get; private set; }
    [field: Column("isUseSpeed")] public bool IsUseSpeed { get; private set; }
    [field: Column("isUseGhost")] public bool IsUseGhost { get; private set; }
    [field: Column("isAttackInAir")] public bool IsAttackInAir { get; private set; }
    [field: Column("ghostColor")] public Colour GhostColor { get; private set; }
    /// <summary>Sends out an object instead of playing a clip.</summary>
    [field: Column("isUseObj")] public bool IsUseObj { get; private set; }
    /// <summary>Which of the hero's skill objects.</summary>
    [field: Column("objectId")] public int ObjectId { get; private set; }
    /// <summary>The only clip, or the one that finishes.</summary>
    [field: Column("nameAnimChar")] public string NameAnimChar { get; private set; } = "";
    [field: Column("nameAnimCharStart")] public string NameAnimCharStart { get; private set; } = "";
    [field: Column("nameAnimCharLoop")] public string NameAnimCharLoop { get; private set; } = "";
    [field: Column("nameAnimCharEnd")] public string NameAnimCharEnd { get; private set; } = "";
    /// <summary>Seconds that the loop lasts.</summary>
    [field: Column("time")] public float Time { get; private set; }
    [field: Column("speed")] public float Speed { get; private set; }

    [field: Column("audio")] string AudioPath { get; set; } = "";

    public Sound? Audio => AudioPath == "" ? null : Assets.Get<Sound>(AudioPath);
}
