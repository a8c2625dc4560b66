namespace Tovana.Contents.Exp.E1562;

/// <summary>Why frogs need shade, and what makes it.</summary>
internal static class ShadeStory
{
    private const float Near = 2.2f, FeetOfNear = -600, InThePond = -172;

    public static Storyboard SunBurns()
    {
        var (story, little, grandmother) = AtHome();
        story.Music("BGM011", 0.2f);
        little.Say("Ouch! The sun is burning my back.", "wrong");
        grandmother.Say("And the water from the bottle dries so quickly!", "curious");
        return story;
    }

    public static Storyboard HoldsUpBothHands()
    {
        var story = new Storyboard(Backdrops.DryPond);
        story.Add(Cast.Bimo, x: 0, y: FeetOfNear, size: Near).Act("arms_up", then: "arms_up");
        story.Wait(4);
        return story;
    }

    public static Storyboard WhatIsShade()
    {
        var (story, little, _) = AtHome();
        var bimo = story.Add(Cast.Bimo, x: -560, size: 1.2f);
        bimo.Think(Pictures.Get("deciduous tree")).Say("Where the sun can't reach you, there's shade.", "greeting");
        little.Say("But the trees are so far away!", "wrong");
        return story;
    }

    /// <summary>They sit in their dry pond. There is room below for the answers.</summary>
    public static Storyboard WaitInTheSun()
    {
        var (story, little, grandmother) = InTheSun();
        story.Add(Cast.Bimo, x: -560, size: 1.2f);
        little.Act("wrong");
        story.Wait(2.5f);
        grandmother.Act("curious");
        story.Wait(2.5f);
        return story;
    }

    public static Storyboard ShareAnUmbrella()
    {
        var (story, little, grandmother) = AtHome();
        story.Do(() => grandmother.Figure.Put(Fit.Behind, Pictures.Get("umbrella"), 470, new(84, 340)));
        grandmother.Say("This is nice and cool!", "correct");
        little.Say("But I'm still in the sun, Grandma!", "wrong");
        grandmother.Say("Oh dear! There isn't enough room for you.", "surprise");
        return story;
    }

    public static Storyboard WantALargeOne()
    {
        var (story, little, grandmother) = AtHome();
        var vezez = story.Add(Cast.Vezez, x: -560, size: 1.2f);
        vezez.Think(ShadePictures.Sunshade);
        vezez.Say("A large sunshade has room for both of you!", "correct");
        little.Act("jump");
        grandmother.Say("Can you build one for us?", "curious");
        return story;
    }

    public static Storyboard ThinkOfTheRoof()
    {
        var (story, vezez) = AtTheMast();
        vezez.Say("Here's a good pole. Now our sunshade needs a roof.", "greeting");
        return story;
    }

    /// <summary>He looks up at the mast, and wonders. There is room below for the answers.</summary>
    public static Storyboard WaitAtTheMast()
    {
        var (story, vezez) = AtTheMast();
        vezez.Act("curious");
        story.Wait(4);
        return story;
    }

    public static Storyboard TearPaper()
    {
        var (story, vezez) = AtTheMast();
        var roof = story.Add(ShadePictures.PaperRoof, new(160, story.Ground + 540), 220, order: 1);
        vezez.Say("Paper is light, and easy to cut.", "greeting");
        story.Sound("wind");
        roof.Act("wrong", then: "dance");
        story.Wait(1);
        story.Sound("rip");
        story.Effect(Particles.Puff, new(160, story.Ground + 540));
        roof.Vanish();
        foreach (var (i, x) in new[] { -60f, 120, 300 }.Index())
            story.Add(ShadePictures.Scrap(i), new(x, story.Ground + 500), 100, order: 2).Appear().Slide(new(x - 260, story.Ground + 20 - (i * 24)), 1.6f);
        vezez.Say("Oh no! The wind has torn it to pieces.", "surprise");
        return story;
    }

    public static Storyboard BringCloth()
    {
        var story = new Storyboard(Backdrops.DryPond);
        var vezez = story.Add(Cast.Vezez, x: -420, size: 1.25f, order: 1);
        story.Add(Sunshade.RoofOf(ShadeShape.Leaf), new(180, story.Ground + 190), 330, order: 1);
        vezez.Say("Cloth is strong, and it can be folded, too.", "correct");
        vezez.Say("Look, I've sewn a large leaf! Now let's build.", "greeting");
        return story;
    }

    public static Storyboard WindComes()
    {
        var (story, little, grandmother, shade) = InTheShade(Daytime.Day);
        grandmother.Say("So cool, so pleasant! We'll never be dry again.", "correct");
        story.Sound("wind");
        story.Do(() => shade.Figure.Fold(0, isWindy: true));
        little.Say("Grandma? Something's blowing!", "surprise");
        return story;
    }

    public static Storyboard WhoFoldsItAtNight()
    {
        var (story, little, grandmother, _) = InTheShade(Daytime.Evening);
        little.Say("What if the wind comes at night, when we're asleep?", "curious");
        grandmother.Say("Then nobody will turn the crank!", "surprise");
        var vezez = story.Add(Cast.Vezez, x: -590, size: 1.2f, order: 2);
        vezez.Enter().Say("Hmm! The sunshade should fold all by itself.", "correct");
        story.Wait(-1);
        story.Cue(FarewellStage.NearlyOver);
        return story;
    }

    private static (Storyboard Story, Actor Vezez) AtTheMast()
    {
        var story = new Storyboard(Backdrops.DryPond);
        story.Add(Sunshade.MastAlone, new(160, story.Ground + 280), 560);
        return (story, story.Add(Cast.Vezez, x: -440, size: 1.25f, order: 1));
    }

    private static (Storyboard Story, Actor Little, Actor Grandmother) AtHome()
    {
        var story = new Storyboard(Backdrops.DryPond);
        return (story, story.Add(Frogs.Little(FrogSkin.Damp), x: -120, size: 1.25f, order: 2), story.Add(Frogs.Grandmother(FrogSkin.Damp), x: 260, size: 1.25f, order: 2));
    }

    private static (Storyboard Story, Actor Little, Actor Grandmother, Actor Shade) InTheShade(Daytime time)
    {
        var story = new Storyboard(Backdrops.DryPond.At(time));
        story.Music("BGM011", 0.2f);
        var shade = story.Add(Sunshade.Figure, x: 0);
        story.Do(() => Sunshade.PutCrankOn(shade.Figure));
        if (time == Daytime.Evening)
            story.Do(() => shade.Figure.HasNoShadow());
        return (story, story.Add(Frogs.Little(), x: -190, size: 1.05f, order: 2), story.Add(Frogs.Grandmother(), x: 190, size: 1.05f, order: 2), shade);
    }

    private static (Storyboard Story, Actor Little, Actor Grandmother) InTheSun()
    {
        var story = new Storyboard(Backdrops.DryPond);
        var frogs = (story.Add(Frogs.Little(FrogSkin.Damp), x: -180, y: InThePond, size: 1.05f, order: 1), story.Add(Frogs.Grandmother(FrogSkin.Damp), x: 150, y: InThePond, size: 1.05f, order: 1));
        frogs.Item1.Feel(Mood.Tired);
        frogs.Item2.Feel(Mood.Tired);
        return (story, frogs.Item1, frogs.Item2);
    }
}
