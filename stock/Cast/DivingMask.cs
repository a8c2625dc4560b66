namespace Tovana.Stock;

/// <summary>What one needs to see under water. It fits everybody on two legs.</summary>
public static class DivingMask
{
    private const float Height = 92;

    /// <summary>One sees the eyes through it.</summary>
    public static Picture Look { get; } = Picture.Draw("diving mask on a face", 216, Height, static p =>
    {
        var (frame, color) = (Craft.Box(0, 0, 166, 76, 34), Color.Rgb(0xFF8A3D));
        foreach (var side in new[] { -1, 1 })
            p.Fill(Craft.Box(side * 92, 2, 28, 20, 6), Colors.Ink);
        p.Fill(frame, Color.Rgb(0xDDF6FF, 0.38f));
        p.Stroke(frame, color, 11);
        p.Fill(Shape.Polygon(new(-50, -24), new(-36, -24), new(-14, 26), new(-28, 26)), Color.White.WithAlpha(0.6f));
        p.Fill(Craft.Box(0, -34, 26, 18, 9), color);
    });

    /// <summary>Puts it on, or takes it off.</summary>
    public static T Dive<T>(this T friend, bool isOn = true) where T : ISkeletonView
    {
        friend.Put(Fit.Eyes, isOn ? Look : null, Height);
        return friend;
    }
}
