/*
 * Makes the films around the call, each as a new storyboard whose steps play in the order in which
 * they are added. Rings comes before the call is taken and ShowsAnEye after it, both in the first
 * stage; IsClean opens the third, once the snow has been wiped off. Places and sizes match those
 * of the stages, so that nothing jumps between film and play.
 */
namespace Tovana.Contents.Exp.E0761;

/// <summary>The story of the call: somebody is up there in the snow.</summary>
internal static class SnowedInPhone
{
    /// <summary>Where a snowman stands whom Bimo likes to talk to.</summary>
    public static Backdrop Field { get; } = Backdrops.SnowField.With(static field =>
        field.Figure(Guests.Get("snowman"), new(520, Backdrops.SnowField.Where(Place.Ground).Bottom), 1.2f, order: -1));

    public static Storyboard Rings()
    {
        var story = new Storyboard(Field);
        story.Music("BGM012", 0.2f);
        story.Effect(Particles.Snow, default);
        // The first stage puts its own Bimo at the same x and size; change both together.
        var bimo = story.Add(Cast.Bimo, x: -530, size: 1.3f, order: 1);
        bimo.Say("Hello, snowman! You look lovely.", "greeting");
        story.Sound("phone");
        bimo.Hold(Pictures.Get("mobile phone")).Say("Oh! My phone is ringing.", "surprise");
        return story;
    }

    /// <summary>Whoever calls is too near, and its phone is full of snow.</summary>
    public static Storyboard ShowsAnEye()
    {
        // Backdrop, goat, snow and frame are those that the second stage lays out for wiping, so
        // the film can give way to it unnoticed.
        var story = new Storyboard(CallPicture.View);
        var milo = story.Add(MountainRescue.Milo, CallPicture.Near.X, CallPicture.Near.Y, CallPicture.NearSize);
        story.Add(CallPicture.Snow, default, CallPicture.Screen.Y, order: 2);
        story.Add(CallPicture.Frame, default, Backdrop.Height, order: 3);
        story.SeeYourself();
        story.Sound("wind", 0.4f);
        milo.Say("Hello? Hello! Is anybody there?", "idle");
        milo.Say("Oh, you're there!", "idle");
        milo.Say("Can you see me? My phone fell into the snow.", "idle");
        return story;
    }

    /// <summary>He tells what has happened.</summary>
    public static Storyboard IsClean()
    {
        var story = new Storyboard(Backdrops.AmongPeaks);
        story.Effect(Particles.Snow, default);
        Vector2 feet = new(-60, -120);
        // Rock and goat are both placed from feet, so moving that point moves them together; order
        // 1 keeps Milo before the rock.
        story.Add(MountainRescue.Crag, MountainRescue.CragBelow(feet), MountainRescue.CragHeight);
        var milo = story.Add(MountainRescue.Milo, feet.X, feet.Y, 1.25f, order: 1);
        milo.Say("Now you can see me! I'm Milo.", "greeting");
        story.SeeYourself();
        milo.Say("It's so nice to meet you!", "correct");
        milo.Think(Pictures.Get("tulip")).Say("I climbed up here to look for flowers.", "curious");
        story.Sound("wind", 0.5f);
        milo.Think(Pictures.Get("snowflake")).Say("Then it snowed and snowed, and now my path is gone!", "wrong");
        milo.Think(null).Say("My fur is warm, but I'm so hungry! Can you help me?", "curious");
        // The child sees itself, and can nod.
        story.Wait(1.5f);
        story.SeeTheFriendAlone();
        milo.Say("Oh, thank you! I'll wait here.", "correct");
        return story;
    }
}
