namespace Tovana.Contents.Math.MN445;

/// <summary>The film before the game: a car park has ten places, and each lights up as it is counted.</summary>
internal static class TenFriends
{
    private const float Front = -490, FriendSize = 0.62f;

    /// <summary>How long Vezo counts, and the breath after it.</summary>
    private const float CountSeconds = 4.2f, Breath = 0.4f;

    private static readonly Vector2 s_deck = new(0, -10);

    public static Storyboard Count()
    {
        var story = new Storyboard(Backdrops.CarPark);
        // Nobody plays where cars park.
        story.Add(s_pavement, new(0, Front), 130, order: 1);
        story.Add(ParkingDeck.Building, s_deck, ParkingDeck.Height);
        foreach (var place in ParkingDeck.Middles)
            story.Add(ParkingDeck.Place, s_deck + place, ParkingDeck.PlaceHeight, order: 1);
        Actor[] lights = [.. ParkingDeck.Middles.Select(place => story.Add(ParkingDeck.LitPlace, s_deck + place, ParkingDeck.PlaceHeight, order: 2))];
        var bimo = story.Add(Cast.Bimo, x: -300, y: Front, size: FriendSize, order: 3);
        var vezo = story.Add(Cast.Vezo, x: 260, y: Front, size: FriendSize, order: 3);
        vezo.Enter();
        bimo.Enter().Say("Look at this big parking lot! It has ten spaces.", "greeting");
        vezo.Say("One, two, three, four, five, six, seven, eight, nine, ten!", "dance");
        story.Wait(-CountSeconds - Breath);
        foreach (var light in lights)
        {
            light.Appear();
            story.Wait(CountSeconds / lights.Length);
        }
        return story;
    }

    private static readonly Picture s_pavement = Picture.Draw("pavement before a car park", Backdrop.Width, 130, static p =>
    {
        p.Fill(Craft.Box(0, 0, Backdrop.Width, 130), Color.Rgb(0xF0DFC4));
        p.Fill(Craft.Box(0, 59, Backdrop.Width, 14), Color.Rgb(0xFFF6E4));
        for (var x = -1100; x <= 1100; x += 200)
            p.Fill(Craft.Box(x, -8, 5, 114), Color.Rgb(0xDCC7A6));
    });
}
