namespace Tovana.Contents.Math.Measuring;

/// <summary>Leads from the end of something straight down to the scale that tells how long it is.</summary>
public static class EndLine
{
    private const float Width = 10;

    public static Node AddEndLine(this Node parent, Vector2 top, float bottom, int order)
    {
        var height = top.Y - bottom;
        var line = Picture.Draw($"line to the scale {height}", Width, height, p => p.Fill(Craft.Box(0, 0, Width, height, 4), Colors.Red));
        var node = parent.Picture(line, new(top.X, bottom + (height / 2)), height, order).Node;
        node.PopUp();
        return node;
    }
}
