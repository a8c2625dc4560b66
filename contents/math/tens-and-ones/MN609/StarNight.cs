namespace Tovana.Contents.Math.MN609;

/// <summary>The film before the game: two friends want to sleep, and find stars in a jar.</summary>
internal static class StarNight
{
    public static Storyboard Falls()
    {
        var story = new Storyboard(Backdrops.Bedroom.At(Daytime.Evening));
        var dozo = story.Add(Cast.Dozo, x: 300);
        var bimo = story.Add(Cast.Bimo, x: -260);
        // He comes while Dozo still speaks.
        bimo.Enter().Hold(JarOfStars(), 190);
        dozo.Say("It's getting dark in here!", "sad");
        bimo.Say("Look, jars full of stars! They'll shine if we count them.", "greeting");
        return story;
    }

    private static Picture JarOfStars() => Picture.Draw("jar of stars", 340, 460, static p =>
    {
        var (jar, all) = (Vessels.Jar(), Rect.Around(default, new(340, 460)));
        p.Draw(jar.Back, all);
        foreach (var at in Arrange.Rows(10, 4, new(70, 64)))
            p.Draw(Pictures.Star, Rect.Around(at + new Vector2(0, -60), new(62)));
        p.Draw(jar.Front, all);
        p.Draw(jar.Lid!, all);
    });
}
