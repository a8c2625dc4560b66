namespace Tovana.Modules.Charts;

/// <summary>What one bar of a graph counts.</summary>
/// <param name="Icon">Stands at its foot.</param>
/// <param name="Room">How many there are of it.</param>
/// <param name="Things">What the cells show, if they show pictures: the icon, unless each has its own.</param>
public sealed record GraphKind(Picture Icon, Color Color, int Room, IReadOnlyList<Picture>? Things = null)
{
    internal Picture ThingAt(int cell) => Things?[cell] ?? Icon;
}
