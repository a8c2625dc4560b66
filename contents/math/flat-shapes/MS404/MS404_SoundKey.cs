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

    /// <summary>Said when something of another shape was put where this one belongs. Who takes a kite for a square, or a slice of pizza for a circle, hears where to look.</summary>
    public static string PlaceFor(Form form, Form other) => (form, other) switch
    {
        (Form.Square, Form.Diamond) => PointyKite,
        (Form.Diamond, Form.Square) => FlatBlock,
        (Form.Circle, Form.Triangle or Form.Square) => HasCorners,
        (Form.Square, _) => ForSquare,
        (Form.Triangle, _) => ForTriangle,
        (Form.Rectangle, _) => ForRectangle,
        (Form.Diamond, _) => ForDiamond,
        (Form.Star, _) => ForStar,
        (Form.Heart, _) => ForHeart,
        _ => ForCircle,
    };
}
