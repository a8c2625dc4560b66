namespace Tovana.Contents.Math.MS610.Scripts;

/// <summary>The lamp: in its light the evening looks like night, and all solids glow.</summary>
public sealed class MS610_LightManager : Component
{
    private const float Seconds = 0.6f;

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
        var (from, to) = (land.Dusk, IsOn ? 1f : 0);
        Tween.Between(from, to, Seconds, Show).On(Node);
        Switched?.Invoke();
    }

    protected override void OnCreate() => Show(0);

    private void Show(float share) => (land.Dusk, lightOn.Color) = (share, Color.White.WithAlpha(share));
}
