namespace Game;

/// <summary>The request for a stage of the campaign.</summary>
public sealed partial class ControlRequestMap : ControlRequestMapBase;
