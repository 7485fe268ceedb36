namespace Game;

/// <summary>The quests of one list, as the table has them.</summary>
[Table("Data/QuestData")]
public sealed class QuestData : ITable
{
    public List<QuestElement> listQuest = [];

    public void LoadData(TextAsset text) => listQuest = CSVReader.ReadRows(text, static row => new QuestElement(row));

    void ITable.Load(TableTexts texts) => LoadData(texts.Main);

    /// <summary>Most quests stand in the row of their id.</summary>
    public QuestElement? GetQuestById(int id)
    {
        if ((uint)id < (uint)listQuest.Count && listQuest[id].id == id) return listQuest[id];
        foreach (var quest in listQuest)
            if (quest.id == id) return quest;
        return null;
    }
}

/// <summary>What one quest asks for, and what it pays.</summary>
public sealed class QuestElement
{
    public int id;
    public QuestType type;
    public int required;

    /// <summary>They grow with the level that the player had when the list was drawn.</summary>
    public List<ItemRange> rewards;

    public QuestElement(TableRow row)
    {
        id = row.Int("id");
        type = row.Enum<QuestType>("type");
        required = row.Int("required");
        rewards = AccessoriesHelper.GetListItemRangeFromDictionary("Quest", row);
    }

    /// <summary>`CompleteAll` asks for all the others.</summary>
    public int Required() => type == QuestType.CompleteAll ? Hub.dataAccount!.questData.allQuestState.Count - 1 : required;
}
