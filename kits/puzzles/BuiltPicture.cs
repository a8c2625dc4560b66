namespace Tovana.Modules.Ulvi.Contents;

/// <summary>Something made of plain parts that touch, but never cover each other.</summary>
public sealed class BuiltPicture(string name, Vector2 size, BuiltPart[] parts, Action<Painter> paint)
{
    public IReadOnlyList<BuiltPart> Parts => parts;

    public IReadOnlyList<Shape> Cuts { get; } = Array.ConvertAll(parts, static part => part.Shape);

    /// <summary>The whole thing. It stands on its lower edge.</summary>
    public Picture Picture { get; } = Picture.Draw(name, size.X, size.Y, p =>
    {
        foreach (var part in parts)
            p.Solid(part.Shape, part.Color, 12);
        paint(p);
    });
}
