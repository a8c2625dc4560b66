namespace Tovana.Contents.Exp.E0263;

/// <summary>The end of the case: who has shown the puppy one film after the other?</summary>
internal static class WhoWasIt
{
    /// <summary>The moment at which the child's photo comes.</summary>
    public const string Photo = "photo";

    private const float Size = 1.2f;

    public static Storyboard AsksTheDetective()
    {
        var story = new Storyboard(PuppyCase.Room);
        story.Music("BGM002", 0.2f);
        var detective = story.Add(PuppyCase.Detective, x: -260, size: Size);
        var puppy = story.Add(PuppyCase.Puppy, x: 260, size: Size);
        detective.Hold(Pictures.Get("magnifying glass"));
        puppy.Think(Pictures.Get("clapper board"));
        detective.Say("Somebody showed Dodu all those videos. But who?", "curious");
        foreach (var (x, y) in new[] { (-520, 60), (-440, 230), (-80, 250) })
            story.Add(Pictures.Get("red question mark"), new(x, y), 110, order: 5).Appear();
        story.Sound("question");
        puppy.Act("curious");
        return story;
    }

    /// <summary>The detective waits for her scooter.</summary>
    public static Storyboard HasATrail()
    {
        var (story, detective, _, trail) = Outside();
        detective.Say("Somebody knows that Dodu loves ball games. And here's a trail!", "surprise");
        foreach (var print in trail)
        {
            print.Appear();
            story.Sound("pop", 0.5f);
            story.Wait(0.25f);
        }
        story.Wait(0.8f);
        return story;
    }

    public static Storyboard WantsToRide()
    {
        var (story, detective, bimo, _) = Outside();
        detective.Act("curious");
        story.Wait(2.4f);
        bimo.Act("greeting");
        story.Wait(2.2f);
        return story;
    }

    /// <summary>The trail has ended at a house with a purple roof.</summary>
    public static Storyboard OpensTheDoor()
    {
        const float HouseX = 400, HouseSize = 1.4f;
        Doorway door = null!;
        var story = new Storyboard(Backdrops.Meadow.With(place =>
        {
            (var house, door) = Cottage.Add(place, new(HouseX, Backdrops.Meadow.Where(Place.Ground).Bottom), order: 1, Colors.Purple);
            house.LocalScale = new(HouseSize, HouseSize, 1);
        }));
        var app = story.Add(FilmApp.Figure, x: 290, size: 1.05f, order: 3);
        var detective = story.Add(PuppyCase.Detective, x: -420, size: Size, order: 3);
        var puppy = story.Add(PuppyCase.Puppy, x: -130, size: 1.1f, order: 4);
        story.Do(() => door.Put(app.Figure));
        story.Wait(0.6f);
        story.Sound("door");
        story.Do(() => door.Open().Forget());
        story.Wait(0.9f);
        story.Do(() => door.Release(app.Figure));
        app.Slide(app.Middle + new Vector2(210, -60), 0.7f);
        app.Say("Hello! I'm the video app on Dodu's phone.", "greeting");
        detective.Say("Did you show him all those videos?", "curious");
        app.Think(Pictures.Get("soccer ball")).Say("Yes! I remember what he likes. He liked a video about a ball game, so I showed him more and more.", "correct");
        app.Think(null);
        puppy.Say("And then I forgot to play!", "surprise");
        detective.Say("An app doesn't know when it's enough. But you do, Dodu!", "correct");
        puppy.Say("One video, and then I'll play outside!", "clear");
        return story;
    }

    /// <summary>The detective is proud of her helper.</summary>
    public static Storyboard IsSolved()
    {
        var story = new Storyboard(PuppyCase.Garden);
        var detective = story.Add(PuppyCase.Detective, x: 330, y: -500, size: 2, order: 2);
        detective.Act("greeting");
        story.Wait(2.4f);
        detective.Act("correct");
        story.Wait(2.2f);
        return story;
    }

    public static Storyboard HangsUpThePhoto()
    {
        var story = new Storyboard(PuppyCase.Garden);
        var detective = story.Add(PuppyCase.Detective, x: 330, y: -500, size: 2, order: 2);
        story.Cue(Photo);
        story.Sound("sparkle");
        detective.Say("This photo belongs in my book of clever helpers!", "correct");
        story.Wait(1);
        return story;
    }

    public static Storyboard PlaysOutside()
    {
        var story = new Storyboard(PuppyCase.Garden.At(Daytime.Evening));
        story.Music("BGM002", 0.25f);
        var puppy = story.Add(PuppyCase.Puppy, x: 330, size: Size, order: 2);
        var bimo = story.Add(Cast.Bimo, x: -120, size: Size, order: 2);
        var detective = story.Add(PuppyCase.Detective, x: -470, size: Size, order: 2);
        var ball = story.Add(Pictures.Get("soccer ball"), new(230, story.Ground + 60), 120, order: 4);
        puppy.Face(bimo).Say("Catch, Bimo!");
        Kick(puppy, -20);
        Kick(bimo, 230);
        story.Wait(0.9f);
        puppy.Say("Playing is even better than watching!", "clear");
        detective.Say("The case is solved. Goodbye, my clever helper!", "greeting");
        story.Effect(Particles.Clear, new(0, 100));
        story.Wait(1);
        return story;

        void Kick(Actor friend, float to)
        {
            friend.Act("kick");
            story.Wait(0.46f);
            story.Sound("kick");
            ball.Act("roll", then: "roll").Slide(new(to, story.Ground + 60), 0.9f);
            story.Wait(0.44f);
        }
    }

    private static (Storyboard Story, Actor Detective, Actor Bimo, Actor[] Trail) Outside()
    {
        var story = new Storyboard(PuppyCase.Garden);
        Actor[] trail = [.. Enumerable.Range(0, 5).Select(i => story.Add(Pictures.Get("footprints"), new(-170 + (i * 125), story.Ground - 20 - (i % 2 * 50)), 90, order: 1))];
        return (story, story.Add(PuppyCase.Detective, x: -330, size: Size, order: 2), story.Add(Cast.Bimo, x: 470, size: Size, order: 2), trail);
    }
}
