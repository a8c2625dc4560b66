/*
 * Shows the crane's current action as a looping animation on track 0, which goes on until another
 * action or idle replaces it.
 */
namespace Tovana.Contents.Coding.C0662;

/// <summary>Has drawn the plans, and does along whatever the crane does.</summary>
public sealed class C0662ArchitectController : SiteMachine
{
    /// <summary>
    /// A new action needs an entry here, as PlayAction throws for a missing key.
    /// </summary>
    private static readonly Dictionary<ECodingActionType, string> s_actions = new()
    {
        [ECodingActionType.MoveCargo] = "cheer",
        [ECodingActionType.MoveMaterial] = "hammer",
        [ECodingActionType.Turn360] = "dance",
        [ECodingActionType.ControlAngle] = "jump",
        [ECodingActionType.LightOn] = "clap",
    };

    public SkeletonRenderer figure = null!;

    public void PlayIdle() => figure.State.Set(0, "idle", loop: true);

    public void PlayAction(ECodingActionType action) => figure.State.Set(0, s_actions[action], loop: true);

    public override void Reset()
    {
        // This calls Resume as well, so a figure frozen by Pause moves again.
        base.Reset();
        PlayIdle();
    }

    public override void Pause()
    {
        base.Pause();
        // Pausing tweens doesn't hold the skeleton's animation; this does.
        figure.State.TimeScale = 0;
    }

    public override void Resume()
    {
        base.Resume();
        figure.State.TimeScale = 1;
    }
}
