namespace Tovana.Contents.Math.MM507.Scripts;

/// <summary>How a friend comes, and how it sits on the seesaw.</summary>
public sealed class MM507_Animation : MonoSpineController
{
    public void PlayIdle() => AnimationState.Set(0, "idle", loop: true);

    public void PlayWalk() => AnimationState.Set(0, "walk", loop: true);

    /// <summary>Nobody likes to sit on a seesaw alone.</summary>
    public void PlaySeat() => AnimationState.Set(0, "sit_alone", loop: true);

    public void PlaySmile() => AnimationState.Set(0, "stay", loop: true);
}
