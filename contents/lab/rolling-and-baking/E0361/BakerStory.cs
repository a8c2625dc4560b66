namespace Tovana.Contents.Exp.E0361;

/// <summary>The story of this mission: Bread has to bake a hundred cupcakes, and doesn't know how.</summary>
internal static class BakerStory
{
    private static readonly Picture s_book = Pictures.Get("orange book");

    /// <summary>He has read the answer, and reaches for his telephone.</summary>
    public static Storyboard IsAlone()
    {
        var (story, bread) = Kitchen();
        story.Music("BGM010", 0.2f);
        bread.Say("I'll call you! Then you can see my bakery.", "correct");
        return story;
    }

    /// <summary>Near, as one sees somebody on a telephone.</summary>
    public static Storyboard Calls()
    {
        var story = new Storyboard(Bakery.Kitchen);
        var bread = story.Add(Bakery.Bread, x: -60, y: -620, size: 2, order: 2);
        bread.Say("Hello! It's so good to see you.", "greeting");
        story.SeeYourself();
        bread.Say("Look, this is my bakery. The summer party is tomorrow!", "talk");
        bread.Say("And I need a hundred cupcakes. A hundred!", "surprise");
        story.Add(Pictures.Get("flour"), new(430, -430), 330, order: 3);
        var fly = story.Add(Pictures.Get("fly"), new(1280, 240), 110, order: 5);
        story.Sound("fly");
        fly.Slide(new(240, 120), 1.6f);
        bread.Say("Oh no! Flies! They want to get into my flour!", "wrong");
        return story;
    }

    /// <summary>He ducks and ducks; this one goes on and on.</summary>
    public static Storyboard HasFlies()
    {
        var (story, bread) = Kitchen();
        story.Add(Pictures.Get("flour"), new(150, 14), 120);
        bread.Act("surprise");
        story.Wait(1.5f);
        bread.Act("wrong");
        story.Wait(1.5f);
        return story;
    }

    /// <summary>He scratches his head; this one goes on and on.</summary>
    public static Storyboard Wonders()
    {
        var (story, bread) = Kitchen(x: 0);
        story.Add(CupcakePictures.Whole(Flavour.Strawberry).InBubble(-0.9f), new(330, 190), 250);
        bread.Act("curious");
        story.Wait(2);
        bread.Act("wrong");
        story.Wait(2);
        return story;
    }

    /// <summary>What comes of guessing.</summary>
    public static Storyboard GuessesWrong()
    {
        var (story, bread) = Kitchen();
        var bimo = story.Add(Cast.Bimo, x: 330, order: 1);
        bread.Say("I'll just guess! A fish, and an onion, and in they go.", "throw");
        var cupcake = story.Add(CupcakePictures.Whole(Flavour.Chocolate, mood: Mood.Sad), new(90, story.Ground + 130), 230, order: 3).Appear();
        story.Add(Pictures.Get("fish"), new(60, story.Ground + 300), 120, order: 4).Appear();
        story.Add(Pictures.Get("onion"), new(150, story.Ground + 280), 90, order: 4).Appear();
        story.Effect(Particles.Smoke, cupcake.Middle);
        bimo.Say("Yuck! Fish and onion? Nobody can eat that!", "wrong");
        return story;
    }

    /// <summary>Grandmother knew how it is done.</summary>
    public static Storyboard FindsTheBook()
    {
        var (story, bread) = Kitchen();
        bread.Say("My grandmother baked the best cupcakes. Where's her book?", "curious");
        bread.Walk(120);
        story.Wait(1);
        bread.Hold(s_book).Say("Here it is!", "jump");
        return story;
    }

    /// <summary>He holds it up; this one goes on and on.</summary>
    public static Storyboard HoldsTheBook()
    {
        var (story, bread) = Kitchen(x: -330);
        bread.Hold(s_book).Act("greeting");
        story.Wait(2);
        bread.Act("jump");
        story.Wait(2);
        return story;
    }

    /// <summary>A window is open.</summary>
    public static Storyboard IsBlownAway()
    {
        var (story, bread) = Kitchen();
        var bimo = story.Add(Cast.Bimo, x: 330, order: 1);
        bread.Hold(s_book).Say("Let's see what my grandmother wrote.", "talk");
        story.Sound("wind");
        foreach (var (i, from) in new[] { -140f, -60, 20, 90 }.Index())
            story.Add(Pictures.Get("page with curl"), new(from, story.Ground + 200), 130, order: 5).Appear().Slide(new(1200, 120 + (i * 110)), 3.6f);
        bimo.Say("Oh no, the wind! It's tearing the pages to pieces.", "surprise");
        return story;
    }

    /// <summary>Half of the book can be read.</summary>
    public static Storyboard SmellsGood()
    {
        var (story, bread) = Kitchen();
        var bimo = story.Add(Cast.Bimo, x: 330, order: 1);
        bread.Say("The cake mix is in its paper cases. What comes after that?", "curious");
        bimo.Say("Let's turn the page!", "correct");
        return story;
    }

    /// <summary>All steps are known.</summary>
    public static Storyboard TastesTheFirst()
    {
        var (story, bread) = Kitchen();
        bread.Hold(CupcakePictures.Whole(Flavour.Strawberry, Cream.Vanilla)).Say("Flour, eggs, milk, and a strawberry on top. Mmm!", "eat");
        bread.Say("Now I know how it's done. Thank you!", "jump");
        return story;
    }

    /// <summary>One is not a hundred.</summary>
    public static Storyboard IsHappy()
    {
        var (story, bread) = Kitchen();
        var bimo = story.Add(Cast.Bimo, x: 330, order: 1);
        bread.Say("One cupcake is done. And now ninety-nine more!", "surprise");
        bimo.Say("We'll help you with all of them!", "correct");
        return story;
    }

    private static (Storyboard Story, Actor Bread) Kitchen(float x = -220)
    {
        var story = new Storyboard(Bakery.Kitchen);
        return (story, story.Add(Bakery.Bread, x, size: 1.2f));
    }
}
