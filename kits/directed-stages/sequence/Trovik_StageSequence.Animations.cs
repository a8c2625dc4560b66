namespace Tovana.Modules.Common.Trovik;

/// <content>What the figures of actors play, called by their tags.</content>
public partial class Trovik_StageSequence
{
    private const float SlowingSeconds = 0.3f, SlotFadeSeconds = 0.5f;

    public void PlayLoopAnimation(string tag, string animationName) => Each([tag], figure => figure.PlayLoopAnimation(animationName));

    /// <summary>One after the other, for ever.</summary>
    public void PlayCrossLoopAnimation(string tag, params string[] animationNames) => Each([tag], figure => figure.PlayCrossLoopAnimation(animationNames));

    /// <summary>Once, then this one or what it did before.</summary>
    public void PlayAnimation(string tag, string animationName, string? nextAnimationName = null) =>
        Each([tag], figure => figure.PlayAnimation(animationName, nextAnimationName));

    /// <summary>Once, then the others one after the other.</summary>
    public void PlayAnimationNextCross(string tag, string animationName, params string[] nextAnimationNames) =>
        Each([tag], figure => figure.PlayAnimationNextCross(animationName, nextAnimationNames));

    public void PauseAnimations(string[] tags, float smoothDuration = SlowingSeconds) => Each(tags, figure => figure.PauseAnimation(smoothDuration));

    public void ResumeAnimations(string[] tags, float smoothDuration = SlowingSeconds) => Each(tags, figure => figure.ResumeAnimation(smoothDuration));

    /// <summary>Shows another part in a slot of the figure.</summary>
    public void SetAttachment(string tag, string slotName, string? attachmentName) => Each([tag], figure => figure.SetAttachment(slotName, attachmentName));

    public void SetAlphaSpineSlots(string tag, string[] slotNames, float alpha) => Each([tag], figure =>
    {
        foreach (var name in slotNames)
            figure.SetAlphaSpineSlot(name, alpha);
    });

    public void FadeSpineSlots(string tag, string[] slotNames, float alpha, float duration = SlotFadeSeconds) =>
        Each([tag], figure => figure.FadeSpineSlots(slotNames, alpha, duration));

    private void Each(string[] tags, Action<Trovik_SpineAttribute> play)
    {
        foreach (var actor in Called(tags))
            if (actor.SpineAttribute() is { } figure)
                play(figure);
    }
}
