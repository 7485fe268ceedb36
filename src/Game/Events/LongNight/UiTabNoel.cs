namespace Game;

/// <summary>The pages of the Long Night, in the order of their tabs. Their templates have these names.</summary>
public enum UiTabNoel { Summary, Introduce, AccumulateSpend, Bank, Quest, Spin, Chest, Shop }
