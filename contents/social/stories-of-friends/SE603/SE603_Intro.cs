namespace Tovana.Contents.Social.SE603.Scripts;

/// <summary>A girl is new, and sees others come to play.</summary>
public sealed class SE603_Intro : StageBase
{
    private const float Far = 1200, Apart = 1, SecondsAlone = 1;

    /// <summary>The last one is new here; the others come in one by one.</summary>
    public List<SkeletonRenderer> intros = [];

    protected override async Task Run()
    {
        intros[^1].Feel(Mood.Shy);
        await Pause(SecondsAlone);
        intros[^1].State.PlayOnce("talk");
        await Say(SE603_SoundKey.kr_se603_fch_01);
        intros[^1].LookAt(intros[0].Node);
        List<Task> walks = [];
        foreach (var other in intros.SkipLast(1))
        {
            SoundLoader.PlaySfxFromKey(SE603_SoundKey.mm406_06_minidown);
            walks.Add(other.GoBy(-Far, Gait.Run, Visit));
            await Pause(Apart);
        }
        foreach (var (mood, act, line) in new[] { (Mood.Surprised, "surprise", SE603_SoundKey.kr_se603_fch_02), (Mood.Glad, "talk", SE603_SoundKey.kr_se603_fch_03), (Mood.Shy, "wrong", SE603_SoundKey.kr_se603_fch_04) })
        {
            intros[^1].Feel(mood);
            intros[^1].State.PlayOnce(act);
            await Say(line);
        }
        await Task.WhenAll(walks);
        CompleteStage();
    }

    protected override void OnCreate()
    {
        foreach (var other in intros.SkipLast(1))
            other.Node.LocalPosition += new Vector3(Far, 0, 0);
    }
}
