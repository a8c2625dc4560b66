namespace Tovana.Contents.Math.MN408.Scripts;

/// <summary>The friend's figure.</summary>
public sealed class MN408SpineAnimation : MonoSpineController
{
    public void SetAnimation(ECharacterAnimation animation, bool loop) => AnimationState.Set(0, $"{animation}", loop);
}
