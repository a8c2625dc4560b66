namespace Tovana.Contents.Math.MM643.Scripts;

/// <summary>A friend brings one thing after the other, and the child lays it on a scale.</summary>
public sealed class MM643_Stage : AskingStage
{
    private const float Near = 330, CountSeconds = 1.2f, ArcHeight = 160, FlySeconds = 0.8f;

    /// <summary>Who has the scale, and who has brought something.</summary>
    public SkeletonRenderer host = null!, other = null!;

    /// <summary>A scale for each thing.</summary>
    public DigitalScale[] scales = [];
    public MM643_DragObject[] jewels = [];

    /// <summary>Where a thing waits for the child.</summary>
    public Vector2 start;

    public ParticleSystem correct = null!;

    /// <summary>Where one reads at the end how many grams a kilogram has, if that is told.</summary>
    public Node? sign;

    /// <summary>The key of the last line.</summary>
    public string closing = "";

    protected override bool CountsSlips => true;

    protected override async Task Run()
    {
        foreach (var (scale, own) in scales.Zip(jewels))
            scale.Plate.Takes = piece => piece == own && scale.Plate.IsFree;
        foreach (var thing in jewels)
            await Weigh(thing);
        if (sign is not null)
            PopUp(sign);
        await Explain(closing, [.. jewels.Select(static thing => thing.Node)]);
        host.State.Set(0, "clear", loop: true);
        other.State.Set(0, "clear", loop: true);
        // The end of the lecture has a tune of its own.
        if (!IsLastStage)
        {
            SoundLoader.PlaySfxFromKey(MM643_SoundKey.mn417_stageclear_2);
            await Pause(2);
        }
        CompleteStage();
    }

    protected override void OnCreate()
    {
        foreach (var thing in jewels)
            thing.Node.IsSwitchedOn = false;
        // Each scale comes with its thing: nobody could tell which of two empty ones is meant.
        foreach (var later in scales.Skip(1))
            later.Node.IsSwitchedOn = false;
        if (sign is not null)
            sign.IsSwitchedOn = false;
    }

    private async Task Weigh(MM643_DragObject thing)
    {
        var own = scales[Array.IndexOf(jewels, thing)];
        if (!own.Node.IsSwitchedOn)
            PopUp(own.Node);
        other.State.PlayOnce("greeting");
        SoundLoader.PlaySfxFromKey(MM643_SoundKey.MM413_cleaned_up_3);
        (thing.Node.IsSwitchedOn, thing.Node.Position) = (true, other.Node.Position + new Vector3(0, ArcHeight, 0));
        thing.Node.JumpTo(new Vector3(start, 0), ArcHeight, FlySeconds);
        BeginTask(task = thing.question, own.Node);
        await Pause(FlySeconds);
        var isWeighed = false;
        thing.OnBeginDragEvent += static (_, _) => SoundLoader.PlaySfxFromKey(MM643_SoundKey.Take);
        thing.Dropped += drop =>
        {
            if (!drop.IsRight)
            {
                SoundLoader.PlaySfxFromKey(MM643_SoundKey.Wrong);
                MissAndHelp();
                SoundLoader.PlayFromKey(drop.Place is null ? "" : MM643_SoundKey.BothAtOnce);
                return;
            }
            SoundLoader.PlaySfxFromKey(MM643_SoundKey.MM413_cleaned_up_4);
            CloseTurn();
            Hit();
        };
        thing.Settled += () => isWeighed = true;
        OpenTurn();
        ShowStep();
        await Wait.Until(() => isWeighed, Visit);
        await Read(thing, own);
    }

    /// <summary>One sees from near how the number grows.</summary>
    private async Task Read(MM643_DragObject thing, DigitalScale scale)
    {
        var camera = Game.Screen.MainCamera!;
        camera.GoTo(new(scale.Display.AsVector2() + new Vector2(0, 90), Near, Seconds: 0.5f));
        await (thing.kilograms.Length > 0 ? scale.CountGrams(thing.weight, CountSeconds, Visit) : scale.Weigh(thing.weight, CountSeconds, Visit));
        SoundLoader.PlaySfxFromKey(MM643_SoundKey.c0561_heart_03);
        correct.PlayOnce(scale.Display);
        await Say(thing.answer);
        if (thing.kilograms.Length > 0)
        {
            scale.Change(thing.weight);
            SoundLoader.PlaySfxFromKey(MM643_SoundKey.mn619_blink_1);
            correct.PlayOnce(scale.Display);
            await Say(thing.kilograms);
        }
        await camera.GoTo(new(Vector2.Zero, Seconds: 0.5f)).Finished(Visit);
    }
}
