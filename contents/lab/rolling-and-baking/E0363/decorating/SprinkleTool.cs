namespace Tovana.Contents.Exp.E0363;

/// <summary>A jar of sprinkles. The brush itself leaves nothing: what falls is laid where it went.</summary>
public sealed class SprinkleTool : PlavoPaintTool
{
    private const float Width = 60;

    public IReadOnlyList<Picture> looks = [];

    public override PaintBrush Brush { get; } = new(Color.White.WithAlpha(0), Width);
}
