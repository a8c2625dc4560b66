namespace Tovana.Contents.Social.SE614.Scripts.Animation;

/// <summary>Skipping goes wrong, and then it goes well.</summary>
public sealed class SE614_Ani04 : SE614_Ani
{
    private const int Skips = 4;

    private SkippingRope _rope = null!;

    public override async Task BeforeRecord(CancellationToken visit)
    {
        await Task.WhenAll(_rope.Skip(2, visit), SoundLoader.Say(SE614_SoundKey.kr_se614_ch_04, visit));
        _rope.Drop();
        SoundLoader.PlaySfxFromKey(SE614_SoundKey.crash);
        sad.State.PlayOnce("stagger");
        await Tell(SE614_SoundKey.kr_se614_na_12, visit);
        sad.Feel(Mood.Sad);
        await Tell(SE614_SoundKey.kr_se614_fch_04, visit);
    }

    public override async Task AfterRecord(CancellationToken visit)
    {
        sad.Feel(Mood.Glad);
        await _rope.Skip(Skips, visit);
        _rope.Drop();
        foreach (var one in new[] { sad, friend })
            one.State.PlayOnce("clear");
        await SoundLoader.Say(SE614_SoundKey.kr_se614_na_14, visit);
    }

    protected override void OnCreate() => _rope = SkippingRope.Add(sad);
}
