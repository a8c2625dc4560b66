namespace Tovana.Contents.Exp.E2063;

/// <summary>A guest with an order: so many cakes of one kind.</summary>
public sealed class E2063_Stage1CountSlot : Component
{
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

    protected override void OnCreate() => balloon.IsSwitchedOn = false;
}
