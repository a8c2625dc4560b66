/*
 * Writes the two films of the mission, the plan on the beach and the thanks under water.
 * E1062Scene and the stages that play them hold the methods, not their results, and each call
 * builds a new Storyboard.
 */
namespace Tovana.Contents.Exp.E1062;

/// <summary>The story of the ship that eats rubbish.</summary>
internal static class WhaleStory
{
    /// <summary>
    /// The first film and the building stages share this place, so a change here moves them all.
    /// </summary>
    public static Backdrop Shipyard => Backdrops.Beach;

    public static Storyboard HasAPlan()
    {
        var story = new Storyboard(Shipyard);
        story.Music("BGM017", 0.25f);
        Rubbish.Float(story);
        var (bimo, dodu) = (story.Add(Cast.Bimo, x: -430, size: 1.25f, order: 2), story.Add(Cast.Dodu, x: 405, size: 1.3f, order: 2));
        bimo.Say("Oh no, the sea is full of trash!", "wrong");
        // The thought is drawn from the same WhaleShip as the plan and the ship on the beach, so
        // they look alike.
        dodu.Think(OpenVehicles.WhaleShip().Front.ToPicture()).Say("I have a plan: a ship that swallows it!", "correct");
        dodu.Think(null);
        return story;
    }

    public static Storyboard SeaIsClean()
    {
        var story = new Storyboard(Backdrops.UnderWater);
        var turtle = story.Add(Animals.Get("turtle"), x: -330, y: -190, size: 1.2f, order: 2);
        story.Add(Animals.Get("fish"), x: 330, y: -40, size: 1.1f, order: 2).Act("dance", then: "dance");
        turtle.Say("No more bags, no more bottles! Now I can see where I'm swimming.", "dance");
        turtle.Say("A big whale came by, and it only ate the trash!", "surprise");
        turtle.Say("Thank you, dear friends!", "greeting");
        return story;
    }
}
