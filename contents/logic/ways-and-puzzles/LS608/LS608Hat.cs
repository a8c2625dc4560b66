namespace Tovana.Contents.Logic.LS608;

/// <summary>A hat, as high as it is on a disc, and as wide as it is on a head.</summary>
internal sealed record LS608Hat(Picture Picture, float Height, float Width)
{
    public static LS608Hat Helmet { get; } = new(Things.HardHat(), 100, 220);

    public static LS608Hat SunHat { get; } = new(Hats.Straw, 120, 250);

    public static LS608Hat Crown { get; } = new(Pictures.Get("crown"), 145, 150);

    public static LS608Hat WizardHat { get; } = new(Hats.Pointed(Colors.Pink), 135, 170);

    public static LS608Hat TopHat { get; } = new(Pictures.Get("top hat"), 165, 210);
}
