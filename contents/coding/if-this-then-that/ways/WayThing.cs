namespace Tovana.Contents.Coding.IfThisThenThat;

/// <summary>Something on the way of a vehicle that has to be dealt with, by the one tool that is made for it.</summary>
public abstract class WayThing : Component
{
    /// <summary>The condition of the frames that are meant for it, and the tool that should lie in them.</summary>
    public abstract (Enum Condition, Enum Tool) Needs { get; }

    /// <summary>The right tool does its work, and ends with it.</summary>
    public abstract Task Yield(CancellationToken run);

    /// <summary>Shows that a tool is of no use here.</summary>
    public virtual void Refuse() => Node.SayNo();

    /// <summary>As it was at first.</summary>
    public abstract void Renew();
}
