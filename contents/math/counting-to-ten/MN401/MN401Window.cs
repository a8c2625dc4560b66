namespace Tovana.Contents.Math.MN401;

/// <summary>The window that the child knocks at.</summary>
public sealed class MN401Window : MonoSpineController
{
    public string animOpen = "open";

    public bool IsOpen { get; private set; }

    public void OpenWindow()
    {
        IsOpen = true;
        SoundLoader.PlayFromKey(MN401_SoundKey.WindowOpen);
        AnimationState.Set(0, animOpen);
    }
}
