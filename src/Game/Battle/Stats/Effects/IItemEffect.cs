namespace Game;

/// <summary>
/// What an item does by itself. It begins with each life of its hero in a battle and ends with it. Its timers end anyway.
/// </summary>
interface IItemEffect
{
    void Begin() { }
    void End() { }
}
