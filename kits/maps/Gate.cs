namespace Tovana.Modules.Maps;

/// <summary>What closes a way. Its signs tell the number of those whom it lets through.</summary>
public abstract class Gate : Component
{
    public enum Arrow
    {
        UP,
        DOWN,
        RIGHT,
    }

    public int Number { get; protected set; }

    /// <summary>Where its way leads.</summary>
    public Arrow Target { get; protected set; }

    /// <summary>The key of what tells its number.</summary>
    public string Told { get; protected set; } = "";

    /// <summary>What its number is read from.</summary>
    public IReadOnlyList<Node> Signs { get; protected set; } = [];

    public abstract void Open();

    public void HideSigns()
    {
        foreach (var sign in Signs)
            sign.ScaleTo(0, 0.5f);
    }
}
