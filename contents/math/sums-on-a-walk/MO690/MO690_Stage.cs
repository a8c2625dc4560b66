namespace Tovana.Contents.Math.MO690;

/// <summary>The story before the walk: the wolf comes, the sheep run away, and the friends set off after them.</summary>
public sealed class MO690_Stage : MO671_Intro
{
    private const float RunSeconds = 1.5f, FadeSeconds = 0.3f, WolfX = 480, RunTo = -1500;

    public SkeletonRenderer _wolf = null!;
    public IReadOnlyList<SkeletonRenderer> _sheep = [];

    public override async Task GameStart(MO671_StageGameController walk)
    {
        walk.ShowFriends(false);
        SoundLoader.PlayFromKey(MO690_SoundKey.kr_mo690_wolf);
        await Task.WhenAll(_wolf.GoBy(WolfX - _wolf.Node.LocalPosition.X, Gait.Walk, Lifetime.Token), Say(MO690_SoundKey.kr_mo690_na_01));
        SoundLoader.PlayFromKey(MO690_SoundKey.kr_mo690_sheep);
        foreach (var sheep in _sheep)
            sheep.GoBy(RunTo - sheep.Node.LocalPosition.X, Gait.Run, Lifetime.Token, RunSeconds).Forget();
        await Say(MO690_SoundKey.kr_mo690_na_02);
        await _wolf.Node.ExFadeActive(false, FadeSeconds).Finished(Lifetime.Token);
        foreach (var animal in _sheep.Append(_wolf))
            animal.Node.Destroy();
        walk.ShowFriends(true);
        await base.GameStart(walk);
    }
}
