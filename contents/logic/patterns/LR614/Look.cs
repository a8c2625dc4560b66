namespace Tovana.Contents.Logic.LR614;

/// <summary>What a machine gives to all who step in: a colour, a pattern, or both. White and plain stay as they are.</summary>
internal readonly record struct Look(Color Color, ShapePattern Pattern = ShapePattern.Plain)
{
    public static Look White { get; } = new(Color.White);
}
