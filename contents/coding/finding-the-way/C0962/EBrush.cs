namespace Tovana.Contents.Coding.C0962;

/// <summary>The colours and patterns with which a car is painted.</summary>
public enum EBrush
{
    None,
    ColorWhite,
    ColorPink,
    ColorRed,
    ColorOrange,
    ColorYellow,
    ColorGreen,
    ColorBlue,
    ColorViolet,
    ColorGrey,
    ColorCharcoal,
    Pattern1,
    Pattern2,
    Pattern3,
    Pattern4,
}
