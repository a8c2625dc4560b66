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

    public Node Place => Node.Parent!;

    public bool IsSelected { get; private set; }

    public void Select(bool isSelected)
    {
        IsSelected = isSelected;
        stroke.Color = isSelected ? Colors.Yellow : Color.White;
        if (isSelected)
            smoke.PlayOnce();
        else
            smoke.Stop(clear: true);
    }

    /// <summary>Refuses to be chosen.</summary>
    public void Fuss() => Node.PunchPlace(new(24, 0));

    protected override void OnCreate() => Select(false);
}
