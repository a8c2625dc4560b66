/*
 * Builds the films for the rest of the party, from the song to the fireworks at night, all with
 * every lamp lit. Each film method returns a new Storyboard with its steps in order. Only HasASong
 * takes its stage from PartyPower.Party, which also gives the turtles their instruments; the cake
 * and the fireworks place the turtles themselves, without instruments. The three films around the
 * photo share the close view from Near.
 */
namespace Tovana.Contents.Exp.E1263;

/// <summary>The party goes on: a song, a cake, a photo, and a good night.</summary>
internal static class TigersBirthday
{
    /// <summary>The moment at which the child's photo comes.</summary>
    public const string Photo = "photo";

    public static Storyboard HasASong()
    {
        var (story, band) = PartyPower.Party(PartyLights.Count);
        story.Music("BGM019", 0.4f);
        var tiger = story.Add(Guests.Get("tiger"), x: -420, size: 1.15f, order: 5);
        // Band and tiger are set going before the wait, so they play and dance together for 3
        // before he speaks.
        Play(band);
        tiger.Act("dance", then: "dance");
        story.Wait(3);
        tiger.Say("A song just for me! Thank you, all of you.", "clear");
        tiger.Think(Pictures.Get("birthday cake")).Say("And now, my birthday cake!", "greeting");
        return story;
    }

    public static Storyboard HasCakeForAll()
    {
        // The cake stands where the child has blown out its candles.
        var story = new Storyboard(PartyPower.Place.With(static place => BirthdayCake.Add(place, new(90, -260), order: 25, isLit: false)));
        story.Add(PartyLights.Lit(PartyLights.Count), PartyLights.Place, PartyLights.Lit(PartyLights.Count).Size.Y);
        // The four places leave the middle free for the cake, the tiger and Bimo. Zip ends with
        // the shorter list, so a fifth turtle in Band would be left out unless it gets a place
        // here.
        var band = PartyPower.Band.Zip([-840f, -670, 730, 880], (one, x) => story.Add(one.Turtle, x, size: 0.8f, order: 2)).ToArray();
        var tiger = story.Add(Guests.Get("tiger"), x: -410, y: -400, size: 1.35f, order: 30);
        var bimo = story.Add(Cast.Bimo, x: 540, y: -370, size: 1.15f, order: 30);
        foreach (var guest in (Actor[])[tiger, bimo, .. band])
            guest.Hold(Pictures.Get("shortcake"));
        tiger.Say("Cake for everybody! Mmm!", "eat");
        // With no wait between them the turtles eat together, unlike the turns they take in
        // PartyPower.IsAwaited.
        foreach (var one in band)
            one.Act("eat");
        bimo.Say("What a party! Let's take a photo of it.", "correct");
        return story;
    }

    public static Storyboard HasAPhoto()
    {
        var (story, tiger) = Near();
        // The cue comes before the sound and the line, so the photo is called for before the tiger
        // speaks of it. Whoever listens has to use the same constant.
        story.Cue(Photo);
        story.Sound("sparkle");
        tiger.Say("What a lovely photo! I'll hang it on my wall.", "correct");
        story.Wait(1);
        return story;
    }

    /// <summary>Goes on and on, while the child answers.</summary>
    public static Storyboard Waits()
    {
        var (story, tiger) = Near();
        tiger.Act("greeting");
        // Nothing is spoken here, so the two waits alone give each act its time, 4.4 together.
        story.Wait(2.4f);
        tiger.Act("curious");
        story.Wait(2);
        return story;
    }

    public static Storyboard IsHappy()
    {
        var (story, tiger) = Near();
        tiger.Say("I'm so happy that you came!", "clear");
        return story;
    }

    public static Storyboard EndsWithFireworks()
    {
        var story = new Storyboard(Backdrops.Beach.At(Daytime.Night));
        story.Music("BGM002", 0.25f);
        story.Add(PartyLights.Lit(PartyLights.Count), PartyLights.Place, PartyLights.Lit(PartyLights.Count).Size.Y, order: 1);
        var band = PartyPower.Band.Select((one, i) => story.Add(one.Turtle, x: -30 + (i * 200), size: 0.9f, order: 2)).ToArray();
        var tiger = story.Add(Guests.Get("tiger"), x: -300, size: 1.1f, order: 3);
        var bimo = story.Add(Cast.Bimo, x: -560, size: 1.05f, order: 3);
        story.Sound("firework", 0.5f);
        story.Effect(Particles.Firework, new(0, 330));
        band[0].Say("Look, fireworks!", "surprise");
        story.Effect(Particles.Firework, new(420, 360));
        tiger.Say("That was my best birthday ever. Good night!", "greeting");
        story.Effect(Particles.Firework, new(-420, 350));
        // Ties the ending to a fixed point, where other films count on with Wait. If the lines
        // before it grow longer, check that they still end in time.
        story.At(7);
        story.Effect(Particles.Clear, new(0, 100));
        story.Sound("success");
        bimo.Say("Goodbye, my dear helper! You made the power, and the song.", "greeting");
        return story;
    }

    /// <summary>
    /// Needs the turtles in the order of Band, as Party returns them, or they would move to one
    /// another's instruments. Naming the act twice keeps them playing.
    /// </summary>
    private static void Play(Actor[] band)
    {
        foreach (var (actor, one) in band.Zip(PartyPower.Band))
            actor.Act(one.Plays.Playing, then: one.Plays.Playing);
    }

    /// <summary>
    /// The tiger stands large and low at the same spot each time, so HasAPhoto, Waits and IsHappy
    /// can follow one another without a jump.
    /// </summary>
    private static (Storyboard Story, Actor Tiger) Near()
    {
        var story = new Storyboard(PartyPower.Place);
        story.Add(PartyLights.Lit(PartyLights.Count), PartyLights.Place, PartyLights.Lit(PartyLights.Count).Size.Y);
        return (story, story.Add(Guests.Get("tiger"), x: 330, y: -500, size: 2, order: 1));
    }
}
