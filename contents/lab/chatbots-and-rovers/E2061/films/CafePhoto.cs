namespace Tovana.Contents.Exp.E2061;

/// <summary>Moments in the café on a photo, and on the cards that ask what Vezez should do.</summary>
internal static class CafePhoto
{
    private const float Width = 520, Height = 360;

    /// <summary>What Vezez sends: hardly anybody else fits in.</summary>
    /// <param name="room">The café as it looks today.</param>
    public static Picture Full(Backdrop room) => Picture.Draw("photo of a full café", Width, Height, p =>
    {
        p.Solid(Craft.Box(0, 0, Width - 8, Height - 8, 26), Color.White, 8);
        var inner = Craft.Box(0, 0, Width - 50, Height - 50, 12);
        p.Within(inner, p =>
        {
            var wall = room.ToPicture();
            p.Draw(wall, Rect.Around(new(0, 40), wall.Size * 0.36f));
            SkeletonData[] guests = [Cafe.ThirdGuest, Cafe.FirstGuest, Cast.Rudov, Cafe.SecondGuest, Cast.Vovev, Cast.Zoder];
            foreach (var (i, guest) in guests.Index())
            {
                var look = guest.ToPicture(i % 2 == 0 ? "greeting" : "talk", 0.3f);
                p.Draw(look, Rect.Around(new((i - 2.5f) * 84, i % 2 == 0 ? -40 : -76), look.Size * (240 / look.Size.Y)));
            }
        });
    });

    /// <summary>He goes on serving.</summary>
    public static Picture Ringing => new StoryPicture(Colors.Blue).Thing("telephone", -120, 130).Friend(Cast.Vezez, 60, Mood.Calm, "hold").Thing("shortcake", 130, 90).ToPicture();

    public static Picture Running => new StoryPicture(Colors.Green).Thing("dashing away", -140, 100).Friend(Cast.Vezez, -40, Mood.Surprised, "run").Thing("telephone", 130, 130).ToPicture();
}
