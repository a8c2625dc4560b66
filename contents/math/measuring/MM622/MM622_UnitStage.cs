namespace Tovana.Contents.Math.MM622.Scripts;

/// <summary>The child lays erasers along pencils, or hands along lines, and hears how many there are.</summary>
public sealed class MM622_UnitStage : AskingStage, IShowsOnCard
{
    /// <summary>Both lines with all that lies along them, and not what is left over.</summary>
    private static readonly CameraStop s_near = new(new(0, 77), 415, Seconds: 0.5f);

    private const float FromAfar = 1500, SlideSeconds = 0.5f, BreathSeconds = 0.5f, RestSeconds = 1, EndSeconds = 3.5f;

    public MM622_Line[] lines = [];

    /// <summary>Just as many as are needed; they come one after the other.</summary>
    public LoosePiece[] items = [];

    /// <summary>By how much the things are turned when they come, in degrees.</summary>
    public float slant;

    /// <summary>The keys of what is said first, what there is to see, why nothing more fits, and what one learns from it.</summary>
    public string greeting = "", opening = "", full = "", comparison = "", closing = "";

    private readonly HashSet<MM622_Line> _told = [];

    /// <summary>What the child has laid farther along than the next place.</summary>
    private readonly HashSet<LoosePiece> _beyondGap = [];

    private MM622_Line Longest => lines.MaxBy(static line => line.length)!;

    Node IShowsOnCard.OnCard => lines[0].thing;

    protected override bool CountsSlips => true;

    /// <summary>The view stays near to the end.</summary>
    public override void DeactivateStage()
    {
        Game.Screen.MainCamera!.GoTo(new(Vector2.Zero, Seconds: 0));
        base.DeactivateStage();
    }

    protected override async Task Run()
    {
        foreach (var item in items)
        {
            item.OnBeginDragEvent += static (_, _) => SoundLoader.PlaySfxFromKey(MM622_SoundKey.DragTouch);
            item.Dropped += Judge;
            item.Settled += () =>
            {
                item.Node.PopUp(1, 0.7f).Ease(Ease.OutElastic);
                Count(Array.Find(lines, line => line.place == item.Place)!, _beyondGap.Remove(item)).Forget();
            };
        }
        items.ComeInTurn(lines.Select(static line => line.place));
        await Pause(BreathSeconds);
        await Say(greeting);
        await Pause(BreathSeconds);
        foreach (var line in lines)
            SlideIn(line.thing);
        await Say(opening);
        await Pause(BreathSeconds);
        PopUp(items[0].Node);
        PopUp(lines.Select(static line => line.blank));
        GiveTask(task);
        ShowStep();
    }

    protected override void OnCreate()
    {
        foreach (var node in (Node[])[.. items.Select(static item => item.Node), .. lines.Select(static line => line.thing), .. lines.Select(static line => line.blank)])
            node.IsSwitchedOn = false;
    }

    /// <summary>It comes from the left, and straightens on its way.</summary>
    private void SlideIn(Node thing)
    {
        var place = thing.LocalPosition;
        (thing.IsSwitchedOn, thing.LocalPosition, thing.LocalAngles) = (true, place - new Vector3(FromAfar, 0, 0), new(0, 0, slant));
        thing.MoveLocalTo(place, SlideSeconds).Ease(Ease.OutQuad);
        thing.TurnLocalTo(Vector3.Zero, SlideSeconds);
    }

    private void Judge(Drop drop)
    {
        if (drop.IsRight)
        {
            Hit();
            if (Array.Find(lines, line => line.place == drop.Place)!.LeavesGap(drop.Piece.Node.Position))
                _beyondGap.Add(drop.Piece);
            SoundLoader.PlaySfxFromKey(MM622_SoundKey.Drop);
        }
        else
        {
            SoundLoader.PlaySfxFromKey(MM622_SoundKey.ResetPosition);
            SoundLoader.PlayFromKey(drop.Place is null ? "" : full);
            MissAndHelp();
        }
    }

    /// <summary>The child goes on while a number is said. Whoever has left a gap also hears why the thing moves up to the others.</summary>
    private async Task Count(MM622_Line line, bool hadGap)
    {
        var seconds = SpokenNumber.Say(line.place.Pieces.Count);
        if (hadGap && !line.IsMeasured)
        {
            await Pause(seconds);
            SoundLoader.PlayFromKeyIfNonePlaying(MM622_SoundKey.NoGaps);
            return;
        }
        // Two may come to lie in the same moment.
        if (!line.IsMeasured || !_told.Add(line))
            return;
        CloseTurn();
        await Pause(seconds);
        SoundLoader.PlaySfxFromKey(MM622_SoundKey.StepClear);
        await Pause(BreathSeconds);
        await Explain(line.measured, [line.thing, .. line.place.Pieces.Select(static item => item.Node)]);
        if (!Array.TrueForAll(lines, static one => one.IsMeasured))
        {
            ReopenTurn();
            return;
        }
        var camera = Game.Screen.MainCamera!;
        SoundLoader.PlaySfxFromKey(MM622_SoundKey.Marimba);
        await Pause(RestSeconds);
        camera.GoTo(s_near);
        await Pause(RestSeconds);
        await Explain(comparison, [.. lines.OrderByDescending(static one => one.length).Select(static one => one.thing)]);
        await Pause(BreathSeconds);
        Node[] laid = [.. lines.SelectMany(static one => one.place.Pieces).Select(static item => item.Node)];
        foreach (var item in laid)
            item.Pulse(length: 1, times: 2);
        await Explain(closing, Longest.thing);
        await Pause(BreathSeconds);
        SoundLoader.PlaySfxFromKey(MM622_SoundKey.StageClear);
        // A last look along both lines.
        foreach (var item in laid)
        {
            item.Pulse();
            await Pause(EndSeconds / laid.Length);
        }
        CompleteStage();
    }
}
