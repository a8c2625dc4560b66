namespace Tovana.Contents.Coding.C0366;

/// <summary>Who wants photos, and of whom.</summary>
internal static class ArcticFilm
{
    /// <summary>One looks at each picture before something is said about it.</summary>
    private const float LookSeconds = 1, BeforeCut = 0.4f;

    public static Storyboard Opening()
    {
        var story = new Storyboard(Backdrops.SnowField);
        story.Add(Animals.Get("polar bear"), x: 330).Act("greeting");
        story.Add(Animals.Get("snowy owl"), x: 620);
        var vezez = story.Add(Cast.Vezez, x: -300);
        vezez.Hold(Pictures.Get("camera"));
        story.Wait(LookSeconds);
        vezez.Say("Hello from the Arctic! I want photos of everybody here!", "greeting");
        story.Wait(BeforeCut);
        story.Change(Backdrops.SnowField);
        var car = story.Add(Vehicles.Get("car"), x: 0);
        story.Add(Pictures.Get("camera"), car.Place + new Vector2(0, 330), height: 130);
        story.Wait(LookSeconds);
        story.Say("And here's the car that takes them!");
        return story;
    }
}
