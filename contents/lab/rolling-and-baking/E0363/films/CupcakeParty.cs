namespace Tovana.Contents.Exp.E0363;

/// <summary>The summer party, for which all the cupcakes were made.</summary>
internal static class CupcakeParty
{
    /// <summary>The moment at which the child's photo comes.</summary>
    public const string ShowPhoto = "show photo";

    /// <summary>The moment at which the child's cupcake stands on its table.</summary>
    public const string ShowCupcake = "show cupcake";

    /// <summary>The table, and how far above its middle things stand on it.</summary>
    private const float TableHeight = 210, TableTop = 59;

    private static readonly Backdrop s_place = Backdrops.Park.In(Season.Summer);

    /// <summary>Where the foot of the cupcake is then.</summary>
    public static Vector2 OnTable { get; } = new(0, -180);

    /// <summary>Such a cupcake has to be in a photo.</summary>
    public static Storyboard BringsACamera()
    {
        var story = new Storyboard(Bakery.Kitchen.At(Daytime.Evening));
        story.Add(Things.Table(Color.Rgb(0x9AD3C6)), OnTable - new Vector2(0, TableTop), TableHeight);
        story.Cue(ShowCupcake);
        var brad = story.Add(Bakery.Brad, x: -390, size: 1.3f);
        var bimo = story.Add(Cast.Bimo, x: 400, size: 1.3f, order: 1);
        bimo.Hold(Pictures.Get("camera"));
        bimo.Enter().Say("Ooh, who made that beautiful cupcake?", "surprise");
        brad.Say("Our best helper did! Take a photo of the two of them, Bimo.", "correct");
        return story;
    }

    /// <summary>Everybody gets a cupcake, and the photo hangs above the table.</summary>
    public static Storyboard Celebrate()
    {
        var story = new Storyboard(s_place);
        story.Music("BGM019", 0.25f);
        var guests = new[] { Cast.Vezo, Cast.Dodu, Guests.Get("girl"), Cast.Dozo }.Select((friend, i) => story.Add(friend, x: -640 + (i * 260), order: 1)).ToArray();
        foreach (var (i, guest) in guests.Index())
            guest.Hold(Sweets.Decorated(i is 0 or 3 ? Flavour.Strawberry : Flavour.Chocolate));
        var brad = story.Add(Bakery.Brad, x: 560, size: 1.2f, order: 2);
        brad.Say("Welcome to the summer party! There's a cupcake for everyone.", "greeting");
        guests[0].Say("Yummy! Mine tastes like strawberries.", "eat");
        guests[2].Say("And mine has chocolate in it!", "eat");
        story.Cue(ShowPhoto);
        story.Sound("sparkle");
        brad.Say("And here's our photo! May I hang it up in my bakery?", "correct");
        story.Wait(1.5f);
        return story;
    }

    /// <summary>Goes on and on, until the child gives Dozo five.</summary>
    public static Storyboard WaitsForAHighFive()
    {
        var (story, dozo) = Near();
        dozo.Act("greeting");
        story.Wait(2.4f);
        dozo.Act("curious");
        story.Wait(2);
        return story;
    }

    public static Storyboard IsHappy()
    {
        var (story, dozo) = Near();
        dozo.Say("Smack! That was a good one.", "clear");
        return story;
    }

    public static Storyboard SaysGoodbye()
    {
        var story = new Storyboard(s_place.At(Daytime.Evening));
        story.Music("BGM019", 0.25f);
        foreach (var (i, friend) in new[] { Cast.Vezo, Cast.Dozo, Cast.Bimo, Guests.Get("girl") }.Index())
            story.Add(friend, x: new[] { -620, -360, 360, 620 }[i]).Act("dance", then: "dance");
        var brad = story.Add(Bakery.Brad, x: 0, size: 1.3f, order: 1);
        brad.Say("A hundred cupcakes, and not a crumb is left! Thank you for your help.", "clear");
        story.Cue(FarewellStage.NearlyOver);
        story.Effect(Particles.Confetti, new(0, 300));
        brad.Say("Come and see me again soon. Bye-bye!", "greeting");
        return story;
    }

    private static (Storyboard Story, Actor Dozo) Near()
    {
        var story = new Storyboard(s_place);
        return (story, story.Add(Cast.Dozo, x: -240, y: -440, size: 2, order: 1));
    }
}
