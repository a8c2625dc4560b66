namespace Tovana.Contents.Social.SE614.Scripts.Animation;

/// <summary>Two run through the leaves, and one of them falls.</summary>
public sealed class SE614_Ani02 : SE614_Ani
{
    private const float Way = 1100, On = 168;

    public override async Task BeforeRecord(CancellationToken visit)
    {
        var runs = new[] { sad, friend }.Select(one => Run(one, Way, visit)).ToArray();
        await SoundLoader.Say(SE614_SoundKey.kr_se614_ch_02, visit);
        await Task.WhenAll(runs);
        SoundLoader.PlaySfxFromKey(SE614_SoundKey.crash);
        sad.State.PlayOnce("fall", then: "sit");
        await Tell(SE614_SoundKey.kr_se614_na_06, visit);
        sad.Feel(Mood.Crying);
        await Tell(SE614_SoundKey.kr_se614_fch_02, visit);
    }

    public override async Task AfterRecord(CancellationToken visit)
    {
        await friend.HelpUp(sad, visit);
        sad.Feel(Mood.Glad);
        (sad.Skeleton.ScaleX, friend.Skeleton.ScaleX) = (1, 1);
        await Task.WhenAll(SoundLoader.Say(SE614_SoundKey.kr_se614_na_08, visit), RunOn(sad), RunOn(friend));

        async Task RunOn(SkeletonRenderer one)
        {
            await Run(one, On, visit);
            one.State.PlayOnce("clear");
        }
    }

    protected override void OnCreate()
    {
        foreach (var one in new[] { sad, friend })
            one.Node.LocalPosition -= new Vector3(Way, 0, 0);
    }

    private static Task Run(SkeletonRenderer who, float way, CancellationToken visit) => who.GoBy(way, Gait.Run, visit);
}
