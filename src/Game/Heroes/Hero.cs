/*
 * Holds a hero's static design. The properties with a column are filled from a table row, then
 * Load adds the skill tree and the level rows from two texts of their own. HeroCollection does
 * both in its table load, so ListDataLevel is empty until then, and GetDataLevel would throw.
 */
using System.Globalization;

namespace Game;

/// <summary>One hero as designed: name, picture, skills, and its worth at each level.</summary>
[Asset]
public sealed class Hero
{
    const int Cells = 9;

    [field: Column("name")] string NameKey { get; set; } = "";
    [field: Column("icon")] public string SpriteName { get; private set; } = "";
    /// <summary>The key of the text.</summary>
    [field: Column("description")] public string Description { get; private set; } = "";
    [field: Column("isWoman")] public bool IsWoman { get; private set; }
    public string Name => Localize.Text(NameKey);
    public SkillsConnection SkillTree { get; private set; } = new();
    public List<DataLevel> ListDataLevel { get; private set; } = [];

    /// <summary>Past the last row it is the first one.</summary>
    public DataLevel GetDataLevel(int level) => ListDataLevel[level < ListDataLevel.Count ? level : 0];

    internal void Load(TextAsset skills, TextAsset levels)
    {
        SkillTree = new(skills);
        LoadDataPlayer(levels);
    }

    /// <summary>Rows without a header. A bad one is logged and left out.</summary>
    public void LoadDataPlayer(TextAsset data)
    {
        // A new list, not a cleared one: whoever took the old list, as HeroLevel keeps the one it
        // is given, goes on with the old rows.
        ListDataLevel = [];
        var lines = data.Text.Split('\n');
        for (var line = 0; line < lines.Length; line++)
        {
            var cells = lines[line].Trim().Split(',');
            // Blank and short lines are passed over in silence; only one with exactly eight cells,
            // or with an unreadable number, is logged. The place in the list is the level, so each
            // row left out moves the later ones down by one.
            if (cells.Length < Cells - 1) continue;
            var numbers = new float[Cells];
            if (cells.Length < Cells || !TryRead(cells, numbers)) Log.Error($"bug format {data.Name} line {line}");
            else ListDataLevel.Add(Row(numbers));
        }
    }

    static DataLevel Row(float[] cells) => new(
        nextExp: cells[0],
        attack: cells[1],
        def: cells[2],
        hpMax: cells[3],
        crit: cells[4],
        critRate: cells[5],
        speedAttack: cells[6],
        speed: cells[7],
        coinDrop: default,
        reduceMagic: cells[8]);

    /// <summary>
    /// Needs at least as many cells as numbers, which the caller tests first; further cells are
    /// ignored.
    /// </summary>
    static bool TryRead(string[] cells, float[] numbers)
    {
        for (var i = 0; i < numbers.Length; i++)
            if (!float.TryParse(cells[i], CultureInfo.InvariantCulture, out numbers[i])) return false;
        return true;
    }
}
