namespace Tovana.Contents.Math.MN615;

/// <summary>The film before the cakes: what long and short candles mean.</summary>
internal static class CandleFilm
{
    public static Storyboard Explains()
    {
        var story = new Storyboard(Backdrops.Kitchen);
        var cook = story.Add(Guests.Get("shopkeeper"), x: 260);
        var bimo = story.Add(Cast.Bimo, x: -300);
        cook.Say("So many birthdays today! All my cakes need candles.", "greeting");
        bimo.Enter().Say("Uncle is forty-five! That's too many candles for one cake!", "surprise");
        cook.Say("That's why I have long candles. A long one stands for ten years, and a short one for one year.", "clear");
        return story;
    }
}
