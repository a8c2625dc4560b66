namespace Tovana.Contents.Exp.E1062;

/// <summary>The story of the ship that eats rubbish.</summary>
internal static class WhaleStory
{
    private static readonly float[] s_afloat = [-620, -200, -30, 150, 620];

    public static Backdrop Shipyard => Backdrops.Beach;

    public static Storyboard HasAPlan()
    {
        var story = new Storyboard(Shipyard);
        story.Music("BGM012", 0.25f);
        foreach (var (i, piece) in new[] { Rubbish.Plastic[0], Rubbish.Cans[0], Rubbish.Plastic[2], Rubbish.Glass[1], Rubbish.Plastic[3] }.Index())
            story.Add(piece, new(s_afloat[i], 20 - (i % 2 * 90)), 104).Act("dance", then: "dance");
        var (bimo, dodu) = (story.Add(Cast.Bimo, x: -430, size: 1.25f, order: 2), story.Add(Cast.Dodu, x: 405, size: 1.3f, order: 2));
        bimo.Say("Oh no, the sea is full of rubbish!", "wrong");
        dodu.Think(OpenVehicles.WhaleShip().Front.ToPicture()).Say("I have a plan: a ship that swallows it!", "correct");
        dodu.Think(null);
        return story;
    }

    public static Storyboard SeaIsClean()
    {
        var story = new Storyboard(Backdrops.UnderWater);
        story.Music("BGM010", 0.2f);
        var turtle = story.Add(Animals.Get("turtle"), x: -330, y: -190, size: 1.2f, order: 2);
        var fish = story.Add(Animals.Get("fish"), x: 330, y: -40, size: 1.1f, order: 2);
        turtle.Say("No more bags, no more bottles! Now I can see where I'm swimming.", "dance");
        fish.Say("A big whale came by, and it only ate the rubbish!", "surprise");
        turtle.Say("Thank you, dear friends!", "greeting");
        return story;
    }
}
