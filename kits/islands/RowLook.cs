namespace Tovana.Modules.Islands;

/// <summary>What a number line is made of, if not of islands: stones, leaves, clouds.</summary>
/// <param name="Ground">What each number lies on, drawn around its middle with room for the number a little below that.</param>
/// <param name="Apart">From one to the next.</param>
/// <param name="Size">How large it is, compared with the picture.</param>
/// <param name="Landing">Where somebody stands on it; beside the number, unless it is set.</param>
/// <param name="Hops">The colour of what hops leave there, if orange can't be seen well.</param>
public sealed record RowLook(Func<int, Picture> Ground, float Apart = IslandRow.Apart, float Size = 0.72f, Vector2? Landing = null, Color? Hops = null);
