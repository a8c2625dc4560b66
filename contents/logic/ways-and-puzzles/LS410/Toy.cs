namespace Tovana.Contents.Logic.LS410;

/// <summary>A wooden toy of plain parts that touch, but never cover each other.</summary>
internal sealed class Toy(string name, Vector2 size, ToyPart[] parts, Action<Painter> paint)
{
    public IReadOnlyList<ToyPart> Parts => parts;

    public IReadOnlyList<Shape> Cuts { get; } = Array.ConvertAll(parts, static part => part.Shape);

    /// <summary>The whole toy. Its lower edge stands on the table.</summary>
    public Picture Picture { get; } = Picture.Draw(name, size.X, size.Y, p =>
    {
        foreach (var part in parts)
            p.Solid(part.Shape, part.Color, 12);
        paint(p);
    });
}
