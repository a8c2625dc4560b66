namespace Tovana.Contents.Math.MM647.Scripts;

/// <summary>The child weighs two things, and then touches the heavier or the lighter one.</summary>
public sealed class MM647_TouchDragStage : MostOrLeastStage<MM647_MeasurementObject>
{
    public Vector2[] spawnPositions = [];
    public MM647_ScaleController scaleController = null!;
    public ParticleSystem correctParticle = null!;

    /// <summary>Who looks on.</summary>
    public SkeletonRenderer friend = null!;

    /// <summary>The key of what the child shall do with the things.</summary>
    public string weigh = "";

    private bool _isWeighed;

    /// <summary>The hand shows with each kind of scales what to do.</summary>
    public override void OpenTurn(string task)
    {
        base.OpenTurn(task);
        if (task == weigh && Array.TrueForAll(scaleController.Scales, static place => place.IsFree))
            ShowStep();
    }

    protected override void React(bool isRight)
    {
        SoundLoader.PlaySfxFromKey(isRight ? MM647_SoundKey.mm646_right_stage1_2 : MM647_SoundKey.mm646_wrong_stage1_2);
        friend.State.PlayOnce(isRight ? "clear" : "wrong");
    }

    /// <summary>Where weights can be read, the wrong one's own is told.</summary>
    protected override string Why(MM647_MeasurementObject wrong) => scaleController.Displays.Any() ? MM647_SoundKey.Wrong.Of(wrong.weight) : base.Why(wrong);

    protected override async Task Run()
    {
        foreach (var (display, place) in scaleController.Displays)
            WhenTapped(display, () => Read(display, place));
        foreach (var (thing, place) in Showing.Zip(spawnPositions))
        {
            thing.Node.LocalPosition = new(place, 0);
            thing.piece.OnBeginDragEvent += static (_, _) => SoundLoader.PlaySfxFromKey(MM647_SoundKey.mm647_drag_start);
            thing.piece.Dropped += Judge;
            thing.piece.Settled += () => Weigh(thing.piece.Place!).Forget();
        }
        await Pause(1);
        SoundLoader.PlaySfxFromKey(MM647_SoundKey.mm647_object);
        PopUp(Showing.Select(static thing => thing.Node));
        await Pause(0.5f);
        TellAndAsk(Of(aim), weigh);
        await Wait.Until(() => _isWeighed, Visit);
        await Pause(0.4f);
        // Whoever points at a pan or at a weight means what lies there.
        foreach (var place in scaleController.Scales)
            StandsFor(place.Node, MM647_ScaleController.ThingOn(place)!);
        foreach (var (display, place) in scaleController.Displays)
            StandsFor(display, MM647_ScaleController.ThingOn(place)!);
        await Find();
        SoundLoader.PlaySfxFromKey(MM647_SoundKey.mm646_right_particle);
        correctParticle.PlayOnce(Correct.Node.Position + new Vector3(0, 80, 0));
        await Explain(Of(closing), Correct.Node);
        await Pause(0.5f);
        CompleteStage();
    }

    /// <summary>Until something is asked, a weight is only read.</summary>
    private void Read(Node display, DropPlace place)
    {
        if (place.IsFree)
            display.Pulse();
        else if (!_isWeighed)
            SoundLoader.PlayFromKey(MM647_SoundKey.Weighs.Of(MM647_ScaleController.WeightOn(place)));
    }

    private void Judge(Drop drop)
    {
        SoundLoader.PlaySfxFromKey(MM647_SoundKey.mm647_drag_drop);
        if (!drop.IsRight)
            return;
        CloseTurn();
        Hit();
    }

    private async Task Weigh(DropPlace place)
    {
        var weighed = scaleController.PutOn(place, Visit);
        if (scaleController.HasAllObject)
        {
            await weighed;
            _isWeighed = true;
        }
        else
        {
            // The next thing can be taken meanwhile.
            weighed.Forget();
            OpenTurn(weigh);
        }
        ShowHow();
    }
}
