namespace Game;

/// What live events hear of a battle.
public partial class ManagerModeBase
{
    void CheckEventMission() { }
}
