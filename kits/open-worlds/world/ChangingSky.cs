namespace Tovana.Modules.Common.Plavo.OpenWorld;

/// <summary>A sky on which each tap lets the sun go down, or rise again.</summary>
public sealed class ChangingSky : Component
{
    public Panorama land = null!;
    public string soundKey = "";
    public float seconds = 1;

    private bool _isChanging;

    /// <summary>Told as soon as it begins.</summary>
    public event Action? ChangeState;

    /// <summary>Whether it is evening or night, or becomes so.</summary>
    public bool IsDark { get; private set; }

    protected override void OnStart() => Node.Get<PlavoOpenWorldSky>()!.OnClick += (_, _) => Toggle();

    private void Toggle()
    {
        if (_isChanging)
            return;
        (_isChanging, IsDark) = (true, !IsDark);
        SoundLoader.PlaySfxFromKey(soundKey);
        Tween.Value(() => land.Dusk, value => land.Dusk = value, IsDark ? 1 : 0, seconds).On(this).OnComplete(() => _isChanging = false);
        ChangeState?.Invoke();
    }
}
