namespace Tovana.Engine;

/// <summary>
/// Lets go of a finger as soon as another one comes to something else, where only one counts: it is so large that a hand may also just rest on it.
/// Of several fingers on itself it hears.
/// </summary>
public interface IMakesWay
{
    /// <summary>What it is a part of: fingers on parts of the same are all heard.</summary>
    object Whole => this;

    internal static object? WholeOf(Node? pressed) => pressed?.Get<IMakesWay>()?.Whole;
}
