namespace Tovana.Modules.Common.Sequences;

/// <summary>Something that takes in what has something in common: a box, a machine, a hungry bin.</summary>
public abstract class SortPlace : DropPlace
{
    /// <summary>What the child brings here, and what goes in by itself before, to show what belongs here.</summary>
    public Node[] things = [], examples = [];

    /// <summary>What is said when something else is brought here.</summary>
    public string wrong = "";

    /// <summary>Lets a thing go in from wherever it is; ends when it is inside.</summary>
    public abstract Task TakeIn(Node thing);

    /// <summary>The key of why a thing doesn't belong here.</summary>
    public virtual string WhyNot(Node thing) => wrong;

    /// <summary>Shows that something doesn't belong here.</summary>
    public virtual void Refuse() => Node.SayNo();

    /// <summary>It says the line that has just begun, if it can speak.</summary>
    public virtual void Speak() { }

    /// <summary>All that belongs here is inside.</summary>
    public virtual void Rejoice() => Node.JumpTo(Node.Position, 50, 0.8f, hops: 2);

    protected override void OnCreate()
    {
        base.OnCreate();
        (Takes, Room, Spot, IsForOneKind) = (piece => things.Contains(piece.Node), things.Length, null, true);
    }
}
