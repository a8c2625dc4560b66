namespace Tovana.Contents.Coding.C0862;

/// <summary>Three groups of dogs parade across the field, and a loudspeaker tells who they are.</summary>
public sealed class C0862LectureOutro : StageBase
{
    private const float BeforeLine = 1, AfterLast = 3, Beyond = 1000;

    /// <summary>Seconds in which a group crosses the field.</summary>
    public float moveDuration = 5;

    public Node groupARoot = null!, groupBRoot = null!, groupCRoot = null!;
    public SpriteRenderer loudspeaker = null!;
    public ParticleSystem confetti = null!;

    protected override async Task Run()
    {
        await Announce(C0862_SoundKey.C0862OutroAnnouncer1St);
        await StartGroupParade(groupARoot, C0862_SoundKey.C0862OutroAnnouncer2Nd);
        await StartGroupParade(groupBRoot, C0862_SoundKey.C0862OutroAnnouncer3Rd);
        confetti.PlayOnce(new(0, 300, 0));
        await StartGroupParade(groupCRoot, C0862_SoundKey.C0862OutroAnnouncer4Th);
        SoundLoader.PlaySfxFromKey(C0862_SoundKey.Applause);
        await Pause(AfterLast);
        CompleteStage();
    }

    /// <summary>The next group comes when the line about this one has ended.</summary>
    private async Task StartGroupParade(Node root, string announceSoundKey)
    {
        var screen = CameraUtils.WorldWidth(Game.Screen.MainCamera!) / 2;
        root.MoveLocalXTo(screen + Beyond, moveDuration).From(-screen).Ease(Ease.Linear);
        await Pause(BeforeLine);
        await Announce(announceSoundKey);
    }

    private Task Announce(string soundKey) => Explain(soundKey, loudspeaker.Node, loudspeaker.Node);
}
