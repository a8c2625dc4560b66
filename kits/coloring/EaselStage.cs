namespace Tovana.Modules.Coloring;

/// <summary>A picture on an easel: each pot of paint has the number of one piece.</summary>
public sealed class EaselStage : ColorStage
{
    private const float Swaying = 4, SampleSeconds = 1, SecondsToWonder = 4, FriendSeconds = 3.5f, ClearSeconds = 2.5f, TurnSeconds = 0.25f, NumberSeconds = 1.4f, BetweenPots = 0.1f;

    /// <summary>Celebrates at the end.</summary>
    public SkeletonRenderer character = null!;

    public Node easel = null!;

    /// <summary>The picture in all its colours, as it is seen at first.</summary>
    public Node sample = null!;
    public ParticleSystem particle = null!;

    protected override bool IsUsedUp => true;

    protected override bool RingsAtEnd => true;

    protected override bool IsOnceEnough => true;

    protected override float BrushSeconds => 2;

    protected override float PaintSeconds => BrushSeconds + 0.5f;

    protected override void OnCreate()
    {
        base.OnCreate();
        picture.Node.IsSwitchedOn = false;
        foreach (var tool in tools)
        {
            tool.Node.IsSwitchedOn = false;
            tool.piece.OnBeginDragEvent += static (_, _) => SoundLoader.PlaySfxFromKey(EaselSounds.mn618_cutobject_2);
        }
        foreach (var piece in picture.Pieces)
            piece.Number.Node.IsSwitchedOn = false;
        // Any order will do, but help goes from the smallest number on: it begins with the first one.
        foreach (var piece in Things.Zip(numbers).OrderBy(static piece => piece.Second))
            piece.First.SiblingIndex = -1;
    }

    protected override async Task Tell()
    {
        SoundLoader.PlaySfxFromKey(EaselSounds.mn629_picture2);
        await Pause(SampleSeconds);
        var task = IsFirstStage ? EaselSounds.kr_mn629_na2_04 : EaselSounds.NextPicture;
        if (IsFirstStage)
            await Task.WhenAll(Turn(), Say(EaselSounds.kr_mn629_na2_03), Pause(SecondsToWonder));
        else
        {
            BeginTask(task);
            await Turn();
            await Pause(1);
        }
        SoundLoader.PlaySfxFromKey(EaselSounds.mn629_picture2);
        foreach (var piece in picture.Pieces)
            piece.Number.Node.PopUp();
        if (IsFirstStage)
            BeginTask(task);
        await Pause(NumberSeconds);
        foreach (var tool in tools)
        {
            tool.Node.PopUp();
            await Pause(BetweenPots);
        }
        OpenTurn(task);
        if (IsFirstStage)
            ShowHow(alsoWhich: true);
    }

    /// <summary>The painted picture turns over, and its other side is white.</summary>
    private async Task Turn()
    {
        SoundLoader.PlaySfxFromKey(EaselSounds.mn629_picture2);
        var edge = new Vector3(0, 1, 1);
        await sample.ScaleTo(edge, TurnSeconds).Finished(Visit);
        (sample.IsSwitchedOn, picture.Node.IsSwitchedOn) = (false, true);
        await picture.Node.ScaleTo(Vector3.One, TurnSeconds).From(edge).Finished(Visit);
    }

    protected override void OnPick(PaintTool tool) => SoundLoader.PlaySfxFromKey(EaselSounds.mo618_up_2);

    protected override void PlayWrong(int? thing) => SoundLoader.PlaySfxFromKey(EaselSounds.c0361_12_blockfail);

    protected override void PlayBrush() => SoundLoader.PlaySfxFromKey(EaselSounds.mo618_brush_3);

    protected override string Painted => EaselSounds.Painted;

    protected override void OnBack(PaintTool tool) => SoundLoader.PlaySfxFromKey(EaselSounds.MN412_object_appear_1);

    protected override async Task Finish()
    {
        picture.Node.Pulse(1.06f, 0.9f, 2);
        await Pause(1.8f);
        SoundLoader.PlayFromKey(EaselSounds.mn607_07_marimba);
        easel.ExFadeTo(0, 0.5f);
        picture.Node.MoveLocalTo(new Vector3(-170, 0, 0), 1);
        picture.Node.ScaleTo(1.1f, 1);
        await Pause(1);
        // It has come alive.
        picture.Node.LocalAngles = new(0, 0, -Swaying);
        picture.Node.TurnLocalTo(Swaying, 0.6f).Ease(Ease.InOutQuad).BackAndForth();
        character.Node.IsSwitchedOn = true;
        character.State.Set(0, "correct", loop: true);
        character.Node.PopUp();
        await Task.WhenAll(Say(EaselSounds.kr_mn629_na2_05), Pause(FriendSeconds));
        character.State.Set(0, "clear", loop: true);
        particle.PlayOnce();
        character.Call(Cry.Joy);
        await CompleteStage(EaselSounds.mn401_02_stageclear, ClearSeconds);
    }
}
