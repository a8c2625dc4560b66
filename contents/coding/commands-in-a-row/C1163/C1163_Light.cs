namespace Tovana.Contents.Coding.C1163;

/// <summary>The lights above the stage.</summary>
public sealed class C1163_Light : Component
{
    private const float Dusk = 0.55f, Night = 0.8f;

    /// <summary>The beam in the middle, and those at the sides.</summary>
    public Node center = null!, sides = null!;

    /// <summary>Lies over all that is not lit.</summary>
    public SpriteRenderer dark = null!;

    public void Set(bool isCenterOn, bool isSideOn)
    {
        (center.IsSwitchedOn, sides.IsSwitchedOn) = (isCenterOn, isSideOn);
        dark.Color = Color.White.WithAlpha(isCenterOn && isSideOn ? 0 : isCenterOn || isSideOn ? Dusk / 2 : Dusk);
    }

    public void SetAllOff()
    {
        Set(isCenterOn: false, isSideOn: false);
        dark.Color = Color.White.WithAlpha(Night);
    }
}
