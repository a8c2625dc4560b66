namespace Tovana.Contents.Exp.E2063;

/// <summary>A guest with an order: so many cakes of one kind.</summary>
public sealed class E2063_Stage1CountSlot : Component
{
    private static readonly Vector2 s_belly = new(0, -125);

    public SkeletonRenderer guest = null!;

    /// <summary>The bubble of somebody who wants to say something, and the one with the order, which comes in its place.</summary>
    public Node wish = null!, balloon = null!;

    /// <summary>Whether it is chocolate cake.</summary>
    public bool isChocolate;
    public int count;

    /// <summary>The key of what the robot says when it counts this order.</summary>
    public string line = "";

    public void ShowOrder()
    {
        wish.IsSwitchedOn = false;
        balloon.IsSwitchedOn = true;
        balloon.PopUp();
    }

    /// <summary>The guest gets a cake, and one goes on seeing how many were ordered.</summary>
    public void ShowCount()
    {
        guest.Hold(isChocolate ? CafeCakes.Chocolate : CafeCakes.Strawberry, 110);
        Node.Picture(Things.NumberBall($"{count}", isChocolate ? Colors.Brown : Colors.Pink), s_belly, 84, E2063Scene.InFront).Node.PopUp();
    }

    protected override void OnCreate() => balloon.IsSwitchedOn = false;
}
