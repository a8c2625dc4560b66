/*
 * Makes the storyboard of a film in which four friends in a garden find only two strawberries to
 * share.
 */
namespace Tovana.Contents.Math.MO404;

/// <summary>The film before the game: four friends, and two strawberries.</summary>
internal static class HungryFriends
{
    public static Storyboard Wait()
    {
        var story = new Storyboard(Backdrops.Garden.In(Season.Summer));
        var bimo = story.Add(Cast.Bimo, x: -560);
        story.Add(Cast.Dozo, x: -190);
        story.Add(Cast.Vezez, x: 190);
        var vezo = story.Add(Cast.Vezo, x: 560);
        bimo.Enter();
        vezo.Enter();
        // He brings them along.
        story.Wait(1.2f);
        story.Add(Things.Plate(330), new(0, -430), 100, order: 30).Appear();
        // The strawberries lie 60 to each side of the middle, and their order of 31 puts them
        // above the plate at 30.
        foreach (var x in new[] { -60, 60 })
            story.Add(Pictures.Get("strawberry"), new(x, -395), 110, order: 31).Appear();
        vezo.Say("I've found strawberries!", "clear");
        bimo.Say("Only two? There are four of us!", "surprise");
        return story;
    }
}
