namespace Tovana.Modules.Common.Sequences;

/// <content>Puts the friend, its wish and the choices into the scene.</content>
public abstract partial class RequestStage
{
    private const int FriendOrder = 30, ChoiceOrder = 35, BubbleOrder = 40;

    /// <summary>Somebody stands there, and only tells what it needs.</summary>
    public void Ask(SkeletonData friend, Vector2 feet) => hero = Node.Figure(friend, feet, order: FriendOrder);

    /// <summary>Somebody stands there, and has its wish in a bubble.</summary>
    /// <param name="size">How high the wish is.</param>
    public void Ask(SkeletonData friend, Vector2 feet, Picture wish, Vector2 at, float size)
    {
        Ask(friend, feet);
        var inBubble = wish.InBubble(at.X < feet.X ? 0.8f : -0.8f);
        bubble = Node.Picture(inBubble, at, inBubble.Size.Y * size / wish.Size.Y, BubbleOrder).Node;
    }

    /// <summary>The choices stand side by side on one line, elsewhere in every play. The first one is right.</summary>
    /// <param name="whyNot">The reasons against the others.</param>
    /// <param name="line">The middle of the line on which they stand.</param>
    public void LayOut(IReadOnlyList<Picture> things, IReadOnlyList<string> whyNot, Vector2 line, float apart, float height)
    {
        var spots = Game.Random.Shuffle(Arrange.Row(things.Count, apart));
        SetChoices([.. things.Zip(spots, (thing, spot) => Node.Picture(thing, thing.Standing(line + spot, height), height, ChoiceOrder).Node)], whyNot);
        // Each stands on the line with its own foot, so they don't change places any more.
        useShuffle = false;
    }

    /// <summary>The friend walks there, and the sound is heard all the way.</summary>
    protected Task Walk(float to, string sound) => hero.Go(hero.Node.Position with { X = to }, Gait.Walk, sound, Visit);
}
