namespace Tovana.Modules.Programming;

/// <summary>Something in the scene that does something funny when it is tapped, and then goes on as before.</summary>
public sealed class ProgrammingPickableObject : ClickableObject, IWorldObject
{
    public SkeletonRenderer figure = null!;
    public string idle = "idle", reaction = "touch", onPickSoundKey = "";

    private bool _isLocked;

    public override bool CanClick(PointerEvent pointer) => !_isLocked && figure.State.Current(0)?.Name != reaction && base.CanClick(pointer);

    public void LockInput(bool enable) => _isLocked = enable;

    public void Pause() => figure.State.TimeScale = 0;

    public void Reset()
    {
        figure.State.TimeScale = 1;
        figure.State.Set(0, idle, loop: true);
    }

    protected override void OnClickContents(PointerEvent pointer)
    {
        Interact.Above(Node)?.ClickInteraction();
        figure.State.Set(0, reaction);
        figure.State.Add(0, idle, loop: true);
        SoundLoader.PlayFromKey(onPickSoundKey);
    }
}
