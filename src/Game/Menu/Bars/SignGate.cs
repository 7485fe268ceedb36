namespace Game;

/// <summary>A sign whose way opens with the first of its features. Until then it says which stage must be won.</summary>
public sealed class SignGate : Component
{
    /// <summary>Their numbers in the table of unlocks.</summary>
    public int[] features = [];

    public SceneObject closed = null!;
    public Label note = null!;
    public readonly Notice Entered = new();

    DataUnlock? first;

    protected override void OnStarted()
    {
        var rows = (ObjectDataManager.Instance.unlockData?.listDataUnlock ?? []).Where(row => features.Contains(row.id)).ToList();
        first = rows.Exists(row => row.IsWon) ? null : rows.FirstOrDefault();
        closed.On = first != null;
        note.Text = first == null ? "" : Localize.Text("after_stage", StageNames.Number(first.mapId, first.stageRequired));
    }

    public void Press()
    {
        if (first == null) Entered.Send();
        else PopupManager.Instance.OpenNotification(Localize.Text("pass_stage_unlock_feature", first.mapId + 1, first.stageRequired + 1));
    }
}
