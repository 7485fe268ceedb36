namespace Game;

/// <summary>Ten small lights a day.</summary>
public sealed class TabQuestEvent : BaseTabContent
{
    public override bool IsNotification => false;

    public override void Init() { }
    public override void Refresh() { }
}
