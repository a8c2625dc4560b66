namespace Tovana.Contents.Logic.LD415;

/// <summary>An instant photo, with its broad white edge below.</summary>
internal static class Photo
{
    /// <summary>As white as the whole screen for a moment.</summary>
    public static Picture Flash { get; } = Picture.Draw("photo flash", Backdrop.Width, Backdrop.Height, static p => p.Fill(Craft.Box(0, 0, Backdrop.Width, Backdrop.Height), Color.White));

    public static Picture Of(Picture what) => Picture.Draw($"photo of {what}", what.Size.X + 70, what.Size.Y + 110, p =>
    {
        var (width, height) = (what.Size.X + 60, what.Size.Y + 100);
        p.Solid(Craft.Box(0, 0, width, height, 12), Color.Rgb(0xF4EFE4), 8);
        p.Fill(Craft.Box(0, 18, width - 30, height - 66, 6), Color.Rgb(0xBFE3F2));
        p.At(0, 18, what.Draw);
    });
}
