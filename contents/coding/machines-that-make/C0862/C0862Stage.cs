namespace Tovana.Contents.Coding.C0862;

/// <summary>Dogs of some kinds show a trick, and two friends clap.</summary>
public sealed class C0862Stage : GuidedPlayStage
{
    private const float TrickSeconds = 2;

    public IReadOnlyList<SkeletonRenderer> fans = [];

    protected override float IconRestSeconds => 0.5f;

    protected override async Task Introduce()
    {
        await base.Introduce();
        await Task.WhenAll(Node.FindAll<C0862IntroDalmatian>().Select(dog => dog.StartIntroAsync(Visit)));
    }

    /// <summary>Everybody has time to look at the trick.</summary>
    protected override async Task Vanish(VisualTargetObject thing, Vector3 cell)
    {
        thing.React();
        await Pause(TrickSeconds / 2);
        SoundLoader.PlaySfxFromKey(C0862_SoundKey.Applause);
        foreach (var fan in fans)
            fan.State.PlayOnce("clap");
        await Pause(TrickSeconds / 2);
    }
}
