namespace Tovana.Contents.Math.MN615;

/// <summary>The film before the cakes: what long and short candles mean.</summary>
internal static class CandleFilm
{
    private const float TableHeight = 250, TableTop = 76, CakeHeight = 230;

    public static Storyboard Explains()
    {
        var story = new Storyboard(Backdrops.Kitchen);
        var cook = story.Add(Guests.Get("shopkeeper"), x: 460);
        var bimo = story.Add(Cast.Bimo, x: -460);
        var table = new Vector2(0, story.Ground + (TableHeight / 2) - 40);
        var cake = table + new Vector2(0, TableTop + (CakeHeight / 2) - 20);
        story.Add(Things.Table(Colors.Wood), table, TableHeight, order: 1);
        story.Add(BirthdayTable.Cake(Colors.Green), cake, CakeHeight, order: 2);
        var unlit = Things.CandleFigure.ToPicture("default");
        // So many that they hide each other.
        Actor[] crowd = [.. Arrange.Rows(45, 3, new(24, 24)).Select(at => Candle(at, 0.36f))];
        bimo.Say("Forty-five candles? They'll never fit on Uncle Joe's cake!", "surprise");
        foreach (var candle in crowd)
            candle.Vanish();
        foreach (var at in Arrange.Row(4, 70))
            Candle(at + new Vector2(0, 14), 0.7f).Appear();
        cook.Say("Take long ones! Each stands for ten years.", "clear");
        foreach (var at in Arrange.Row(5, 58))
            Candle(at - new Vector2(0, 16), 0.36f).Appear();
        cook.Say("And five short ones for the other five.", "correct");
        return story;

        Actor Candle(Vector2 at, float size) => story.Add(unlit, cake + at + new Vector2(0, 56 + (unlit.Size.Y * size / 2)), unlit.Size.Y * size, order: 10 - (int)(at.Y / 10));
    }
}
