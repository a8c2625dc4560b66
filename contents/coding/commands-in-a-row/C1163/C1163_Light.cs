namespace Tovana.Contents.Coding.C1163;

/// <summary>The lights above the stage: one in the middle, and those at the sides.</summary>
public sealed class C1163_Light : ShowLight
{
    private const float Dusk = 0.55f, Night = 0.8f;

    public Node sides = null!;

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
