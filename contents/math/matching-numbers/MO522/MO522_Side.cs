namespace Tovana.Contents.Math.MO522.Scripts;

/// <summary>A box for one kind of things, with somebody who packs it and a number that counts along.</summary>
public sealed class MO522_Side : Component
{
    private const float ThingSize = 62;

    public Container box = null!;
    public DropPlace place = null!;
    public SkeletonRenderer character = null!;
    public TextRenderer counter = null!;

    /// <summary>How many things belong into the box.</summary>
    public int count;

    public bool isLeft;

    public int Packed => box.Things.Count;

    public bool IsFull => Packed == count;

    /// <summary>One more falls into the box.</summary>
    public void Pack(Node thing)
    {
        box.Put(thing, ThingSize).Forget();
        counter.Text = $"{Packed}";
        counter.Node.Parent!.Pulse(1.15f, 0.3f);
    }

    protected override void OnCreate()
    {
        place.Takes = piece => piece is MO522_DragObject thing && thing.isLeft == isLeft;
        place.Spot = null;
    }
}
