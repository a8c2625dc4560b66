namespace Tovana.Contents.Math.MM480;

/// <summary>Each season Rudov does something else in the same park; before it comes, the film asks for it.</summary>
internal static class RudovsYear
{
    private const float TimeToThink = 2.5f, BearAt = -420;

    public static Storyboard Tell()
    {
        var story = new Storyboard(Backdrops.Park.In(Season.Spring));
        story.Music("BGM010", 0.2f);
        var rudov = story.Add(Cast.Rudov, x: BearAt, size: 1.2f, order: 5);
        rudov.Say("Hello! This is my park. I come here all year round.", "greeting");
        Spring(story, rudov);
        Ask(story, rudov, "The sun gets warmer and warmer. Which season comes after spring?");

        story.Change(Backdrops.Park.In(Season.Summer), rudov);
        story.Say("Summer!");
        Summer(story, rudov);
        Ask(story, rudov, "Soon the leaves will turn red and yellow. Which season comes after summer?");

        rudov.Wear(null).Hold(null);
        story.Change(Backdrops.Park.In(Season.Autumn), rudov);
        story.Say("Autumn! It's called fall, too.");
        Autumn(story, rudov);
        Ask(story, rudov, "Soon it'll be really cold, and maybe it'll snow. Which season comes after autumn?");

        story.Change(Backdrops.Park.In(Season.Winter), rudov);
        story.Say("Winter!");
        Winter(story, rudov);
        Ask(story, rudov, "Soon the snow will melt, and the birds will sing again. What comes after winter?");

        rudov.Wear(null);
        story.Change(Backdrops.Park.In(Season.Spring), rudov);
        AddTulips(story);
        story.Say("Spring! Spring, summer, autumn, winter. And then it's spring again!");
        rudov.Say("My flowers are back! And the year begins again.", "clear");
        return story;
    }

    private static void Spring(Storyboard story, Actor rudov)
    {
        var tulips = AddTulips(story);
        story.Say("It's spring. The first flowers are coming up!");
        rudov.Walk(-200);
        rudov.Say("Mmm, they smell so good! Let's count my tulips.");
        story.Count(tulips);
    }

    private static void Summer(Storyboard story, Actor rudov)
    {
        rudov.Wear(Pictures.Get("womans hat"), 190);
        rudov.Hold(Pictures.Get("watermelon"), 130);
        story.Add(Pictures.Get("volleyball"), new(420, -310), 150, order: 3).Appear();
        rudov.Say("Phew, it's hot! I'm wearing my sun hat, and eating a big slice of watermelon.", "eat");
    }

    private static void Autumn(Storyboard story, Actor rudov)
    {
        story.Effect(Particles.Leaves, new(0, 540));
        var kite = story.Add(Pictures.Get("kite"), new(260, 40), 260, order: 3).Appear();
        rudov.Say("Look at all the leaves! And the wind is carrying my kite up high.", "correct");
        kite.Slide(new(420, 190), 2);
        story.Wait(1);
    }

    private static void Winter(Storyboard story, Actor rudov)
    {
        rudov.Wear(Hats.Woolly, 150);
        story.Effect(Particles.Snow, new(0, 540));
        story.Add(Pictures.Get("snowman"), new(260, -220), 340, order: 3).Appear();
        story.Cue(Storyboard.Card);
        rudov.Say("Brrr! I've put on my warm hat, and built a snowman.", "shiver");
    }

    private static Actor[] AddTulips(Storyboard story) =>
        [.. Enumerable.Range(0, 3).Select(i => story.Add(Pictures.Get("tulip"), new(-60 + (i * 190), -400), 170, order: 3).Appear())];

    private static void Ask(Storyboard story, Actor rudov, string question)
    {
        rudov.Act("curious");
        story.Say(question);
        story.Wait(TimeToThink);
    }
}
