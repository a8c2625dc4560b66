namespace Tovana.Contents.Math.MS404.Script;

/// <content>What is said of each shape.</content>
public static partial class MS404_SoundKey
{
    public static string About(Form form) => form switch
    {
        Form.Square => narr_7,
        Form.Triangle => narr_8,
        Form.Rectangle => narr_9,
        Form.Diamond => narr_10,
        Form.Oval => narr_12,
        Form.Star => narr_13,
        Form.Heart => narr_14,
        _ => narr_11,
    };

    /// <summary>Said when something else was put where this shape belongs.</summary>
    public static string PlaceFor(Form form) => form switch
    {
        Form.Square => ForSquare,
        Form.Triangle => ForTriangle,
        Form.Rectangle => ForRectangle,
        Form.Diamond => ForDiamond,
        Form.Star => ForStar,
        Form.Heart => ForHeart,
        _ => ForCircle,
    };
}
