namespace Tovana.Contents.Logic.LS609;

/// <summary>How something is built of blocks.</summary>
public sealed class LS609_Plan(params (BlockForm Form, Color Color, float X, float Y)[] blocks)
{
    private const float PageWidth = 430, PageHeight = 500, Margin = 50, Largest = 1.3f;

    public IReadOnlyList<PlannedBlock> Blocks { get; } = [.. blocks.Select(static block => new PlannedBlock(block.Form, block.Color, block.X, block.Y))];

    private float Width => Blocks.Max(static block => block.Right);

    /// <summary>The whole building on a sheet of paper.</summary>
    public Picture Page => Picture.Draw("plan", PageWidth + 30, PageHeight + 30, p =>
    {
        var sheet = Craft.Box(0, 0, PageWidth, PageHeight, 22);
        p.Lift(sheet);
        p.Fill(sheet, Color.Rgb(0xFFFDF5));
        p.Stroke(Craft.Box(0, 0, PageWidth - 26, PageHeight - 26, 14), Colors.Blue.Lighter(0.5f), 6);
        var height = Blocks.Max(static block => (block.Y * PlannedBlock.Unit) + block.Size.Y);
        var size = MathF.Min(Largest, MathF.Min((PageWidth - (2 * Margin)) / (Width * PlannedBlock.Unit), (PageHeight - (2 * Margin)) / height));
        p.At(Matrix3x2.CreateScale(size), p =>
        {
            foreach (var block in Blocks)
                p.Draw(block.Picture, Rect.Around(Middle(block, new(0, -height / 2)), block.Size));
        });
    });

    /// <summary>Where the middle of a block is when the building stands here.</summary>
    public Vector2 Middle(PlannedBlock block, Vector2 ground) => ground + (new Vector2(block.X - (Width / 2), block.Y) * PlannedBlock.Unit) + (block.Size / 2);
}
