namespace Tovana.Contents.Exp.E0461;

/// <summary>Something in the barn that answers a touch.</summary>
public abstract class E0461_InteractionObject : Component
{
    /// <summary>The key of what is said about it, once.</summary>
    public string remark = "";

    /// <summary>Moves, and can be heard.</summary>
    public abstract Task React(CancellationToken token);
}
