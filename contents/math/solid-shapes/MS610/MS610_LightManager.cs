namespace Tovana.Contents.Math.MS610.Scripts;

/// <summary>The lamp: in its light the evening looks like night, and all solids glow.</summary>
public sealed class MS610_LightManager : Component
{
    private const float DuskSeconds = 0.6f;

    public Panorama land = null!;

    /// <summary>The lamp as it shines.</summary>
    public SpriteRenderer lightOn = null!;

    public bool IsOn { get; private set; }

    /// <summary>Told whenever it was switched.</summary>
    public event Action? Switched;

    public void Switch()
    {
        SoundLoader.PlaySfxFromKey(MS610_SoundKey.mn412_object_tap_2);
        IsOn = !IsOn;
        Show();
        Tween.Between(land.Dusk, IsOn ? 1 : 0, DuskSeconds, share => land.Dusk = share).On(Node);
        Switched?.Invoke();
    }

    protected override void OnCreate() => Show();

    private void Show() => lightOn.Color = Color.White.WithAlpha(IsOn ? 1 : 0);
}
