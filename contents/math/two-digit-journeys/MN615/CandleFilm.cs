namespace Tovana.Contents.Math.MN615;

/// <summary>The film before the cakes: what long and short candles mean.</summary>
internal static class CandleFilm
{
    public static Storyboard Explains()
    {
        var story = new Storyboard(Backdrops.Kitchen);
        var cook = story.Add(Guests.Get("shopkeeper"), x: 260);
        var bimo = story.Add(Cast.Bimo, x: -300);
        bimo.Say("Forty-five candles? They'll never fit on uncle's cake!", "surprise");
        cook.Say("Take long ones! Each stands for ten years.", "clear");
        return story;
    }
}
