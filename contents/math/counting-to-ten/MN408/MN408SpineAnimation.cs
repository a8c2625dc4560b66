namespace Tovana.Contents.Math.MN408.Scripts;

/// <summary>The friend's figure.</summary>
public sealed class MN408SpineAnimation : MonoSpineController
{
    /// <summary>What plays now.</summary>
    public string CurrentAnimation { get; private set; } = "";

    public void SetAnimation(ECharacterAnimation animation, bool loop)
    {
        CurrentAnimation = animation.ToString();
        AnimationState.Set(0, CurrentAnimation, loop);
    }
}
