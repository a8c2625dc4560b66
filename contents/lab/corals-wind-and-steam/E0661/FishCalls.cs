/*
 * Builds the storyboards of the telephone call and the dive, each one as steps in the order in
 * which they are seen. E0661Stage4 plays HearsThePhone and CallsFromTheSea, shows
 * WantsToSeeUnderWater during the choice, and ends with DivesDown. The films that begin at the
 * water's edge start from AtTheSea, and those that go under share Sink. UnderWater ties DivesDown
 * to the stage, which stops its music at that cue.
 */
namespace Tovana.Contents.Exp.E0661;

/// <summary>How the little fish asks for help, and how Bimo gets down to it.</summary>
internal static class FishCalls
{
    /// <summary>The moment at which the music of the beach ends.</summary>
    public const string UnderWater = "under water";

    private const float Near = 3.2f;

    /// <summary>Whoever goes into the sea has a grown-up there.</summary>
    public static Backdrop Beach { get; } = Backdrops.Beach.With(static beach =>
        beach.Figure(Guests.Get("father"), new(610, Backdrops.Beach.Where(Place.Ground).Bottom + 20), 1.15f, order: -1));

    public static Storyboard HearsThePhone()
    {
        var story = new Storyboard(Beach);
        story.Music("BGM001", 0.2f);
        story.Add(Things.SandCastle(), new(170, story.Ground + 90), 200);
        var bimo = story.Add(Cast.Bimo, x: -160, size: 1.3f, order: 2);
        bimo.Say("One more tower, and my castle is ready!", "clap");
        story.Sound("phone");
        bimo.Hold(Pictures.Get("mobile phone")).Say("Oh! Who's calling me at the beach?", "surprise");
        return story;
    }

    /// <summary>The little fish on the telephone, near and alone.</summary>
    public static Storyboard CallsFromTheSea()
    {
        var story = new Storyboard(Reef.Place);
        var fish = story.Add(Reef.LittleFish, x: -120, y: -240, size: Near, order: 2);
        fish.Say("Hello? I'm a little fish, and I live in a coral reef.", "greeting");
        story.SeeYourself();
        fish.Say("Oh, and who are you? Do you have fins, too?", "surprise");
        fish.Say("Wave to me with your fins or your hands!", "smile");
        // Leaves the child time to wave before the fish is seen alone again.
        story.Wait(1.5f);
        story.SeeTheFriendAlone();
        fish.Think(Corals.Pale(0));
        fish.Say("My coral is turning white! Please come and help me.", "wrong");
        return story;
    }

    /// <summary>Goes on and on while the child thinks. There is room below for the answers.</summary>
    public static Storyboard WantsToSeeUnderWater()
    {
        // Neither this film nor AtTheSea sets any music, because E0661Stage4 has started BGM001
        // itself and lets it run on through the choice and the dive.
        var (story, bimo) = AtTheSea();
        bimo.Act("curious");
        story.Wait(2.5f);
        bimo.Act("wrong");
        story.Wait(2.5f);
        return story;
    }

    public static Storyboard LooksThroughAGlass()
    {
        var (story, bimo) = AtTheSea();
        story.Do(() => bimo.Figure.Put(Fit.Eyes, Things.Glass(), 100, new(-48, 4)));
        bimo.Say("I'll look through the glass. Here I go!", "hold_nose");
        story.Change(Reef.Place, bimo);
        story.Sound("splash");
        // Sink aims with the middle of the figure, so it adds Middle.Y - Place.Y to the ground. If
        // his middle were 200 above his place, it would stop 200 above the ground, and he would
        // not sink in halfway.
        Sink(story, bimo);
        bimo.Feel(Mood.Disgusted);
        story.Effect(Particles.Bubbles, bimo.Middle);
        bimo.Say("Blub! The water gets into my eyes. I can't see a thing!", "wrong");
        return story;
    }

    public static Storyboard DivesDown()
    {
        var (story, bimo) = AtTheSea();
        story.Do(() => bimo.Figure.Dive());
        bimo.Say("Goggles! They keep the water out of my eyes.", "correct");
        story.Change(Reef.Place, bimo);
        story.Sound("splash");
        Sink(story, bimo);
        story.Effect(Particles.Bubbles, bimo.Middle);
        // Stands after the splash and the sinking, so that the music of the beach lasts until he
        // is down. E0661Stage4 hangs its StopBGM on this same constant.
        story.Cue(UnderWater);
        bimo.Say("Wow! Now I can see everything. Where's our little fish?", "surprise");
        return story;
    }

    /// <summary>Down to the ground of the sea.</summary>
    private static void Sink(Storyboard story, Actor bimo) => bimo.Slide(new(0, story.Ground + bimo.Middle.Y - bimo.Place.Y), 1.2f);

    /// <summary>
    /// Makes a new story and a new Bimo at each call, so the steps that one film adds do not turn
    /// up in another.
    /// </summary>
    private static (Storyboard Story, Actor Bimo) AtTheSea()
    {
        var story = new Storyboard(Beach);
        return (story, story.Add(Cast.Bimo, x: 0, size: 1.4f, order: 2));
    }
}
