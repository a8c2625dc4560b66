namespace Tovana.Stock;

/// <content>High above the valleys, where snow lies all year.</content>
public static partial class Backdrops
{
    /// <summary>A broad ledge above the clouds, with peaks all around.</summary>
    public static Backdrop SnowyPeaks { get; } = new("snowy peaks", -335, Season.Winter)
    {
        Far = DrawFarPeaks,
        Middle = DrawNearPeaks,
        Near = static s =>
        {
            s.Ledge(-425, Color.Rgb(0x9C93A8));
            s.Fir(-1010, -322, 0.9f);
            s.Fir(-880, -330, 0.6f);
            s.Fir(960, -326, 0.8f);
        },
    };

    /// <summary>The same peaks, seen by somebody who flies: below there are only clouds.</summary>
    public static Backdrop AmongPeaks { get; } = new("among the peaks", -430, Season.Winter)
    {
        Far = DrawFarPeaks,
        Middle = DrawNearPeaks,
        Near = static s =>
        {
            s.Away(0.5f).CloudBank(-330, 0.1f, 2);
            s.CloudBank(-430, 0, 1);
        },
    };

    private static void DrawFarPeaks(Scenery s)
    {
        s.Sky(horizon: -60);
        s.Cloud(-330, 430, 0.7f, 1);
        s.Cloud(250, 390, 0.6f);
        var far = s.Away(0.55f);
        foreach (var (x, width, height) in new[] { (-300f, 640f, 330f), (170, 700, 390), (-770, 820, 450), (760, 860, 430) })
            far.Peak(x, -140, width, height, Palette.Slate);
        far.CloudBank(-130, 0.12f, 1);
    }

    private static void DrawNearPeaks(Scenery s)
    {
        var rock = Color.Rgb(0x8C94B4);
        s.Away(0.16f).Peak(-640, -300, 1000, 620, rock);
        s.Away(0.08f).Peak(560, -300, 900, 540, rock);
        s.Away(0.5f).CloudBank(-205, 0.2f, 0);
    }
}
