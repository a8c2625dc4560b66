namespace Tovana.Contents.Math.MM642.Scripts;

/// <summary>One thing after the other is brought to a ruler or to a tape, and one hears how long it is.</summary>
public abstract class MM642_MeasuringStage : AskingStage
{
    private const float Near = 420, ComeSeconds = 0.5f;

    /// <summary>In the order in which the child brings them.</summary>
    public MM642_DragObject[] dragObjects = [];
    public Ruler ruler = null!;
    public ParticleSystem correct = null!;

    /// <summary>The key of what one learns.</summary>
    public string closing = "";

    private MM642_DragObject? _current;

    /// <summary>From the longest on.</summary>
    protected IEnumerable<MM642_DragObject> ByLength => dragObjects.OrderByDescending(static thing => thing.cm);

    protected override bool CountsSlips => true;

    protected override async Task Run()
    {
        foreach (var place in Node.FindAll<DropPlace>())
            place.Takes = piece => piece == _current && place.IsFree;
        foreach (var thing in dragObjects)
        {
            thing.Enabled = false;
            thing.OnBeginDragEvent += static (_, _) => SoundLoader.PlaySfxFromKey(MM642_SoundKey.mm401_02_drop_02);
            thing.Dropped += Judge;
        }
        foreach (var thing in dragObjects)
        {
            var isThere = false;
            thing.Settled += () => isThere = true;
            (_current, thing.Enabled) = (thing, true);
            Offer(thing);
            GiveTask(task = thing.question);
            if (thing == dragObjects[0])
                ShowStep();
            await Wait.Until(() => isThere, Visit);
            Game.Screen.MainCamera!.GoTo(new(new(0, Focus), Near, Seconds: ComeSeconds));
            await Measure(thing);
        }
        await Finish();
        CompleteStage();
    }

    /// <summary>How high is what one sees from near while something is measured.</summary>
    protected abstract float Focus { get; }

    /// <summary>The key of why a thing doesn't belong where it was let go, if there is more to say than the task.</summary>
    protected virtual string WhyNotThere(Drop drop) => "";

    /// <summary>It is to be seen before it is asked for.</summary>
    protected abstract void Offer(MM642_DragObject thing);

    /// <summary>Shows how long it is, while that is said.</summary>
    protected abstract Task Measure(MM642_DragObject thing);

    protected abstract Task Finish();

    /// <summary>One sees all again.</summary>
    protected Task StepBack() => Game.Screen.MainCamera!.GoTo(new(Vector2.Zero, Seconds: ComeSeconds)).Finished(Visit);

    private void Judge(Drop drop)
    {
        if (!drop.IsRight)
        {
            SoundLoader.PlaySfxFromKey(MM642_SoundKey.mm501_wrongtouch_3);
            MissAndReply(WhyNotThere(drop)).Forget();
            return;
        }
        CloseTurn();
        Hit();
        SoundLoader.PlaySfxFromKey(MM642_SoundKey.mn619_exampledrop_5);
    }
}
