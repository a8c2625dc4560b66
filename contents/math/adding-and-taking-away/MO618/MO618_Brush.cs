namespace Tovana.Contents.Math.MO618;

/// <summary>The brush of a pot.</summary>
public sealed class MO618_Brush : BrushInHand
{
    private const float TagSize = 84, TagY = 44;

    /// <summary>It was the wrong one.</summary>
    public void Shake() => Brush.PunchTurn(20, 1, 8);

    protected override void SetUp(PaintTool tool)
    {
        base.SetUp(tool);
        // The number goes along: one sees what one carries.
        Brush.Picture(Things.Card($"{tool.startNumber}", tool.color, TagSize, TagSize), new(0, TagY));
    }
}
