namespace Tovana.Contents.Math.SumsToPaint;

/// <summary>The brush of a pot, or another crayon like the one that was taken.</summary>
public sealed class SumBrush : BrushInHand
{
    private const float TagSize = 84, TagY = 44;

    /// <summary>It was the wrong one: it shakes, also on its way back, and so does the tool in its place.</summary>
    public void Shake()
    {
        foreach (var wrong in new[] { Brush, Tool.look })
            wrong.PunchTurn(20, 1, 8);
    }

    protected override void SetUp(PaintTool tool)
    {
        base.SetUp(tool);
        // The number goes along: one sees what one carries.
        Brush.Picture(Things.Card($"{tool.startNumber}", tool.color, TagSize, TagSize), new(0, TagY));
    }
}
