namespace Tovana.Modules.Pabbo;

/// <summary>Is there all of a sudden, and trembles a little from it.</summary>
public sealed class PabboThump : Answer
{
    /// <summary>By which share of its size it trembles.</summary>
    public float Power = 0.1f;

    public PabboThump() => fTime = 0.3f;

    protected override Tween Make()
    {
        Node.IsSwitchedOn = false;
        return Node.PunchScale(Power, fTime).OnBegin(() => Node.IsSwitchedOn = true);
    }
}
