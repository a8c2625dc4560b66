namespace Tovana.Contents.Coding.C0666;

/// <summary>Where the fires came from, and what the town says when they are out.</summary>
internal static class FireFilms
{
    private static readonly (Vector2 At, float Height)[] s_plants = [(new(430, -350), 170), (new(610, -340), 200), (new(-620, -345), 190)];

    public static Storyboard Opening()
    {
        var (story, vezez) = Begin(Daytime.Day);
        // All is well, until they catch fire before her eyes.
        vezez.Enter().Say("Hello! This is my drone. It looks after the plants on the roofs.", "greeting");
        story.Sound("fire");
        foreach (var (at, height) in s_plants)
            story.Add(Pictures.Get("fire"), at + new Vector2(0, height * 0.3f), height).Appear();
        story.Wait(1);
        vezez.Say("Oh no, the plants are on fire! Quick, little drone, we need water!", "surprise");
        return story;
    }

    public static Storyboard Ending()
    {
        var (story, vezez) = Begin(Daytime.Night);
        vezez.Enter().Say("All the fires are out. Thank you, clever firefighter! And if you ever see a fire: go outside, and call for help!", "talk");
        story.Sound("cheer");
        vezez.Act("clear", then: "clear");
        story.Wait(1);
        return story;
    }

    /// <summary>On a roof with some plants, beside the drone.</summary>
    private static (Storyboard Story, Actor Vezez) Begin(Daytime time)
    {
        var story = new Storyboard(Backdrops.Rooftops.At(time));
        foreach (var (at, height) in s_plants)
            story.Add(Pictures.Get("potted plant"), at, height);
        var vezez = story.Add(Cast.Vezez, x: -370);
        vezez.Wear(Things.HardHat(Colors.Red));
        story.Add(Vehicles.Get("drone"), x: 100);
        return (story, vezez);
    }
}
