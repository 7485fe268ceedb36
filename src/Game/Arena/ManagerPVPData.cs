namespace Game;

/// <summary>The design tables of the arena.</summary>
[Asset]
public sealed class ManagerPVPData : ITable
{
    /// <summary>What a fight costs both heroes with time: the stronger one, then the weaker.</summary>
    public List<RulesPVPData> listRulesPvpData = [];

    /// <summary>Points of a win, and of a defeat.</summary>
    public int eloWin, eloLose;

    /// <summary>By hero id.</summary>
    public List<ListDataRandomAccessories> listDataRandomAccessories = [];

    void ITable.Load(TableTexts texts)
    {
        listRulesPvpData = CSVReader.Read(texts["rulesPvp"]).ConvertAll(row => row.Record<RulesPVPData>());
        var elo = CSVReader.Read(texts["elo"])[0];
        (eloWin, eloLose) = (elo.Int("eloWin"), elo.Int("eloLose"));
    }
}

public sealed class RulesPVPData
{
    /// <summary>The share of his health that the hero loses, and every how many seconds.</summary>
    public float valueLostHpFirst;
    public int timeStepLostHp;

    /// <summary>The loss doesn't grow: nothing reads this.</summary>
    public float valueLostHpStep;
}

public sealed class ListDataRandomAccessories
{
    public List<DataRandomAccessory> listDataRandomAccessories = [];
}

/// <summary>What a made-up opponent may wear: each value with its threshold, rising to 1.</summary>
public sealed class DataRandomAccessory
{
    /// <summary>From this hero level on, up to that one.</summary>
    public Vector2Int level;
    public List<Vector2> listAccessories = [], listTierSlot1 = [], listTierSlot2 = [];
}
