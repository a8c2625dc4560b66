namespace Tovana.Contents.Exp;

/// <summary>A yard with three pens side by side: for hens, horses and sheep. It fits on a narrow screen, too.</summary>
public static class Pens
{
    private const float Apart = 468;

    private static readonly (FarmKind Kind, Color Wood)[] s_pens = [(FarmKind.Hen, Color.Rgb(0xE8A54B)), (FarmKind.Horse, Color.Rgb(0xB9774A)), (FarmKind.Sheep, Color.Rgb(0x6FA8C9))];

    /// <param name="y">The middle of their ground.</param>
    /// <param name="order">They take this one and the nine above it.</param>
    public static IReadOnlyList<Pen> Add(Node parent, float y, int order) =>
        [.. s_pens.Zip(Arrange.Row(s_pens.Length, Apart), (pen, at) => Pen.Add(parent, pen.Kind, new(at.X, y), pen.Wood, order))];
}
