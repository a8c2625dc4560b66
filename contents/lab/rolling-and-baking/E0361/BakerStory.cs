namespace Tovana.Contents.Exp.E0361;

/// <summary>The story of this mission: Brad has to bake a hundred cupcakes, and doesn't know how.</summary>
internal static class BakerStory
{
    /// <summary>Where he is when he has found his grandmother's book.</summary>
    private const float FoundAt = -330;

    /// <summary>From one step of the recipe that comes to life to the next, and as long before the first one.</summary>
    private const float BetweenSteps = 2;

    private static readonly Picture s_book = Pictures.Get("orange book");

    /// <summary>He has read the answer, and reaches for his telephone.</summary>
    public static Storyboard IsAlone()
    {
        var (story, brad) = Kitchen();
        story.Music("BGM009", 0.2f);
        brad.Hold(Pictures.Get("mobile phone")).Say("I'll call you! Then you can see my bakery.", "correct");
        return story;
    }

    /// <summary>Near, as one sees somebody on a telephone.</summary>
    public static Storyboard Calls()
    {
        var story = new Storyboard(Bakery.Kitchen);
        var brad = story.Add(Bakery.Brad, x: -60, y: -620, size: 2, order: 2);
        brad.Say("Hello! I'm so glad you're there!", "greeting");
        story.SeeYourself();
        brad.Say("Look, this is my bakery. The summer party is tomorrow!", "talk");
        brad.Say("And I need a hundred cupcakes. A hundred!", "surprise");
        // The flies come to where the frame was.
        story.SeeTheFriendAlone();
        story.Add(Pictures.Get("flour"), new(430, -430), 330, order: 3);
        story.Sound("fly");
        foreach (var (i, at) in new Vector2[] { new(260, 110), new(470, 230), new(620, 40) }.Index())
            story.Add(Pictures.Get("fly"), new(1280 + (i * 90), 240), 110, order: 5).Act("fly", then: "fly").Slide(at, 1.6f);
        brad.Say("Oh no! Flies! They want to get into my flour!", "wrong");
        return story;
    }

    /// <summary>He ducks and ducks; this one goes on and on.</summary>
    public static Storyboard HasFlies()
    {
        var (story, brad) = Kitchen();
        story.Add(Pictures.Get("flour"), new(150, 14), 120);
        brad.Act("surprise");
        story.Wait(1.5f);
        brad.Act("wrong");
        story.Wait(1.5f);
        return story;
    }

    /// <summary>The flies are gone; this one goes on and on.</summary>
    public static Storyboard IsRelieved()
    {
        var (story, brad) = Kitchen();
        story.Add(Pictures.Get("flour"), new(150, 14), 120);
        brad.Act("jump");
        story.Wait(2);
        return story;
    }

    /// <summary>He scratches his head; this one goes on and on.</summary>
    public static Storyboard Wonders()
    {
        var (story, brad, _) = Together();
        story.Add(CupcakePictures.Whole(Flavour.Strawberry).InBubble(-0.9f), new(80, 210), 230);
        brad.Act("curious");
        story.Wait(2);
        brad.Act("wrong");
        story.Wait(2);
        return story;
    }

    /// <summary>What comes of guessing.</summary>
    public static Storyboard GuessesWrong()
    {
        var (story, brad, bimo) = Together();
        var (at, height) = (new Vector2(90, story.Ground + 130), 230);
        story.Add(CupcakePictures.Whole(Flavour.Chocolate, mood: Mood.Calm), at, height, order: 3);
        Actor[] things = [story.Add(Pictures.Get("fish"), new(-320, story.Ground - 60), 130, order: 4), story.Add(Pictures.Get("onion"), new(-170, story.Ground - 60), 110, order: 4)];
        brad.Say("I'll just guess! A fish, and an onion, and in they go.", "throw");
        story.Wait(-2);
        foreach (var thing in things)
        {
            story.Sound("jump");
            thing.Hop(at + new Vector2(0, 40));
            story.Wait(0.5f);
            thing.Vanish();
        }
        story.Wait(0.6f);
        story.Effect(Particles.Smoke with { Duration = 1.5f, Loops = false }, at);
        story.Add(CupcakePictures.Whole(Flavour.Chocolate, mood: Mood.Sad), at, height, order: 5).Appear();
        bimo.Say("Yuck! Fish and onion? Nobody can eat that!", "wrong");
        return story;
    }

    /// <summary>Grandmother knew how it is done.</summary>
    public static Storyboard FindsTheBook()
    {
        var (story, brad, _) = Together(x: 10);
        var book = story.Add(s_book, new(FoundAt - 170, story.Ground + 40), 130, order: 1);
        brad.Say("My grandmother baked the best cupcakes. Where's her book?", "curious");
        brad.Walk(FoundAt);
        story.Wait(1);
        story.Do(() => book.Figure.Node.IsSwitchedOn = false);
        brad.Hold(s_book).Say("Here it is!", "jump");
        return story;
    }

    /// <summary>He holds it up; this one goes on and on.</summary>
    public static Storyboard HoldsTheBook()
    {
        var (story, brad, _) = Together(FoundAt);
        brad.Hold(s_book).Act("greeting");
        story.Wait(2);
        brad.Act("jump");
        story.Wait(2);
        return story;
    }

    /// <summary>A window is open.</summary>
    public static Storyboard IsBlownAway()
    {
        var (story, brad, bimo) = Together();
        brad.Hold(s_book).Say("Let's see what my grandmother wrote.", "talk");
        story.Wait(-1.8f);
        var pages = Recipe.Steps.Select((_, i) => story.Add(Pictures.Get("page with curl"), new(30 + (i % 4 * 125), 250 - (i / 4 * 150)), 125, order: 5)).ToArray();
        foreach (var page in pages)
        {
            if (page == pages[^1])
                story.Sound("paper");
            page.Appear();
            story.Do(() => page.Figure.Node.ShakePlace(new(10), 0.2f));
            story.Wait(0.35f);
        }
        story.Wait(0.5f);
        story.Sound("wind");
        foreach (var (i, page) in pages.Index())
            page.Slide(i % 2 == 0 ? new(1200, 60 + (i * 55)) : new(page.Middle.X - (i / 4 * 60), story.Ground - 40 - (i / 4 * 25)), 3.6f);
        brad.Act("wrong").Feel(Mood.Sad);
        bimo.Say("Oh no, the wind! It's tearing the pages to pieces.", "surprise");
        return story;
    }

    /// <summary>Half of the book can be read.</summary>
    public static Storyboard SmellsGood()
    {
        var (story, brad, bimo) = Together();
        ShowSteps(story, Recipe.Steps.Take(4));
        brad.Hold(s_book);
        story.At(2 * BetweenSteps);
        brad.Say("The batter is in its paper cups. What comes after that?", "curious");
        story.At(4.4f * BetweenSteps);
        bimo.Say("Let's turn the page!", "correct");
        story.Wait(0.6f);
        return story;
    }

    /// <summary>All steps are known.</summary>
    public static Storyboard TastesTheFirst()
    {
        var (story, brad, _) = Together();
        ShowSteps(story, Recipe.Steps.Skip(4));
        brad.Hold(Bakery.FirstCupcake);
        story.At(2 * BetweenSteps);
        brad.Say("Flour, eggs, milk, and a strawberry on top. Mmm!", "eat");
        // The bow on the box comes last.
        story.At(5.5f * BetweenSteps);
        story.Sound("clear");
        story.Effect(Particles.Confetti, new(0, 300));
        story.Wait(2);
        return story;
    }

    /// <summary>The recipe is done, and the music of the game with it.</summary>
    public static Storyboard IsGrateful()
    {
        var (story, brad, _) = Together();
        brad.Hold(Bakery.FirstCupcake).Say("Now I know how it's done. Thank you!", "jump");
        return story;
    }

    /// <summary>He waves with his cupcake; this one goes on and on.</summary>
    public static Storyboard WaitsForAHighFive()
    {
        var (story, brad, bimo) = Together();
        brad.Hold(Bakery.FirstCupcake).Act("greeting");
        story.Wait(2.5f);
        bimo.Act("jump");
        story.Wait(2);
        return story;
    }

    /// <summary>One is not a hundred.</summary>
    public static Storyboard IsHappy()
    {
        var (story, brad, bimo) = Together();
        brad.Hold(Bakery.FirstCupcake).Say("One cupcake is done. And now ninety-nine more!", "surprise");
        bimo.Say("We'll help you with all of them!", "correct");
        return story;
    }

    /// <summary>Everybody is glad; this one goes on and on.</summary>
    public static Storyboard Dance()
    {
        var (story, brad, bimo) = Together();
        foreach (var friend in new[] { brad, bimo })
            friend.Act("dance", then: "dance");
        story.Wait(4);
        return story;
    }

    /// <summary>Four pages of the recipe, which come to life one after the other.</summary>
    private static void ShowSteps(Storyboard story, IEnumerable<RecipeStep> steps)
    {
        const float Size = 0.42f;
        foreach (var (i, step) in steps.Index())
        {
            var page = story.Add(Things.Frame(Recipe.Width + 70, Recipe.Height + 70), new(60 + (i % 2 * 310), 250 - (i / 2 * 225)), (Recipe.Height + 70) * Size, order: 5);
            Node thing = null!;
            story.Do(() =>
            {
                var picture = new Node("page", page.Figure.Node) { LocalPosition = new(page.Middle - page.Place, 0), LocalScale = new(Size) };
                picture.Picture(step.Still, default, order: 6);
                thing = picture.Picture(step.Thing, step.At, step.Height, order: 7).Node;
                thing.LocalAngles = new(0, 0, step.Turn);
            });
            story.At((i + 1) * BetweenSteps);
            story.Do(() =>
            {
                page.Figure.Node.Pulse(1.1f);
                step.Move(thing);
            });
            story.At(0);
        }
    }

    /// <summary>Bimo has come to help.</summary>
    private static (Storyboard Story, Actor Brad, Actor Bimo) Together(float x = -220)
    {
        var (story, brad) = Kitchen(x);
        return (story, brad, story.Add(Cast.Bimo, x: 600, order: 1));
    }

    private static (Storyboard Story, Actor Brad) Kitchen(float x = -220)
    {
        var story = new Storyboard(Bakery.Kitchen);
        return (story, story.Add(Bakery.Brad, x, size: 1.2f));
    }
}
