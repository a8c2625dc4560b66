namespace Tovana.Contents.Math.MO414;

/// <summary>A slice of toast with a number. Its place on the grill is the node above it.</summary>
public sealed class MO414Toast : Component
{
    /// <summary>The number on it.</summary>
    public int value;

    /// <summary>The edge; it glows while the slice is chosen.</summary>
    public SpriteRenderer stroke = null!;

    /// <summary>Rises from it while it is chosen.</summary>
    public ParticleSystem smoke = null!;

    private Tween? _wobble;

    public Node Place => Node.Parent!;

    public bool IsSelected { get; private set; }

    public void Select(bool isSelected)
    {
        IsSelected = isSelected;
        Glow();
    }

    /// <summary>Isn't chosen any more, but glows on until the child has seen which one was wrong.</summary>
    public async Task LetGo()
    {
        IsSelected = false;
        await Wait.Seconds(1, Lifetime.Token);
        if (!IsSelected)
            Glow();
    }

    /// <summary>Refuses to be chosen.</summary>
    public void Fuss() => Node.PunchPlace(new(24, 0));

    protected override void OnCreate() => Select(false);

    private void Glow()
    {
        stroke.Color = IsSelected ? Colors.Yellow : Color.White;
        _wobble?.Kill();
        _wobble = IsSelected ? Place.Pulse(new Vector2(1.05f, 0.96f), 1).Repeat() : null;
        if (IsSelected)
            smoke.PlayOnce();
        else
            smoke.Stop(clear: true);
    }
}
