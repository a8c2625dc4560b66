namespace Tovana.Contents.Exp.E0262;

/// <summary>The story around the phone and the watch.</summary>
internal static class PuppyAsks
{
    public static Storyboard LooksForHelp()
    {
        var story = new Storyboard(PuppyCase.Room);
        story.Music("BGM017", 0.2f);
        var puppy = story.Add(PuppyCase.Puppy, x: 250, size: 1.3f);
        var detective = story.Add(PuppyCase.Detective, x: -250, size: 1.3f);
        puppy.Feel(Mood.Sad);
        puppy.Say("I'm still so sad, and I don't know why.", "wrong");
        detective.Hold(Pictures.Get("magnifying glass"));
        detective.Say("Your phone and your watch may know!", "correct");
        return story;
    }

    /// <summary>What the signs mean that are counted in the graph.</summary>
    public static Storyboard AllOfItIsData()
    {
        var story = new Storyboard(PuppyCase.Room);
        var detective = story.Add(PuppyCase.Detective, x: -330, size: 1.3f);
        var puppy = story.Add(PuppyCase.Puppy, x: 330, size: 1.3f).Feel(Mood.Sad);
        detective.Say("Everything that a phone and a watch remember is called data.", "greeting");
        puppy.Think(E0262_Signs.Heart).Say("A heart: I liked that video!", "correct");
        puppy.Think(E0262_Signs.Anger).Say("An angry face: I didn't like it.", "wrong");
        puppy.Think(E0262_Signs.Watch).Say("An hourglass: I watched it for a long time.");
        puppy.Think(null);
        detective.Say("Let's count them all. Then the data will tell us a story!", "correct");
        return story;
    }
}
