namespace Tovana.Contents.Math.MO522.Scripts;

/// <summary>Where one kind of things is packed: each gets a box of its own, a belt takes it away at once, and a number counts along.</summary>
public sealed class MO522_Side : Component
{
    private const float ThingSize = 100, Ride = 760, RideSeconds = 0.5f;

    /// <summary>As many as there are things. Each stands on the belt when the one before has left.</summary>
    public Container[] boxes = [];

    public Belt belt = null!;
    public DropPlace place = null!;
    public SkeletonRenderer character = null!;
    public TextRenderer counter = null!;

    /// <summary>Shows beside the number what is counted: with a heap at once, and for single ones when all are there.</summary>
    public Node sign = null!;
    public bool isLeft;

    /// <summary>The key of what is said when the other kind comes here.</summary>
    public string isFor = "";

    /// <summary>Where a heap waits to be packed; single things fall into their box at once.</summary>
    public Vector2? waiting;

    public int Packed { get; private set; }

    public bool IsFull => Packed == boxes.Length;

    public Task Take(Node thing) => boxes[Packed].Put(thing, ThingSize);

    /// <summary>What has fallen into its box is counted.</summary>
    public void Count()
    {
        Packed++;
        character.State.PlayOnce("package");
        counter.Text = $"{Packed}";
        counter.Node.Parent!.Pulse(1.15f, 0.3f);
    }

    /// <summary>The last box closes and rides off.</summary>
    public void SendOff()
    {
        var box = boxes[Packed - 1];
        box.Close().Forget();
        belt.Carry(box.Node);
        belt.Run(isLeft ? -Ride : Ride, RideSeconds).Forget();
    }

    public void BringNextBox() => boxes[Packed].Node.PopUp();

    protected override void OnCreate()
    {
        sign.IsSwitchedOn = false;
        place.Takes = piece => piece is MO522_DragObject thing && thing.isLeft == isLeft;
        place.Spot = waiting is { } below ? _ => below : null;
        foreach (var box in boxes.Skip(1))
            box.Node.IsSwitchedOn = false;
    }
}
