namespace Tovana.Contents.Math.MO440;

/// <summary>A button with a number.</summary>
public sealed class MO440_Button : ClickableObject
{
    public int buttonVal;
}
