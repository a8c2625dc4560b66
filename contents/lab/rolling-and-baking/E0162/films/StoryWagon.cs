namespace Tovana.Contents.Exp.E0162;

/// <summary>Papa bear's wagon in a film, with papa and Tobi on it and Bimo before it.</summary>
internal sealed class StoryWagon
{
    private const float Size = 0.8f;

    private readonly Storyboard _story;
    private readonly Actor _cart;

    public StoryWagon(Storyboard story, float x)
    {
        _story = story;
        var floor = story.Ground + (PapasWagon.Look.Rim * Size);
        Papa = story.Add(BearFamily.Papa, x + 40, floor, 0.95f, order: 1);
        Papa.Act("sleep", then: "sleep");
        Tobi = story.Add(BearFamily.Tobi, x - 165, floor, 0.8f, order: 2);
        _cart = story.Add(PapasWagon.Look.Front, x, size: Size, order: 3);
        Bimo = story.Add(Cast.Bimo, x + 400, size: 0.9f, order: 4);
    }

    public Actor Papa { get; }
    public Actor Tobi { get; }
    public Actor Bimo { get; }

    /// <summary>Bimo pulls, and all go along.</summary>
    public void Roll(float way, float seconds)
    {
        _story.Sound("roll");
        _cart.Act("move", then: "move");
        Bimo.Act("walk", then: "walk");
        foreach (var actor in new[] { _cart, Papa, Tobi, Bimo })
            actor.Slide(actor.Middle + new Vector2(way, 0), seconds);
    }

    public void Stop()
    {
        _cart.Act("idle");
        Bimo.Act("idle");
    }
}
