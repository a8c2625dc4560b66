namespace Tovana.Modules.Pabbo;

/// <summary>A short motion that rests until it is started, and ends after a few times.</summary>
public abstract class PabboAnimate : Motion
{
    protected PabboAnimate() => Enabled = false;

    /// <summary>How often it is done at least and at most; chance decides.</summary>
    public Vector2 Range { get; set; }

    /// <summary>How often it is done this time.</summary>
    public int Count { get; private set; }

    protected sealed override float Length => Count;

    public override void ON()
    {
        Count = Game.Random.Range((int)Range.X, (int)Range.Y + 1);
        base.ON();
    }
}
