namespace Tovana.Stock;

/// <summary>What holds whoever sits in an open car: a band from the shoulder across the chest. It fits everybody on two legs.</summary>
public static class SeatBelt
{
    private const float Size = 300;

    private static readonly Color s_band = Color.Rgb(0x3B4157), s_edge = Color.Rgb(0xFFF3B8);

    /// <summary>Puts it on, or takes it off.</summary>
    public static void FastenBelt(this Skeleton rider, bool isOn = true)
    {
        if (rider.FindSlot($"{Fit.Waist}") is { } waist)
            waist.Attachment = isOn ? For(Build.Of(rider.Data)) : null;
    }

    private static Attachment For(Build build) => BodyParts.Part("seat belt", Size, Size, new(0.5f, 0.35f), p =>
    {
        var cut = new GarmentCut(build.BellyWidth, build.ShoulderWidth, build.Neck + 16, build.HipHeight);
        var band = Shape.Draw(o => o.Move(-build.ShoulderWidth - 10, cut.Top + 10).Line(build.BellyWidth + 12, -6));
        p.Within(cut.Body(room: 3, -20, flare: 0), p =>
        {
            p.Stroke(band, s_edge, 24);
            p.Stroke(band, s_band, 17);
        });
    });
}
