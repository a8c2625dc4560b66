using Tovana.Contents.Math.MO690.Scripts;

namespace Tovana.Contents.Math.MO690;

/// <summary>The story before the walk: the wolf comes, the sheep run away, and the friends set off after them.</summary>
public sealed class MO690_Stage : MO671_Intro
{
    private const float WalkSeconds = 1.5f, FrightSeconds = 0.7f, RunSeconds = 1.5f, FadeSeconds = 0.3f, WolfX = 480, RunTo = -1500;

    public SkeletonRenderer _wolf = null!;
    public IReadOnlyList<SkeletonRenderer> _sheep = [];

    public override async Task GameStart(MO671_StageGameController walk)
    {
        walk.ShowFriends(false);
        _wolf.State.Set(0, "walk", loop: true);
        await _wolf.Node.MoveLocalXTo(WolfX, WalkSeconds).Ease(Ease.Linear).Finished(Lifetime.Token);
        _wolf.State.Set(0, "idle", loop: true);
        SoundLoader.PlayFromKey(MO690_SoundKey.kr_mo690_wolf);
        await Pause(FrightSeconds);
        SoundLoader.PlayFromKey(MO690_SoundKey.kr_mo690_sheep);
        foreach (var sheep in _sheep)
            sheep.State.Set(0, "jump", loop: true);
        await Say(MO690_SoundKey.kr_mo690_na_01);
        foreach (var sheep in _sheep)
        {
            sheep.Skeleton.ScaleX = -1;
            sheep.State.Set(0, "run", loop: true);
            sheep.Node.MoveLocalXTo(RunTo, RunSeconds).Ease(Ease.Linear);
        }
        await Say(MO690_SoundKey.kr_mo690_na_02);
        await _wolf.Node.ExFadeActive(false, FadeSeconds).Finished(Lifetime.Token);
        foreach (var animal in _sheep.Append(_wolf))
            animal.Node.Destroy();
        walk.ShowFriends(true);
        await base.GameStart(walk);
    }
}
