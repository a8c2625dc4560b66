namespace Tovana.Modules.Common.Plavo.Lecture.Coding;

/// <summary>Puts a belt with things on it into a stage, above the blocks.</summary>
public static class BeltPieces
{
    /// <summary>Where whoever works behind the belt has its feet.</summary>
    public const float Ground = BeltY + 30;

    private const float BeltY = -215, BeltWidth = 2900, RowWidth = 980, RowMiddle = -20;
    private const int BeltOrder = 20;

    /// <summary>A row of things, one for each slot. The more there are, the smaller they are.</summary>
    /// <param name="width">How much room each of them takes at its full size.</param>
    /// <param name="build">Makes a thing of its node, which has its feet on the belt.</param>
    /// <returns>Where the first one stands, and how large they are.</returns>
    public static (float First, float Size) AddBelt<T>(this BeltMachineStage stage, IReadOnlyList<T> kinds, float width, Color color, Action<Node, T> build)
    {
        var size = MathF.Min(1, RowWidth / width / kinds.Count);
        var places = Arrange.Row(kinds.Count, width * size);
        stage.belt = stage.Node.Belt(new(0, BeltY), BeltWidth, color, BeltOrder);
        stage.things = [.. kinds.Zip(places, (kind, at) =>
        {
            var thing = new Node($"{kind}", stage.belt.Node) { LocalPosition = new(at.X + RowMiddle, Belt.Top, 0), LocalScale = new(size) };
            build(thing, kind);
            return thing;
        })];
        return (places[0].X + RowMiddle, size);
    }
}
