namespace Tovana.Modules.Common.Plavo.Spine;

/// <summary>A figure of a lab lecture.</summary>
public class PlavoSpineBase : MonoSpineController
{
    /// <summary>Leaves it as it is, until something else is played.</summary>
    public virtual void ClearAnimation(int trackIndex = 0) => AnimationState.Clear(trackIndex);
}
