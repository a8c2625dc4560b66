namespace Tovana.Contents.Exp.E1563;

/// <summary>What the parts of the circuit look like.</summary>
internal static class E1563_Parts
{
    /// <param name="shape">What the child's sunshade looks like.</param>
    public static IReadOnlyDictionary<E1563CodingType, Picture> LooksOf(ShadeShape shape) => new Dictionary<E1563CodingType, Picture>
    {
        [E1563CodingType.Battery] = ShadeMachine.Battery,
        [E1563CodingType.Hot] = ShadeMachine.Thermometer,
        [E1563CodingType.Wind] = ShadeMachine.Vane,
        [E1563CodingType.Open] = Top(shape, "still0"),
        [E1563CodingType.Close] = Top(shape, $"still{Sunshade.Steps}"),
    };

    public static Color ColorOf(E1563CodingType type) => type switch
    {
        E1563CodingType.Battery => Colors.Orange,
        E1563CodingType.Hot or E1563CodingType.Wind => Colors.Red,
        _ => Colors.Blue,
    };

    /// <summary>A part to take in hand.</summary>
    public static Node Add(Node parent, E1563CodingType type, Picture look, Vector2 at, int order)
    {
        var part = parent.Picture(PartTile.Of(look, ColorOf(type)), at, order: order).Node;
        part.Name = $"{type}";
        part.Area(new(PartTile.Size));
        part.Add<E1563CodingItem>(own => own.type = type);
        return part;
    }

    /// <summary>The upper part of the sunshade, open or folded.</summary>
    private static Picture Top(ShadeShape shape, string animation) =>
        Sunshade.Figure.ToPicture(animation, dress: shade => shade.Turn(shape)).Part(new(0, 0.42f, 1, 0.58f));
}
