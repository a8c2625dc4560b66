/*
 * Plays the skeleton animations of the current page and switches its number on or off. Page-bound
 * methods look up their characters through the lecture at the moment of the call, so they follow
 * it when the page changes. The click methods are static and work on the character they are given.
 */
using Tovana.Modules.Common.Gorlund;

namespace Tovana.Contents.Math.MN402;

/// <summary>What moves on each page.</summary>
public sealed class MN402AnimationControl
{
    private readonly MN402 _lecture;

    public MN402AnimationControl(MN402 lecture)
    {
        _lecture = lecture;
        // Works on the list as it stands now, so numberAnis has to be filled before this object is
        // made.
        GorlundListUtil.SetListItemActive(lecture.numberAnis, false);
    }

    private List<SkeletonRenderer> Characters => _lecture.GetCurrentStageItem(_lecture.stgCharAnis);

    public void SetStageNumberActive(bool active) => _lecture.GetCurrentStageItem(_lecture.numberAnis).IsSwitchedOn = active;

    public void MakeAllCharacterPlayDefault() => GorlundSkeletonAnimationUtil.SetAnimations(Characters, "default", loop: true);

    public static void PlayClickFirst(SkeletonRenderer character) => React(character, "reaction");

    public static void PlayClickAgain(SkeletonRenderer character) => React(character, "reaction2");

    public void PlayStampBang() => GorlundSkeletonAnimationUtil.SetAnimation(_lecture.stampAni, "stamp");

    public void PlayCharactersBang()
    {
        foreach (var character in Characters)
            React(character, "stamping");
    }

    private static void React(SkeletonRenderer character, string animation)
    {
        GorlundSkeletonAnimationUtil.SetAnimation(character, animation);
        // Queued behind the reaction, so that the character falls back into its looping rest
        // instead of stopping on the last frame.
        GorlundSkeletonAnimationUtil.AddAnimation(character, "default", loop: true);
    }
}
