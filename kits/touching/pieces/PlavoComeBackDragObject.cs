namespace Tovana.Modules.Common.Plavo.TouchDetector.Common;

/// <summary>
/// A loose piece that goes back to where it was first when its lecture says so, and can't be taken on the way.
/// <see cref="LoosePiece.KeepHome(Vector3)"/> gives it another home.
/// </summary>
public class PlavoComeBackDragObject : LoosePiece
{
    public float comeBackDuration = 0.5f;

    public PlavoComeBackDragObject() => GoesHome = false;

    public Task ComeBack(Action? complete = null) => ComeBack(comeBackDuration, complete);

    public async Task ComeBack(float duration, Action? complete = null)
    {
        await GoHome(duration);
        if (IsAlive && !IsGoingHome)
            complete?.Invoke();
    }

    protected override void OnCreate() => KeepHome();
}
