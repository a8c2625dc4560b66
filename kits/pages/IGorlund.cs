namespace Tovana.Modules.Common.Gorlund;

/// <summary>Marks lectures in which everything is counted by tapping or dragging.</summary>
public interface IGorlund;
