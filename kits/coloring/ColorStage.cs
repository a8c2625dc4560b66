namespace Tovana.Modules.Coloring;

/// <summary>A white picture in pieces with numbers, to be painted with tools that fit the numbers. The stage ends when all is painted.</summary>
public abstract class ColorStage : ToolStage
{
    public PaintPicture picture = null!;

    protected sealed override IReadOnlyList<Node> Things => [.. picture.Pieces.Select(static piece => piece.Node)];

    protected override void OnCreate()
    {
        base.OnCreate();
        var isLong = numbers.Any(static number => number > 9);
        foreach (var (i, piece) in picture.Pieces.Index())
        {
            piece.Number.Text = $"{numbers[i]}";
            var place = piece.Node.Get<DropPlace>()!;
            (place.Layer, place.Aim) = (i + 1, piece.Number.Node);
            if (isLong)
                piece.Number.Style = piece.Number.Style with { Size = piece.Number.Style.Size * 0.8f };
        }
    }

    protected sealed override bool IsPainted(int thing) => picture.Pieces[thing].IsPainted;

    protected sealed override void Paint(int thing, Color color) => picture.Pieces[thing].Paint(color).Forget();
}
