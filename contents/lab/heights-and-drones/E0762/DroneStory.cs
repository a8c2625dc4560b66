/*
 * Sets out four short films, each call building and returning a new storyboard whose moves, lines,
 * sounds and pauses are written in playing order. The two films in the workshop start from Meet,
 * while the two outdoors set up their own backdrop and cast. E0762Scene hands the methods over
 * uncalled, and the stages play them around the child's tasks.
 */
namespace Tovana.Contents.Exp.E0762;

/// <summary>The story of the drone: from an idea to the first picture of Milo.</summary>
internal static class DroneStory
{
    /// <summary>
    /// The stages put up this same backdrop, so that the room doesn't change when a film gives way
    /// to play.
    /// </summary>
    public static Backdrop Workshop => Backdrops.ToyRoom.In(Season.Winter);

    public static Storyboard NeedsWings()
    {
        var (story, vezo, bimo) = Meet();
        bimo.Say("Milo is stuck high up on the mountain!", "wrong");
        vezo.Think(Vehicles.Get("drone").ToPicture()).Say("Then let's build a drone. It can fly up there!", "correct");
        return story;
    }

    public static Storyboard FetchesTheParts()
    {
        var (story, vezo, bimo) = Meet();
        bimo.Say("We're a great team!", "clear");
        vezo.Say("I'll get the parts!", "correct");
        vezo.Leave();
        story.Wait(0.8f);
        story.Sound("rattle");
        story.Wait(0.8f);
        return story;
    }

    /// <summary>Wind blows, but it stays in the air.</summary>
    public static Storyboard FliesForTheFirstTime()
    {
        var story = new Storyboard(Backdrops.Garden.In(Season.Winter));
        story.Music("BGM009", 0.2f);
        var vezo = story.Add(Cast.Vezo, x: -620, size: 1.2f);
        var bimo = story.Add(Cast.Bimo, x: -370, size: 1.1f);
        var drone = story.Add(Vehicles.Get("drone"), 400, story.Ground + 60, 0.8f, order: 2);
        vezo.Say("Everybody stand back! Ready, set, go!", "greeting");
        story.Sound("drone", 0.5f);
        // Same x as at the start, so it rises straight up; the next slide takes it 220 to the left
        // and 80 higher.
        drone.Slide(new(400, 220), 2);
        bimo.Say("Wow! It's really flying!", "surprise");
        drone.Slide(new(180, 300), 1.4f);
        vezo.Say("Now somebody has to steer it. You can do that!", "correct");
        return story;
    }

    public static Storyboard FindsMilo()
    {
        var story = new Storyboard(Backdrops.AmongPeaks);
        story.Effect(Particles.Snow, default);
        // The crag is placed from this point too, so Milo keeps his footing when the point is
        // moved.
        Vector2 feet = new(230, -130);
        story.Add(MountainRescue.Crag, MountainRescue.CragBelow(feet), MountainRescue.CragHeight);
        var milo = story.Add(MountainRescue.Milo, feet.X, feet.Y, 1.2f, order: 1);
        var drone = story.Add(Vehicles.Get("drone"), -1300, 80, 0.8f, order: 2);
        story.Sound("drone", 0.5f);
        drone.Slide(new(-330, 190), 2);
        story.Wait(1.4f);
        milo.Say("Oh! What a funny bird!", "surprise");
        milo.Say("Have you come to get me? I'm too heavy for you.", "curious");
        milo.Think(Pictures.Get("sandwich")).Say("But could you bring me something to eat?", "correct");
        story.Sound("drone", 0.5f);
        drone.Face(-1400).Slide(new(-1400, 330), 2.4f);
        milo.Think(null).Say("See you soon, little bird!", "greeting");
        return story;
    }

    /// <summary>
    /// Hands back the actors along with the storyboard, because the caller goes on adding to that
    /// very one.
    /// </summary>
    private static (Storyboard Story, Actor Vezo, Actor Bimo) Meet()
    {
        var story = new Storyboard(Workshop);
        story.Music("BGM009", 0.2f);
        return (story, story.Add(Cast.Vezo, x: 230, size: 1.5f, order: 1), story.Add(Cast.Bimo, x: -260, size: 1.2f));
    }
}
