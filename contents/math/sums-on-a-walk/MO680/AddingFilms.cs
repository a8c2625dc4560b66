namespace Tovana.Contents.Math.MO680;

/// <summary>A friend joins two others, pears come to apples, and ducks to ducks.</summary>
internal static class AddingFilms
{
    private const float TimeToThink = 3;

    /// <summary>2 + 1 = 3.</summary>
    public static Storyboard Friends()
    {
        var story = new Storyboard(Backdrops.Playground);
        story.Music("BGM001", 0.2f);
        var bimo = story.Add(Cast.Bimo, x: -520, size: 1.2f, order: 2);
        var vezez = story.Add(Cast.Vezez, x: -140, size: 1.2f, order: 2);
        var komi = story.Add(Cast.Komi, x: 420, size: 1.2f, order: 2);
        story.Add(Pictures.Get("volleyball"), new(-330, story.Ground + 50), 130, order: 3).Act("jump");
        bimo.Say("Hello! Vezez and I are playing. How many of us are there?", "greeting");
        bimo.Count(bimo, vezez);
        komi.Enter().Say("Hi! Can I play, too?", "greeting");
        vezez.Say("Oh yes, come and join us!", "correct");
        komi.Walk(230);
        story.Wait(1);
        story.Cue(Storyboard.Card);
        bimo.Say("There were two friends, and one more has come. How many of us are there now?", "curious");
        story.Wait(TimeToThink);
        bimo.Count(bimo, vezez, komi);
        bimo.Say("Now there are three of us! Two and one make three.", "clear");
        return story;
    }

    /// <summary>2 + 2 = 4.</summary>
    public static Storyboard Fruit()
    {
        var story = new Storyboard(Backdrops.Orchard.In(Season.Autumn));
        story.Music("BGM011", 0.2f);
        var rudov = story.Add(Cast.Rudov, x: -660, size: 1.2f, order: 2);
        var ziri = story.Add(Cast.Ziri, x: 660, size: 1.2f, order: 2);
        Actor[] apples = [.. new[] { -400, -190 }.Select(x => story.Add(Pictures.Get("red apple"), new(x, -330), 170, order: 3))];
        Actor[] pears = [.. new[] { 310, 490 }.Select(x => story.Add(Pictures.Get("pear"), new(x, -330), 170, order: 3))];
        rudov.Say("Mmh, apples! I found some under the tree.", "greeting");
        rudov.Count(apples);
        ziri.Enter().Say("And look what I found!", "surprise");
        foreach (var pear in pears)
            pear.Appear();
        story.Sound("pop");
        story.Wait(0.6f);
        ziri.Count(pears);
        ziri.Say("Let's put them all together!", "correct");
        pears[0].Hop(new(-20, -415));
        story.Wait(0.6f);
        pears[1].Hop(new(160, -415));
        story.Sound("drop");
        story.Wait(1);
        rudov.Say("Two apples, and two pears. How many pieces of fruit do we have?", "curious");
        story.Wait(TimeToThink);
        rudov.Count([.. apples, .. pears]);
        rudov.Say("Four pieces of fruit! Two and two make four.", "clear");
        return story;
    }

    /// <summary>3 + 2 = 5.</summary>
    public static Storyboard Ducks()
    {
        var story = new Storyboard(Backdrops.FarmYard.In(Season.Spring));
        story.Music("BGM010", 0.2f);
        var dozo = story.Add(Cast.Dozo, x: -720, size: 1.1f, order: 2);
        Actor[] first = [.. Enumerable.Range(0, 3).Select(i => story.Add(Animals.Get("duck"), -430 + (i * 220), order: 3))];
        Actor[] others = [.. Enumerable.Range(0, 2).Select(i => story.Add(Animals.Get("duck"), 270 + (i * 220), order: 3))];
        dozo.Say("Quack, quack! The ducks are here. Let's count them.", "greeting");
        dozo.Count(first);
        story.Sound("duck");
        foreach (var duck in others)
            duck.Enter();
        dozo.Say("Look! Two more ducks are coming.", "surprise");
        dozo.Count(others);
        dozo.Say("Three ducks were here, and two have come. How many ducks are there now?", "curious");
        story.Wait(TimeToThink);
        dozo.Count([.. first, .. others]);
        dozo.Say("Five ducks! Three and two make five.", "clear");
        return story;
    }
}
