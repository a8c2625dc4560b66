namespace Tovana.Engine;

/// <summary>What waits for letters while it is selected.</summary>
public interface ITakesLetters : ISelect;
