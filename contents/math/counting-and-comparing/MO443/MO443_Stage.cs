namespace Tovana.Contents.Math.MO443;

/// <summary>The child finds the second ear, wing or claw of an animal, and hears that one and one make two.</summary>
public sealed class MO443_Stage : AskingStage
{
    private const float FarAway = 1300, ComeSeconds = 1.2f, FireHeight = 220, GladSeconds = 1.5f;

    private static readonly Vector3 s_fur = new(-170, 330, 0);

    public MO443_TargetObject target = null!;

    /// <summary>The part that belongs to the animal, and the one that doesn't.</summary>
    public LoosePiece answerPart = null!, otherPart = null!;

    /// <summary>What the parts lie on.</summary>
    public Node[] dishes = [];

    /// <summary>How many the animal has before, and after.</summary>
    public Node idleNumber = null!, answerNumber = null!;

    /// <summary>Who comes to see the animal when it is whole.</summary>
    public SkeletonRenderer[] answerSpines = [];

    /// <summary>How they come.</summary>
    public Gait gait = Gait.Fly;

    /// <summary>What erupts when nobody comes.</summary>
    public Vector2? volcano;

    /// <summary>The key of why the other part doesn't belong to the animal.</summary>
    public string wrong = "";

    /// <summary>The keys of what is said when both parts are there, of the sound of what follows, and of the animal's thanks.</summary>
    public string count = "", sceneSound = "", thanks = "";

    protected override bool CountsSlips => true;

    protected override float SecondsUntilBack => 0.5f;

    protected override Task Run()
    {
        GiveTask(task, target.Node, idleNumber);
        return Task.CompletedTask;
    }

    protected override void OnCreate()
    {
        answerNumber.IsSwitchedOn = false;
        foreach (var visitor in answerSpines)
            visitor.Node.IsSwitchedOn = false;
        target.dropArea.Takes = part => part == answerPart;
        foreach (var part in new[] { answerPart, otherPart })
        {
            part.OnBeginDragEvent += static (_, _) => SoundLoader.PlayFromKey(MO443_SoundKey.dragStart);
            part.Dropped += Judge;
        }
    }

    private void Judge(Drop drop)
    {
        if (drop.IsRight)
        {
            Hit();
            Clear().Forget();
            return;
        }
        SoundLoader.PlayFromKey(MO443_SoundKey.dragFail);
        target.Play("wrong");
        MissAndHelp();
        if (drop.Piece == otherPart)
            SoundLoader.PlayFromKeyIfNonePlaying(wrong);
    }

    private async Task Clear()
    {
        CloseTurn();
        SoundLoader.PlaySfxFromKey(MO443_SoundKey.dragDrop);
        foreach (var thing in dishes.Append(otherPart.Node))
            thing.ScaleTo(0, 0.4f);
        (idleNumber.IsSwitchedOn, answerNumber.IsSwitchedOn) = (false, true);
        await Pause(0.6f);
        answerPart.Node.IsSwitchedOn = false;
        target.BecomeWhole();
        target.Play("correct");
        SoundLoader.PlaySfxFromKey(MO443_SoundKey.correct);
        await Pause(0.9f);
        await Task.WhenAll(Say(count), Pause(3));
        target.Play("correct");
        await Explain(MO443_SoundKey.object_count_nar, answerNumber);
        answerNumber.Pulse(1.3f);
        await Pause(volcano is null ? 2 : 1);
        await Celebrate();
        // Where a volcano burns, there is enough to see.
        if (volcano is null)
            Node.Effect(Particles.Burst, order: 100).PlayOnce(target.Node.ExGetSeenMiddle());
        await CompleteStage(MO443_SoundKey.stageClear, GladSeconds);
    }

    /// <summary>A bird tidies the fur of whoever is whole again.</summary>
    private async Task Peck(SkeletonRenderer bird)
    {
        await bird.Go(target.Node.Position + s_fur, Gait.Fly, Visit, ComeSeconds / 2);
        SoundLoader.PlaySfxFromKey(MO443_SoundKey.stage_bird_teeth);
        bird.State.PlayOnce("eat");
        await Pause(ComeSeconds / 2);
    }

    private async Task Celebrate()
    {
        SoundLoader.PlaySfxFromKey(sceneSound);
        if (gait == Gait.Run)
            SoundManager.Instance.SetLocalVolumeBGM(0.3f, 0.1f, static () => SoundManager.Instance.SetLocalVolumeBGM(SoundManager.DefaultLocalVolumeBGM, 0.1f));
        if (volcano is { } top)
        {
            Node.Effect(Particles.Clear).PlayOnce(new Vector3(top, 0));
            // It burns and smokes until the end.
            Node.Effect(Particles.Smoke, at: top).Play();
            var fire = Node.Figure(Rigs.Prop(Pictures.Get("fire"), FireHeight), top - new Vector2(0, FireHeight / 3), order: 2);
            fire.Node.PopUp();
            fire.State.Set(0, "dance", loop: true);
        }
        foreach (var visitor in answerSpines)
        {
            var place = visitor.Node.LocalPosition;
            visitor.Node.LocalPosition = place with { X = MathF.CopySign(FarAway, place.X) };
            visitor.Node.IsSwitchedOn = true;
            visitor.GoBy(place.X - visitor.Node.LocalPosition.X, gait, Visit, ComeSeconds).Forget();
        }
        await Pause(volcano is null ? ComeSeconds : 0.5f);
        if (IsFirstStage)
            await Peck(answerSpines[0]);
        foreach (var visitor in answerSpines)
            visitor.State.Set(0, "clear", loop: true);
        target.Play("clear", loop: true);
        await Say(thanks);
    }
}
