namespace Tovana.Stock;

/// <summary>What one wears in a small boat. It fits everybody on two legs; animals that swim better than they walk need none.</summary>
public static class LifeJacket
{
    private const float Hem = -4, Size = 300;

    private static readonly Color s_cloth = Color.Rgb(0xFF7A2E), s_band = Color.Rgb(0xFFF3B8), s_strap = Color.Rgb(0x3B4157);

    /// <summary>Puts it on.</summary>
    public static T WearLifeJacket<T>(this T friend) where T : ISkeletonView
    {
        friend.Skeleton.WearLifeJacket();
        return friend;
    }

    /// <summary>The same for a figure that isn't on show: on a picture.</summary>
    public static void WearLifeJacket(this Skeleton figure)
    {
        if (figure.FindSlot($"{Fit.Waist}") is { } waist)
            waist.Attachment = For(Build.Of(figure.Data));
    }

    private static Attachment For(Build build) => BodyParts.Part("life jacket", Size, Size, new(0.5f, 0.35f), p =>
    {
        var cut = new GarmentCut(build.BellyWidth, build.ShoulderWidth, build.Neck + 16, build.HipHeight);
        var jacket = cut.Body(room: 7, Hem, flare: 0);
        p.Fill(jacket, s_cloth);
        p.Within(jacket, p =>
        {
            p.Fill(Craft.Box(0, 62, Size, 13), s_band);
            p.Fill(Craft.Box(0, 24, Size, 15), s_strap);
            p.Stroke(Shape.Draw(o => o.Move(0, cut.Top).Line(0, Hem - 20)), s_cloth.Darker(0.3f), 6);
        });
        p.Stroke(jacket, s_cloth.Darker(0.16f), 6);
        p.Fill(Craft.Box(0, 24, 34, 26, 7), Colors.Ink);
    });
}
