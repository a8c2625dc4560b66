namespace Tovana.Contents.Math.MS402;

/// <summary>The film before the game: Vezez hides his toys so well that he can't find them again.</summary>
internal static class HiddenToys
{
    private const float VezezX = -480;

    public static Storyboard Tell()
    {
        var story = new Storyboard(Backdrops.Garden.In(Season.Summer));
        var wall = TileWall.AddTo(story);
        story.Do(() => wall.Figure.TimeScale = 0);    // smaller things sway
        var vezez = story.Add(Cast.Vezez, VezezX, order: 3);
        vezez.Enter().Say("I know a secret place for my toys. Behind these tiles!", "greeting");
        foreach (var (toy, tile) in new[] { ("soccer-ball", 1), ("drum", 10), ("teddy-bear", 3) })
        {
            var thing = story.Add(Pictures.Get(toy), new(VezezX + 170, story.Ground + 75), 150, order: 6).Appear();
            story.Wait(0.4f);
            thing.Hop(TileWall.At(tile) - new Vector2(0, 75));
            story.Wait(0.7f);
            story.Sound("pop");
            thing.Vanish();
        }
        vezez.Say("Nobody will ever find them there!", "clear");
        story.Change(Backdrops.Garden.In(Season.Summer), vezez, wall);
        vezez.Say("Oh no! Now I can't find them, either!", "surprise");
        vezez.Say("Will you help me look?", "greeting");
        return story;
    }
}
