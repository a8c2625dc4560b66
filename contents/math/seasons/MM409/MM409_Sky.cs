using Tovana.Contents.Math.MM409.Scripts;

namespace Tovana.Contents.Math.MM409;

/// <summary>At each tap on the sky the sun goes down, or rises again.</summary>
public sealed class MM409_Sky : Component
{
    private const float ChangeSeconds = 1;

    public Panorama land = null!;

    private bool _isChanging;

    /// <summary>Told as soon as it begins.</summary>
    public event Action? ChangeState;

    public bool IsSunset { get; private set; }

    protected override void OnStart() => Node.Get<PlavoOpenWorldSky>()!.OnClick += (_, _) => Toggle();

    private void Toggle()
    {
        if (_isChanging)
            return;
        (_isChanging, IsSunset) = (true, !IsSunset);
        SoundLoader.PlaySfxFromKey(MM409_SoundKey.mm409_09_change04_02);
        Tween.Value(() => land.Dusk, value => land.Dusk = value, IsSunset ? 1 : 0, ChangeSeconds).On(this).OnComplete(() => _isChanging = false);
        ChangeState?.Invoke();
    }
}
