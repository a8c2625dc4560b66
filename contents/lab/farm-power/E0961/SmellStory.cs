/*
 * Writes the films about the smell, each as a new storyboard. The four in the park start from
 * Walk, which sets music and Bimo; the three answers differ only in line and act, and go through
 * Feels. The call and the last film stand on the pasture and bring the farmer. E0961_Stage02 plays
 * the sniffing, one answer and the call; the farewell stage gets the last.
 */
namespace Tovana.Contents.Exp.E0961;

/// <summary>The story of a smell, and of where it comes from.</summary>
internal static class SmellStory
{
    /// <summary>
    /// These pauses follow the farmer's requests and give the child time to join in: 4 seconds for
    /// the phew, then 4.5 each for waving and the face, 13 in all.
    /// </summary>
    private const float SecondsToSayPhew = 4, SecondsToMove = 4.5f;

    private static readonly Backdrop s_park = Backdrops.Park.In(Season.Spring);

    /// <summary>What one would see of a smell, if one could.</summary>
    private static readonly ParticleSettings s_smell = Particles.Smoke with { Colors = [Color.Rgb(0xC6C66A, 0.7f), Color.Rgb(0xA9B45C, 0.6f)], Duration = 3, Loops = false };

    public static Storyboard SniffsTheAir()
    {
        var (story, bimo) = Walk();
        bimo.Enter().Say("What a lovely morning for a walk!", "greeting");
        // The smell starts between the two lines, so that Bimo greets the morning first and then
        // has something to sniff at.
        story.Effect(s_smell, new(760, -260));
        bimo.Say("Sniff, sniff! What's that smell?", "surprise");
        return story;
    }

    public static Storyboard HoldsItsNose() => Feels("Phew! Yes, I'm holding my nose, too.", "hold_nose");

    public static Storyboard IsSurprised() => Feels("Oh! Yes, I've never smelled anything like it.", "surprise");

    public static Storyboard Laughs() => Feels("Hee hee! Yes, something smells really funny here.", "smile");

    /// <summary>The farmer on the telephone. The child sees itself while both hold their noses, wave the smell away, and make a face.</summary>
    public static Storyboard Calls()
    {
        var story = new Storyboard(Backdrops.Pasture.In(Season.Spring));
        var farmer = story.Add(Guests.Get("farmer"), x: -60, y: -500, size: 1.35f, order: 2);
        farmer.Say("Hello! Can you smell it, too?", "greeting");
        // From here to SeeTheFriendAlone the child is in view, so all requests to join in must
        // stay between these two calls.
        story.SeeYourself();
        // The same act is given again as what follows, so that the farmer keeps holding the nose
        // while speaking.
        farmer.Act("hold_nose", then: "hold_nose").Say("Hold your nose, and say: phew!");
        story.Wait(SecondsToSayPhew);
        farmer.Say("Now wave the smell away with your hand! Whoosh, whoosh!", "greeting");
        story.Wait(SecondsToMove);
        farmer.Say("And now make a face that says: yuck!", "wrong");
        story.Wait(SecondsToMove);
        story.SeeTheFriendAlone();
        farmer.Say("Ha ha! It comes from my farm. Just follow the trail!", "correct");
        return story;
    }

    /// <summary>What the heap is good for is told next time.</summary>
    public static Storyboard IsPrecious()
    {
        // The backdrop already has two cows and the heap of five in it, so only the speakers are
        // added.
        var story = new Storyboard(DungYard.WithHeap);
        story.Music("BGM019", 0.2f);
        var farmer = story.Add(Guests.Get("farmer"), x: 500);
        var bimo = story.Add(Cast.Bimo, x: -470, order: 1);
        bimo.Say("And what do you do with so much dung?", "curious");
        farmer.Think(Pictures.Get("fire")).Say("I dry it, and then it keeps my house warm!", "correct");
        // Takes the fire away again before Bimo answers.
        farmer.Think(null);
        bimo.Say("Dung can make fire? I want to see that!", "surprise");
        return story;
    }

    /// <summary>
    /// Each answer follows the sniffing, so the smell has the same place as there but a head start
    /// of 1.5 of its 3 seconds. The with makes a copy, and s_smell stays as it is for SniffsTheAir.
    /// </summary>
    private static Storyboard Feels(string line, string act)
    {
        var (story, bimo) = Walk();
        story.Effect(s_smell with { RunsAhead = 1.5f }, new(760, -260));
        bimo.Act(act, then: act).Say(line);
        return story;
    }

    /// <summary>
    /// Bimo is added but doesn't enter here: only SniffsTheAir calls Enter, and in the answers Bimo
    /// is there from the start.
    /// </summary>
    private static (Storyboard Story, Actor Bimo) Walk()
    {
        var story = new Storyboard(s_park);
        story.Music("BGM001", 0.2f);
        return (story, story.Add(Cast.Bimo, x: -160, size: 1.2f, order: 1));
    }
}
